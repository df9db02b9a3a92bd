import { agoText } from './ages';
import { LanguageLabels } from './LanguageLabels';

export interface TimeOfDay {
  /** 0 to 23 */
  hour: number;
  minute: number;
}

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

// Dates read the same in every language of the app, so they don't follow the device's locale.
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

const ISO_DATE = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d)(?::\d\d(?:\.\d+)?)?(?:Z|([+-]\d\d):?(\d\d))?)?$/i;
const SERVER_DATE_TIME = /^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d):\d\d/;

const twoDigits = (value: number): string => String(value).padStart(2, '0');

/**
 * Makes a date to be read with the UTC getters: the device's zone could move the day. Throws if there is no such day.
 */
function utcDate(day: string | undefined, time: string, source: string): Date {
  const date = new Date(`${day}T${time}:00Z`);
  // Some engines take 30 February for 1 March.
  if (Number.isNaN(date.getTime()) || !date.toISOString().startsWith(`${day}T${time}`)) {
    throw new RangeError(`"${source}" is not a date`);
  }
  return date;
}

function readDate(text: string): Date {
  const [, day, time = '00:00', zoneHours, zoneMinutes] = ISO_DATE.exec(text.trim()) ?? [];
  const date = utcDate(day, time, text);
  return zoneHours ? new Date(`${day}T${time}:00${zoneHours}:${zoneMinutes}`) : date;
}

function readTime(text: string): TimeOfDay {
  const [, hour, minute] = /^\s*(\d{1,2})\s*:\s*(\d{1,2})/.exec(text) ?? [];
  if (hour === undefined) throw new RangeError(`"${text}" is not a time`);
  return { hour: Number(hour), minute: Number(minute) };
}

function toCapitalized(word: string): string {
  const [first = '', ...rest] = word;
  return first.toUpperCase() + rest.join('').toLowerCase();
}

/** Turns dates, times and codes into the texts that stand for them, and back. The app's own texts are labels. */
export const Strings = {
  token_prefix: 'Bearer ',
  pagination_limit: 20,

  /** How long ago an instant was, given in milliseconds since 1970. */
  readTimestamp(instant: number): string {
    const seconds = Math.trunc((Date.now() - instant) / 1000);
    const minutes = Math.trunc(seconds / MINUTE);
    const hours = Math.trunc(seconds / HOUR);
    const days = Math.trunc(seconds / DAY);
    if (days > 8) return agoText(`${Math.trunc(days / 7)} week`);
    if (days >= 7) return LanguageLabels.getStringLabels('app_str_last_week', 'Last week');
    if (days >= 2) return agoText(`${days} days`);
    if (days === 1) return LanguageLabels.getStringLabels('app_str_yesterday', 'Yesterday');
    if (hours >= 2) return agoText(`${hours} hours`);
    if (hours === 1) return LanguageLabels.getStringLabels('app_str_hour_ago', 'An hour ago');
    if (minutes >= 2) return agoText(`${minutes} minutes`);
    if (minutes === 1) return LanguageLabels.getStringLabels('app_str_minute_ago', 'A minute ago');
    return seconds >= 3
      ? agoText(`${seconds} seconds`)
      : LanguageLabels.getStringLabels('app_str_just_now', 'Just now');
  },

  /** "18:45:00" as "06:45 PM"; throws when the text begins with no time. */
  getUserSideTime(text: string): string {
    const [, hours, minutes] = /^(\d\d):(\d\d)/.exec(text) ?? [];
    if (hours === undefined) throw new RangeError(`"${text}" is not a time`);
    const hour = Number(hours);
    return `${twoDigits(hour > 12 ? hour - 12 : hour)}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`;
  },

  /** "2024-05-17T14:03:09.000000Z" as "17-05-2024 02:03 PM", in the zone it came in; throws when unreadable. */
  getFormattedDateTime(text: string): string {
    const [, day, time = ''] = SERVER_DATE_TIME.exec(text.trim()) ?? [];
    const date = utcDate(day, time, text);
    const hour = date.getUTCHours();
    const written = date.toISOString().slice(0, 10).split('-').reverse().join('-');
    return `${written} ${twoDigits(hour % 12 || 12)}:${twoDigits(date.getUTCMinutes())} ${hour < 12 ? 'AM' : 'PM'}`;
  },

  /** "2024-05-17" as "17-May-2024"; throws when unreadable. */
  getUserSideDate(text: string): string {
    const date = readDate(text);
    return [twoDigits(date.getUTCDate()), MONTHS[date.getUTCMonth()], date.toISOString().slice(0, 4)].join('-');
  },

  /** "2024-05-17" as "Friday"; throws when unreadable. */
  dayOfTheWeek(text: string): string {
    return WEEKDAYS[readDate(text).getUTCDay()]!;
  },

  /** "1990-05-07" as "May 07,1990"; empty for a missing date, which the back end writes with zeros. */
  getDateOfBirth(text: string): string {
    if (text.length < 10 || text.includes('0000')) return '';
    return `${MONTHS[Number(text.slice(5, 7)) - 1] ?? ''} ${text.slice(8, 10)},${text.slice(0, 4)}`;
  },

  /** Returns a time as opening hours are stored, with two blanks: "9:05  AM". */
  getTimeFromPicker({ hour, minute }: TimeOfDay): string {
    return `${hour % 12 || 12}:${twoDigits(minute)}  ${hour < 12 ? 'AM' : 'PM'}`;
  },

  /** The hour of an opening-hours text, 0 to 23; throws when it has none. */
  get24FormatHours(text: string): number {
    const { hour } = readTime(text);
    if (/PM/i.test(text)) return hour < 12 ? hour + 12 : hour;
    return /AM/i.test(text) && hour === 12 ? 0 : hour;
  },

  /** The minute of an opening-hours text; throws when it has none. */
  getMinutesFromString(text: string): number {
    return readTime(text).minute;
  },

  /** Returns the text for a gender, which is a number from 1 to 3. Empty for anything else, also for "1" as a text. */
  getGender(code: unknown): string {
    if (code === 1) return LanguageLabels.getStringLabels('app_str_male', 'Male');
    if (code === 2) return LanguageLabels.getStringLabels('app_str_female', 'Female');
    return code === 3 ? LanguageLabels.getStringLabels('app_str_other', 'Other') : '';
  },

  surveyStatus(status: unknown): string {
    if (status === 0) return LanguageLabels.getStringLabels('app_str_pending', 'PENDING');
    if (status === 1) return LanguageLabels.getStringLabels('app_str_published', 'PUBLISHED');
    return status === 2 ? LanguageLabels.getStringLabels('app_str_paused', 'PAUSED') : '';
  },

  getFirstLatterCap(text: string | null | undefined): string {
    return text ? text.charAt(0).toUpperCase() + text.slice(1) : '';
  },

  /** Capitals for the first letter of every word; the others stay as they are. */
  toCapitalize(text: string): string {
    return text.replace(/(?:^| )[^ ]/g, (start) => start.toUpperCase());
  },

  /** A capital for the first letter of every word and small ones for the others, with one blank between words. */
  toTitleCase(text: string): string {
    return text.replace(/ +/g, ' ').split(' ').map(toCapitalized).join(' ');
  },

  removeAllHtmlTags(text: string): string {
    return text.replace(/<[^>]*>/g, '');
  },
};
