import type { ForYou } from '@/api/events';
import { dateText, timeText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { clockIn } from './moments';
import { isRepeated, nextDay } from './schedule';

/**
 * When a repeated event takes place again, as "Next: …"; empty if its first date is still to come, or if it is over.
 */
export function nextText(event: ForYou): string {
  if (!isRepeated(event)) return '';
  const day = dateText(nextDay(event, clockIn(event.timezone)));
  return day && `${label('app_str_event_next', 'Next')}: ${day} ${timeText(event.start_time).replace(' ', '\u00a0')}`;
}
