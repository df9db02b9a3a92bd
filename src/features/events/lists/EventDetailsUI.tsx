import { Share2 } from 'lucide-react';
import type { ForYou } from '@/api/events';
import { IconButton } from '@/components/IconButton';
import { ListCard } from '@/components/ListCard';
import { RowButton } from '@/components/RowButton';
import { dateText, timeText } from '@/core/dates';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { EventDetails } from '..';
import { EventCover } from '../EventCover';
import { natureText, typeText } from '../kind';
import { nextText } from '../nextText';
import { ResponseButton } from '../response/ResponseButton';
import { StillToJoin } from '../response/StillToJoin';
import { shareEvent } from '../shareEvent';
import { useEvent } from '../store';
import styles from './EventDetailsUI.module.css';

interface EventDetailsUIProps {
  event: ForYou;
  /** The group whose events are listed; it goes into the link that is shared. */
  siteId: string;
}

/** An event as a card of a list. A tap anywhere but on a button opens it. */
export function EventDetailsUI({ event: listed, siteId }: EventDetailsUIProps) {
  const openPage = useOpenPage();
  const event = useEvent(listed);
  const { id, title, timezone, totalInterested, totalGoing } = event;
  const open = () => openPage(<EventDetails eventId={id} />);
  const next = nextText(event);
  return (
    <ListCard className={styles.card!}>
      <div className={styles.cover}>
        <EventCover src={event.cover_image_url} />
      </div>
      <div className={styles.about}>
        <p className={styles.start}>
          {[dateText(event.start_date), timeText(event.start_time), timezone.value].filter(Boolean).join(' ')}
        </p>
        {next && <p className={styles.start}>{next}</p>}
        <h2>
          <RowButton className={styles.title} onClick={open}>
            {title}
          </RowButton>
        </h2>
        <Pair first={natureText(event).toUpperCase()} second={typeText(event).toUpperCase()} />
        <Pair
          first={`${totalInterested} ${label('app_str_event_interested', 'Interested')}`}
          second={`${totalGoing} ${label('app_str_event_going', 'Going')}`}
        />
        <div className={styles.actions}>
          <MainButton event={event} onOpen={open} />
          <IconButton
            name={`${label('app_str_share_app', 'Share')}: ${title}`}
            className={styles.share}
            onClick={() => shareEvent(event, siteId)}
          >
            <Share2 size={20} />
          </IconButton>
        </div>
        {event.user_id !== globals.userID && <StillToJoin isOnCard event={event} />}
      </div>
    </ListCard>
  );
}

/** The button to answer the event. Members who host it or have joined it get one that opens it. */
function MainButton({ event, onOpen }: { event: ForYou; onOpen: () => void }) {
  const isHost = event.user_id === globals.userID;
  if (!isHost && !event.isUserAttendees) return <ResponseButton isInRow event={event} />;
  const text = isHost ? label('app_str_view_edit', 'View/Edit') : label('app_str_view', 'View');
  return (
    <button type="button" className={styles.view} aria-label={`${text}: ${event.title}`} onClick={onOpen}>
      {text}
    </button>
  );
}

const Pair = ({ first, second }: { first: string; second: string }) => (
  <p className={styles.pair}>
    <span>{first}</span>
    <span>{second}</span>
  </p>
);
