import type { ForYou } from '@/api/events';
import { Strings } from '@/core/Strings';

/** "2024-05-17" as "17-May-2024"; nothing for what is no date, like the zeros of a missing one. */
export const dateText = (date: string): string => readable(Strings.getUserSideDate, date);

/** "18:45:00" as "06:45 PM"; nothing for what is no time. */
export const timeText = (time: string): string => readable(Strings.getUserSideTime, time);

function readable(read: (text: string) => string, text: string): string {
  try {
    return read(text);
  } catch {
    return '';
  }
}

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
