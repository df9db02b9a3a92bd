import type { ForYou } from '@/api/events';
import { dayOf, timeText } from '@/core/dates';

type Timezone = Pick<ForYou['timezone'], 'name' | 'value'>;

/**
 * Returns the moment of a date and time, by the clock of the device or at a distance from Greenwich such as "+05:30".
 * Undefined if these tell none.
 */
export function momentOf(date: string, time: string, distance = ''): Date | undefined {
  const moment = new Date(`${date}T${time}${distance}`);
  return Number.isNaN(moment.getTime()) ? undefined : moment;
}

/** How far a time zone is from Greenwich at a moment, as "+05:30"; empty if the zone can't be read. */
function distanceOf({ name, value }: Timezone, at: Date): string {
  try {
    const parts = new Intl.DateTimeFormat('en', { timeZone: name, timeZoneName: 'longOffset' }).formatToParts(at);
    return parts.find(({ type }) => type === 'timeZoneName')!.value.replace('GMT', '') || 'Z';
  } catch {
    return /[+-]\d\d:\d\d/.exec(value)?.[0] ?? '';
  }
}

/** Returns the moment of a date and time in a time zone, or by the device's clock if the zone can't be read. */
export function momentIn(timezone: Timezone, date: string, time: string): Date | undefined {
  let moment = momentOf(date, time, 'Z');
  // Looks the distance up twice: the first moment is some hours off, and the clocks may change within these.
  for (let look = 0; moment && look < 2; look++) moment = momentOf(date, time, distanceOf(timezone, moment));
  return moment;
}

/** Returns what the clocks of a time zone show now, as a moment of the device's clock. */
export function clockIn(timezone: Timezone): Date {
  const now = new Date();
  const sameTimeThere = momentIn(timezone, dayOf(now), now.toTimeString().slice(0, 8))!;
  return new Date(2 * now.getTime() - sameTimeThere.getTime());
}

/** When an event begins, as "06:30 PM", with the name of its time zone where the device's clock shows another time. */
export function startText({
  timezone,
  start_date,
  start_time,
}: Pick<ForYou, 'timezone' | 'start_date' | 'start_time'>) {
  const time = timeText(start_time);
  const isSame = momentIn(timezone, start_date, start_time)?.getTime() === momentOf(start_date, start_time)?.getTime();
  return isSame ? time : `${time} (${timezone.name || timezone.value})`;
}
