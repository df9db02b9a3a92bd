import type { SiteMember } from '@/api/groupPage';
import type { Site } from '@/api/groups';
import { globals } from '@/core/globals';
import type { OpenedGroup } from './useGroup';

const ownEntry = ({ members }: OpenedGroup): SiteMember | undefined =>
  members.data?.managements.find(({ id }) => id === globals.userID);

/** Whether the club still has to approve the group. Until then only its creator can open it. */
export const waitsForClub = ({ is_approved }: Pick<Site, 'is_approved'>): boolean =>
  is_approved.toLowerCase() === 'pending';

/** Whether the member leads the group, in whatever role. */
export const leads = (opened: OpenedGroup): boolean => opened.isCreator || ownEntry(opened) !== undefined;

/** Returns how many ask to join, if the member decides on that, as the creator and the managers do. Otherwise 0. */
export function waitingRequests(opened: OpenedGroup): number {
  const decides = opened.isCreator || ownEntry(opened)?.role_name === 'Manager';
  return decides ? (opened.members.data?.totalPendingRequest ?? 0) : 0;
}
