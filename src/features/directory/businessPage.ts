import type { BusinessListingData } from '@/api/directory';
import type { Page } from '@/components/usePagedList';
import { orFail } from '@/core/Cubit';
import { numberOf } from '@/core/record';
import type { ErrorState } from '@/core/states';
import type { GetNearbyBusinessesState } from './HomeCubit';

const PAGE_SIZE = 20;

/** What a paged list makes of an answer with premium or nearby businesses. */
export async function businessPage(
  page: number,
  answer: Promise<GetNearbyBusinessesState | ErrorState>,
): Promise<Page<BusinessListingData>> {
  const { data, businessesTotalCount } = orFail(await answer).model;
  return { items: data, more: page * PAGE_SIZE < numberOf(businessesTotalCount, Number.POSITIVE_INFINITY) };
}
