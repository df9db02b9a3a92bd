import type { ForYou } from '@/api/events';
import { dateText, timeText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { clockIn } from './moments';
import { isRepeated, lengthOf, nextDay } from './schedule';

/**
 * When a repeated event takes place again, as "Next: …"; empty if its first date is still to come, or if it is over.
 * While the event is on, that is today: guests who are late look up where it is.
 */
export function nextText(event: ForYou): string {
  if (!isRepeated(event)) return '';
  const day = dateText(nextDay(event, new Date(clockIn(event.timezone).getTime() - lengthOf(event))));
  return day && `${label('app_str_event_next', 'Next')}: ${day} ${timeText(event.start_time).replace(' ', '\u00a0')}`;
}
