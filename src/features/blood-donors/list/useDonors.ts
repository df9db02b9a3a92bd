import { ask } from '@/api/ask';
import { bloodDonor, type DonorData } from '@/api/bloodDonors';
import { hasMore, type Page, usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import type { Place } from './place';
import { type OwnPosition, USUAL_POSITION } from './useOwnPosition';

interface DonorFilter {
  /** Null until the place is known. */
  place: Place | null;
  ownPosition: OwnPosition;
  /** Empty for all blood groups. */
  blood_groups: string[];
  /** "" for the whole club. */
  groupId: string;
}

/** Returns the values by which donors are searched. Null while the place or the member's position may still come. */
function questionOf({ place, ownPosition, ...others }: DonorFilter) {
  const near = place?.position ?? ownPosition;
  if (!place || near === undefined) return null;
  const { latitude, longitude } = near ?? USUAL_POSITION;
  return { latitude: String(latitude), longitude: String(longitude), city: place.city, ...others };
}

const waiting = new Promise<Page<DonorData>>(() => {});

/** Loads the other members who give blood, the nearest first. */
export function useDonors(filter: DonorFilter) {
  const question = questionOf(filter);
  return usePagedList(question, async (page) => {
    if (!question) return waiting;
    const { data, loadMore } = await ask(bloodDonor, { ...question, page });
    return { items: data.filter(({ id }) => id !== globals.userID), more: hasMore(loadMore) };
  });
}
