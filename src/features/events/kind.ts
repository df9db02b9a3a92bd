import type { EventDetailsData, ForYou } from '@/api/events';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';

/** Whether the event costs nothing. One without a type is free, too. */
export const isFree = ({ event_type }: Pick<ForYou, 'event_type'>): boolean => event_type.toLowerCase() !== 'paid';
export const isOnline = ({ event_nature }: Pick<ForYou, 'event_nature'>): boolean =>
  event_nature.toLowerCase() === 'online';

export const typeText = (event: ForYou): string =>
  isFree(event) ? label('app_str_free', 'Free') : label('app_str_paid', 'Paid');
export const natureText = (event: ForYou): string =>
  isOnline(event) ? label('app_str_online', 'Online') : label('app_str_offline', 'Offline');

/**
 * Whether the member may see the event. That of a group is for the group's members, and for its host and guests, even
 * if they have left the group.
 */
export const isOpen = ({ site_id, isGroupJoined, isUserAttendees, user }: EventDetailsData): boolean =>
  site_id === '' || isGroupJoined || isUserAttendees || user.id === globals.userID;

/**
 * Whether a guest can leave the event by themselves. Once they have paid, only the organisers can pay them back, also if
 * the event has become free since.
 */
export const mayLeave = (event: EventDetailsData): boolean => !event.userPaymentStatus;
