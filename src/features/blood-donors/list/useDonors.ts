import { ask } from '@/api/ask';
import { bloodDonor, type DonorData } from '@/api/bloodDonors';
import { hasMore, type Page, usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import type { Position } from '@/platform/location';

/** The middle of the club's country, for members whose position nobody knows. */
export const USUAL_POSITION: Position = { latitude: 24.585445, longitude: 73.712479 };

export interface DonorFilter {
  /** The nearest to it come first. */
  near: Position;
  /** "" for all. */
  city: string;
  /** "" for all. */
  bloodGroup: string;
  groupId: string;
}

const waiting = new Promise<Page<DonorData>>(() => {});

/** The other members who give blood. Without a filter the list waits for one. */
export function useDonors(filter: DonorFilter | null) {
  return usePagedList(filter && { ...filter, near: { ...filter.near } }, async (page) => {
    if (!filter) return waiting;
    const { near, city, bloodGroup, groupId } = filter;
    const { data, loadMore } = await ask(bloodDonor, {
      page,
      latitude: String(near.latitude),
      longitude: String(near.longitude),
      blood_groups: bloodGroup === '' ? [] : [bloodGroup],
      city,
      groupId,
    });
    return { items: data.filter(({ id }) => id !== globals.userID), more: hasMore(loadMore) };
  });
}
