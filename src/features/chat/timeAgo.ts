import { label } from '@/core/LanguageLabels';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const YEAR = 365 * DAY;

/** How long ago a message came: "59m ago". `time` is in milliseconds since 1970. */
export function timeAgo(time: number): string {
  // The back end's clock may be a little ahead.
  const seconds = Math.max(0, Math.trunc((Date.now() - time) / 1000));
  const written = (text: string, unit = 1) => text.replace('{n}', String(Math.trunc(seconds / unit)));
  if (seconds < MINUTE) return written(label('app_str_seconds_ago', '{n}s ago'));
  if (seconds < HOUR) return written(label('app_str_minutes_ago', '{n}m ago'), MINUTE);
  if (seconds < DAY) return written(label('app_str_hours_ago', '{n}h ago'), HOUR);
  if (seconds < YEAR) return written(label('app_str_days_ago', '{n}d ago'), DAY);
  if (seconds < 2 * YEAR) return label('app_str_year_ago', '1 year ago');
  return written(label('app_str_years_ago', '{n} years ago'), YEAR);
}
