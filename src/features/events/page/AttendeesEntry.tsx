import { ChevronRight } from 'lucide-react';
import type { EventDetailsData } from '@/api/events';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { AttendeesListScreen } from '..';
import styles from './AttendeesEntry.module.css';

/** The button that opens the list of guests. */
export function AttendeesEntry({ event: { id, title } }: { event: EventDetailsData }) {
  const openPage = useOpenPage();
  return (
    <button
      type="button"
      className={styles.entry}
      onClick={() => openPage(<AttendeesListScreen title={title} eventId={id} />)}
    >
      <img src={AssetPath.attendees} alt="" width={30} height={30} />
      <span>
        <strong>{label('app_str_event_attendees', 'Attendees')}</strong>
        {label('app_str_event_attendees_list', 'List of attendees in this event.')}
      </span>
      <ChevronRight size={20} aria-hidden="true" />
    </button>
  );
}
