import type { HoursOperation } from '@/api/businesses';
import { type Loose, textOf } from '@/core/record';
import { Strings } from '@/core/Strings';

export const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'] as const;
export type Week = Record<(typeof DAYS)[number], HoursOperation>;

/** The times of a day that is opened and never had any. */
const USUAL = { start_time: '9:00 AM', end_time: '6:00 PM' };

export const isOpen = ({ open_close }: HoursOperation): boolean => open_close === 'Open';

export function withOpen(day: HoursOperation, open: boolean): HoursOperation {
  if (!open) return { ...day, open_close: 'Closed' };
  const { start_time, end_time } = day;
  return {
    ...day,
    open_close: 'Open',
    start_time: textOf(start_time) || USUAL.start_time,
    end_time: textOf(end_time) || USUAL.end_time,
  };
}

/** Returns all seven days. Those that the record lacks are closed. */
export function weekOf(rows: readonly HoursOperation[]): Week {
  const named = DAYS.map((name) => rows.find((row) => textOf(row.name) === name));
  // In other languages the days have other names, so their order counts.
  const found = rows.every((row) => named.includes(row)) ? named : rows;
  const days = DAYS.map((name, index) => {
    const day = found[index] ?? { name, start_time: null, end_time: null, open_close: 'Closed' };
    return [name, withOpen(day, isOpen(day))];
  });
  return Object.fromEntries(days);
}

/** Splits "9:05 AM" into "9:05" and "AM", which are sent apart. */
function apart(time: Loose): [time: string, half: string] {
  const [clock = '', ...half] = textOf(time).trim().split(/\s+/);
  return [clock, half.join(' ')];
}

/** Returns the hours as they are sent, from `mon_open_close` to `sun_end_time_am_pm`, and their `timezone`. */
export function workingHours(week: Week, timezone: string): Record<string, string> {
  const sent: Record<string, string> = {};
  for (const name of DAYS) {
    const day = week[name];
    const key = name.slice(0, 3).toLowerCase();
    sent[`${key}_open_close`] = isOpen(day) ? '1' : '0';
    for (const end of ['start_time', 'end_time'] as const) {
      [sent[`${key}_${end}`], sent[`${key}_${end}_am_pm`]] = apart(day[end]);
    }
  }
  return { ...sent, timezone };
}

/** "6:05 PM" as "18:05", which a time field takes; empty for a text that tells no time. */
export function clockOf(time: Loose): string {
  const text = textOf(time);
  try {
    const parts = [Strings.get24FormatHours(text), Strings.getMinutesFromString(text)];
    return parts.map((part) => String(part).padStart(2, '0')).join(':');
  } catch {
    return '';
  }
}

export function timeOf(clock: string): string {
  const [hour, minute] = clock.split(':').map(Number);
  return Strings.getTimeFromPicker({ hour: hour!, minute: minute! });
}
