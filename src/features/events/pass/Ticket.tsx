/*
 * Draws an event's ticket as a main part and a stub, each with its own cover and the same code.
 * Small helpers turn the event into texts for days, price and place, and a text that comes out
 * empty makes its row disappear. The `ref` sits on the outermost element, so whoever renders the
 * ticket can take a picture of the whole of it.
 */
import { CalendarDays, MapPin, Timer } from 'lucide-react';
import type { ReactNode, Ref } from 'react';
import type { EventDetailsData } from '@/api/events';
import { QrCode } from '@/components/codes/QrCode';
import { Picture } from '@/components/Picture';
import { choiceText } from '@/core/choiceText';
import { dateText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { isFree, isOnline } from '../kind';
import { startText } from '../moments';
import { isRepeated, lastDay } from '../schedule';
import styles from './Ticket.module.css';

interface TicketProps {
  ref: Ref<HTMLElement>;
  event: EventDetailsData;
  /** The member whose ticket it is. */
  userId: string;
}

/** The ticket, both on the screen and in the picture that is saved of it. */
export function Ticket({ ref, event, userId }: TicketProps) {
  // If this is empty, `time &&` below hands the empty value on to `Row`, which draws nothing.
  // Without that check the row would show the label with a gap where the time belongs.
  const time = startText(event);
  // The element is built once and placed twice, so main part and stub can't differ. Its JSON keys,
  // `event_id` and `user_id`, are the ones `readPass` looks for at the door; renaming them here
  // alone would make tickets unreadable.
  const code = <PassCode eventId={event.id} userId={userId} />;
  // The group's name is put in by a function because `replace` gives signs such as `$&` a special
  // meaning in a plain replacement string.
  return (
    <section ref={ref} data-card className={styles.ticket} aria-label={label('app_str_event_pass', 'Event pass')}>
      <div className={styles.main}>
        <Cover event={event} />
        <div className={styles.panel}>
          <header className={styles.header}>
            <Cover event={event} />
            <div>
              {event.site.name !== '' && (
                <p className={styles.group}>
                  {label('app_str_event_presented', '{group} Presented').replace('{group}', () =>
                    event.site.name.toUpperCase(),
                  )}
                </p>
              )}
              <h2 className={styles.title}>{event.title}</h2>
            </div>
          </header>
          <div className={styles.details}>
            <div className={styles.rows}>
              <Row icon={<CalendarDays size={17} />} text={daysOf(event)} />
              <Row
                icon={<Timer size={17} />}
                text={time && label('app_str_event_till_end', '{time} Till End').replace('{time}', time)}
              />
              <Row icon={<MapPin size={17} />} text={isOnline(event) ? '' : event.event_location} />
            </div>
            {code}
          </div>
        </div>
      </div>
      <div className={styles.stub}>
        <Cover event={event} />
        <div className={styles.panel}>
          <p className={styles.small}>{label('app_str_ticket_price', 'TICKET PRICE')}</p>
          <p className={styles.price}>{priceOf(event)}</p>
          {!isFree(event) && !event.userPaymentStatus && <strong>{label('app_str_event_not_paid', 'Not paid')}</strong>}
          <p className={styles.admit}>{label('app_str_admit_one', 'ADMIT ONE')}</p>
          {code}
        </div>
      </div>
    </section>
  );
}

/** Returns the days for which the ticket is good: all of them if the event is repeated. */
function daysOf(event: EventDetailsData): string {
  const first = dateText(event.start_date);
  // An event that isn't repeated shows its start date alone, even if it has an end date.
  if (!isRepeated(event)) return first;
  // `filter(Boolean)` drops an empty date, so no dash is left dangling. A weekly event from
  // 2026-12-07 to 2027-02-01 becomes "07-Dec-2026 – 01-Feb-2027 (Weekly)".
  const days = [first, dateText(lastDay(event))].filter(Boolean).join(' – ');
  return `${days} (${choiceText(event.event_repeat)})`;
}

/**
 * The price is inserted as it stands, without rounding or grouping: 1500 gives "₹ 1500/-".
 */
const priceOf = (event: EventDetailsData): string =>
  isFree(event) ? label('app_str_ticket_free', 'FREE') : `₹ ${event.event_price}/-`;

/** A transparent picture, which takes the place of a cover that can't be loaded. */
const NO_COVER = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

/**
 * An event without a cover address gets no picture element at all. The transparent fallback serves
 * only addresses that fail to load.
 */
const Cover = ({ event }: { event: EventDetailsData }) =>
  event.cover_image_url && <Picture className={styles.cover} src={event.cover_image_url} fallback={NO_COVER} />;

const Row = ({ icon, text }: { icon: ReactNode; text: string }) =>
  text && (
    <p className={styles.row}>
      {icon}
      <span>{text}</span>
    </p>
  );

/** The code for the scanner at the door, and the event's id for those who can't scan. */
const PassCode = ({ eventId, userId }: { eventId: string; userId: string }) => (
  <div className={styles.code}>
    <span>ID : {eventId}</span>
    <QrCode
      text={JSON.stringify({ event_id: eventId, user_id: userId })}
      name={label('app_str_event_pass', 'Event pass')}
    />
  </div>
);
