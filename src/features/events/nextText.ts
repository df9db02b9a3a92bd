import type { ForYou } from '@/api/events';
import { dateText, timeText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { clockIn, momentOf } from './moments';
import { isRepeated, nextDay } from './schedule';

/** Returns how long an event lasts each time, in milliseconds; 0 if its end isn't known. */
function lengthOf({ start_date, start_time, end_date, end_time }: ForYou): number {
  const [start, end] = [momentOf(start_date, start_time), momentOf(end_date, end_time)];
  return start && end && end > start ? end.getTime() - start.getTime() : 0;
}

/**
 * When a repeated event takes place again, as "Next: …"; empty if its first date is still to come, or if it is over.
 * While the event is on, that is today: guests who are late look up where it is.
 */
export function nextText(event: ForYou): string {
  if (!isRepeated(event)) return '';
  const day = dateText(nextDay(event, new Date(clockIn(event.timezone).getTime() - lengthOf(event))));
  return day && `${label('app_str_event_next', 'Next')}: ${day} ${timeText(event.start_time).replace(' ', '\u00a0')}`;
}
