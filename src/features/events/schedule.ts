import type { ForYou } from '@/api/events';
import { dayOf } from '@/core/dates';
import { clockIn, momentIn, momentOf } from './moments';

export const isRepeated = ({ event_repeat }: Pick<ForYou, 'event_repeat'>): boolean =>
  !['', 'not repeat'].includes(event_repeat.toLowerCase());

/** Whether it is too late to join or to leave: a repeated event is open until it begins for the last time. */
export function hasBegun(event: ForYou): boolean {
  const day = isRepeated(event) ? event.event_end_date : event.start_date;
  const begins = momentIn(event.timezone, day, event.start_time);
  return begins !== undefined && begins.getTime() <= Date.now();
}

type Repeated = Pick<ForYou, 'event_repeat' | 'start_date' | 'start_time' | 'event_end_date'>;

const DAY = 86_400_000;
/** How many years, months and days lie between two times, and the most days that these can be. */
const STEPS = new Map<string, [years: number, months: number, days: number, most: number]>([
  ['daily', [0, 0, 1, 1]],
  ['weekly', [0, 0, 7, 7]],
  ['monthly', [0, 1, 0, 31]],
  ['yearly', [1, 0, 0, 366]],
]);

/**
 * The day on which a repeated event begins next, once its first one is past; nothing where that can't be told. `now` is
 * what the clocks show where it takes place.
 */
export function nextDay({ event_repeat, start_date, start_time, event_end_date }: Repeated, now: Date): string {
  const step = STEPS.get(event_repeat.toLowerCase());
  const first = momentOf(start_date, start_time);
  if (!step || !first || first > now) return '';
  const last = momentOf(event_end_date, start_time);
  const [years, months, days, most] = step;
  for (let count = Math.max(1, Math.floor((now.getTime() - first.getTime()) / (most * DAY))); ; count++) {
    const next = new Date(first);
    next.setFullYear(
      first.getFullYear() + count * years,
      first.getMonth() + count * months,
      first.getDate() + count * days,
    );
    if (last && next > last) return '';
    // A month without a 31st has none.
    const isThere = days > 0 || next.getDate() === first.getDate();
    if (isThere && next > now) return dayOf(next);
  }
}

/** A repeated event with the days of its next time, as long as its first. Any other event, and one that is over, stays. */
export function atNextTime<T extends ForYou>(event: T): T {
  const start_date = nextDay(event, clockIn(event.timezone));
  if (!start_date) return event;
  const end = Date.parse(start_date) + Date.parse(event.end_date) - Date.parse(event.start_date);
  return { ...event, start_date, ...(end && { end_date: new Date(end).toISOString().slice(0, 10) }) };
}

/** The day on which an event takes place for the second time; nothing where it isn't repeated, or nobody knows how. */
export function secondDay(event: Omit<Repeated, 'event_end_date'>): string {
  const first = momentOf(event.start_date, event.start_time);
  return first ? nextDay({ ...event, event_end_date: '' }, first) : '';
}
