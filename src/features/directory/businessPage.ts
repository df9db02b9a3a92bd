/*
 * Waits for the cubit's answer, passes it through `orFail`, and works out from the total whether
 * another page follows.
 */
import type { BusinessListingData } from '@/api/directory';
import type { Page } from '@/components/usePagedList';
import { orFail } from '@/core/Cubit';
import { numberOf } from '@/core/record';
import type { ErrorState } from '@/core/states';
import type { GetNearbyBusinessesState } from './HomeCubit';

/**
 * Has to match the number of businesses the back end sends for a page, or `more` comes out wrong.
 */
const PAGE_SIZE = 20;

/** Turns a reply with premium or nearby businesses into a page for `usePagedList`. */
export async function businessPage(
  page: number,
  answer: Promise<GetNearbyBusinessesState | ErrorState>,
): Promise<Page<BusinessListingData>> {
  const { data, businessesTotalCount } = orFail(await answer).model;
  // With a total of 45, page 2 has more (40 < 45) and page 3 doesn't (60 < 45 is false). Infinity
  // as the fallback means that more is expected.
  return { items: data, more: page * PAGE_SIZE < numberOf(businessesTotalCount, Number.POSITIVE_INFINITY) };
}
