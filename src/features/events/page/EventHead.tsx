import { IndianRupee, type LucideIcon, Monitor, School, Ticket } from 'lucide-react';
import type { EventDetailsData } from '@/api/events';
import { AssetPath } from '@/core/AssetPath';
import { choiceText } from '@/core/choiceText';
import { dateText, timeText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { isFree, isOnline, natureText, typeText } from '../kind';
import { nextText } from '../nextText';
import { isRepeated, lastDay } from '../schedule';
import styles from './EventHead.module.css';

/** What the event is called, what kind it is, and when it takes place. */
export function EventHead({ event }: { event: EventDetailsData }) {
  return (
    <section className={styles.head}>
      <strong>{event.title}</strong>
      <p className={styles.kinds}>
        <Kind Icon={isOnline(event) ? Monitor : School} text={natureText(event)} />
        <Kind Icon={isFree(event) ? Ticket : IndianRupee} text={typeText(event)} />
      </p>
      <div className={styles.schedule}>
        <img src={AssetPath.schedule} alt="" width={25} height={25} />
        <p>{scheduleOf(event)}</p>
      </div>
    </section>
  );
}

const Kind = ({ Icon, text }: { Icon: LucideIcon; text: string }) => (
  <span>
    <Icon size={18} aria-hidden="true" />
    {text}
  </span>
);

/**
 * Returns the event's start, its end, its next time, and how often and until when it is repeated, a line for each that
 * is known. The time zone stands at the end of the last line.
 */
function scheduleOf(event: EventDetailsData): string {
  const { start_date, start_time, end_date, end_time, event_repeat, timezone } = event;
  const last = dateText(lastDay(event));
  const moment = (date: string, time: string) =>
    dateText(date) && `${dateText(date)}   ${timeText(time).replace(' ', '\u00a0')}`.trim();
  const lastDate = `${label('app_str_event_last_date', 'End event date')} - ${last}`;
  const lines = [moment(start_date, start_time), moment(end_date, end_time), nextText(event)];
  if (isRepeated(event)) lines.push(`(${choiceText(event_repeat)})`, last && lastDate);
  return [lines.filter(Boolean).join('\n'), timezone.value].filter(Boolean).join('  ');
}
