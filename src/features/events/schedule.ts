import type { ForYou } from '@/api/events';
import { dayOf } from '@/core/dates';
import { clockIn, momentIn, momentOf } from './moments';

export const isRepeated = ({ event_repeat }: Pick<ForYou, 'event_repeat'>): boolean =>
  !['', 'not repeat'].includes(event_repeat.toLowerCase());

/** Whether it is too late to join or to leave. A repeated event stays open until it begins for the last time. */
export function hasBegun(event: ForYou): boolean {
  const begins = momentIn(event.timezone, lastDay(event), event.start_time);
  return begins !== undefined && begins.getTime() <= Date.now();
}

type Repeated = Pick<ForYou, 'event_repeat' | 'start_date' | 'start_time' | 'event_end_date'>;

const DAY = 86_400_000;
/** For each kind of repetition, the years, months and days to the next time, and how many days these are at most. */
const STEPS = new Map<string, [years: number, months: number, days: number, most: number]>([
  ['daily', [0, 0, 1, 1]],
  ['weekly', [0, 0, 7, 7]],
  ['monthly', [0, 1, 0, 31]],
  ['yearly', [1, 0, 0, 366]],
]);

/**
 * Returns the day on which a repeated event begins next, once its first one is past; empty if there is none, or if
 * nothing tells it. `now` is what the clocks show where the event takes place.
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
    // An event that begins on a 31st leaves out the months without one.
    const isThere = days > 0 || next.getDate() === first.getDate();
    if (isThere && next > now) return dayOf(next);
  }
}

/** Returns how long a repeated event lasts each time, in milliseconds; 0 if its end isn't known. */
export function lengthOf({ event_repeat, start_date, start_time, end_date, end_time }: ForYou): number {
  const [start, end] = [momentOf(start_date, start_time), momentOf(end_date, end_time)];
  const [, , , most = 1] = STEPS.get(event_repeat.toLowerCase()) ?? [];
  // Some hosts take the end for that of the last time: only the hour counts then.
  return start && end && end > start ? (end.getTime() - start.getTime()) % (most * DAY) : 0;
}

/** Whether an event is over: if its end isn't known, as soon as it has begun. False if its start isn't known. */
export function hasEnded(event: ForYou): boolean {
  const begins = momentIn(event.timezone, lastDay(event), event.start_time);
  const ends = momentIn(event.timezone, event.end_date, event.end_time) ?? begins;
  // The end of a repeated event may be that of its first time.
  return Math.max(Number(begins) + lengthOf(event), Number(ends)) <= Date.now();
}

/**
 * Returns the last day on which an event takes place: a weekly one may be set to end between two of its times. Returns
 * the set end if nothing tells how it is repeated.
 */
export function lastDay(event: Repeated): string {
  if (!isRepeated(event)) return event.start_date;
  const step = STEPS.get(event.event_repeat.toLowerCase());
  const first = momentOf(event.start_date, event.start_time);
  const end = momentOf(event.event_end_date, event.start_time);
  if (!step || !first || !end) return event.event_end_date;
  const [, , , most] = step;
  let day = event.start_date;
  // Up to eight years lie between two 29ths of February.
  let from = new Date(Math.max(first.getTime(), end.getTime() - 8 * most * DAY));
  for (let next = nextDay(event, from); next; next = nextDay(event, from)) {
    day = next;
    from = momentOf(next, event.start_time)!;
  }
  return day;
}

/**
 * Returns a repeated event with the dates of its next time. Any other event, and one that is over, is returned as it
 * is.
 */
export function atNextTime<T extends ForYou>(event: T): T {
  const start_date = nextDay(event, clockIn(event.timezone));
  if (!start_date) return event;
  const end = Date.parse(start_date) + Date.parse(event.end_date) - Date.parse(event.start_date);
  return { ...event, start_date, ...(end && { end_date: new Date(end).toISOString().slice(0, 10) }) };
}

/**
 * Returns the day on which an event takes place for the second time; empty if it isn't repeated, or if nothing tells
 * how.
 */
export function secondDay(event: Omit<Repeated, 'event_end_date'>): string {
  const first = momentOf(event.start_date, event.start_time);
  return first ? nextDay({ ...event, event_end_date: '' }, first) : '';
}
