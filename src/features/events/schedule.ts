import type { ForYou } from '@/api/events';

export const isRepeated = ({ event_repeat }: Pick<ForYou, 'event_repeat'>): boolean =>
  !['', 'not repeat'].includes(event_repeat.toLowerCase());

/** That moment by the clock of the device; nothing where either isn't known. */
export function momentOf(date: string, time: string): Date | undefined {
  const moment = new Date(`${date}T${time}`);
  return Number.isNaN(moment.getTime()) ? undefined : moment;
}

/** Whether it is too late to join or to leave: a repeated event is open until it begins for the last time. */
export function hasBegun(event: ForYou): boolean {
  const begins = momentOf(isRepeated(event) ? event.event_end_date : event.start_date, event.start_time);
  return begins !== undefined && begins.getTime() <= Date.now();
}
