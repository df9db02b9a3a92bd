import type { ForYou } from '@/api/events';
import { dayOf, timeText } from '@/core/dates';

type Timezone = Pick<ForYou['timezone'], 'name' | 'value'>;

/** That moment by the clock of the device, or at such a distance from Greenwich; nothing where it isn't known. */
export function momentOf(date: string, time: string, distance = ''): Date | undefined {
  const moment = new Date(`${date}T${time}${distance}`);
  return Number.isNaN(moment.getTime()) ? undefined : moment;
}

/** How far a time zone is from Greenwich at that moment, as "+05:30"; nothing where the zone can't be read. */
function distanceOf({ name, value }: Timezone, at: Date): string {
  try {
    const parts = new Intl.DateTimeFormat('en', { timeZone: name, timeZoneName: 'longOffset' }).formatToParts(at);
    return parts.find(({ type }) => type === 'timeZoneName')!.value.replace('GMT', '') || 'Z';
  } catch {
    return /[+-]\d\d:\d\d/.exec(value)?.[0] ?? '';
  }
}

/** That moment by the clocks of the time zone, or by the device's where the zone can't be read. */
export function momentIn(timezone: Timezone, date: string, time: string): Date | undefined {
  let moment = momentOf(date, time, 'Z');
  // The first look may fall on the other side of a night in which the clocks change.
  for (let look = 0; moment && look < 2; look++) moment = momentOf(date, time, distanceOf(timezone, moment));
  return moment;
}

/** What the clocks of the time zone show now, as a moment of the device's clock. */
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
