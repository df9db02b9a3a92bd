import { textOf } from './record';
import { Strings } from './Strings';

/** Reads a text. Empty if `read` throws. */
export function orNothing(read: (text: string) => string, text: string): string {
  try {
    return read(text);
  } catch {
    return '';
  }
}

/**
 * "2024-05-17" as "17-May-2024", also with a time behind it. Empty for anything else, like the zeros of a missing date.
 */
export const dateText = (date: string): string => orNothing(Strings.getUserSideDate, date);

/** "2024-05-17T14:03:09.000000Z" as "17-05-2024 02:03 PM". Empty for anything else. */
export const dateTimeText = (time: string): string => orNothing(Strings.getFormattedDateTime, time);

/** "18:45:00" as "06:45 PM". Empty for anything else. */
export const timeText = (time: string): string => orNothing(Strings.getUserSideTime, time);

/** The day by the device's clock as date fields have it: "2024-05-17". */
export function dayOf(date: Date): string {
  const parts = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  return parts.map((part) => String(part).padStart(2, '0')).join('-');
}

/** Returns the day of a stored date as date fields have it, also with a time behind it. Empty for a date of zeros. */
export function dayIn(stored: unknown): string {
  const day = textOf(stored).slice(0, 10);
  return day.includes('0000') ? '' : day;
}

export const today = (): string => dayOf(new Date());

/** A day as some requests want it: "2025-03-05" as "05-03-2025". */
export const dayFirst = (day: string): string => day.split('-').reverse().join('-');
