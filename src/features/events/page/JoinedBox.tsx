import type { EventDetailsData } from '@/api/events';
import { Note } from '@/components/Note';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { isFree } from '../kind';
import styles from './JoinedBox.module.css';
import { openPass } from './passes';

/**
 * Says that the member has joined the event, and leads to their pass. Guests who haven't paid can't do so in the app,
 * since the back end takes no payments from them.
 */
export function JoinedBox({ event }: { event: EventDetailsData }) {
  const isUnpaid = !isFree(event) && !event.userPaymentStatus;
  return (
    <>
      <div className={styles.joined}>
        <p>
          {label('app_str_you_are_joined_this_group', 'You are joined this event')}
          {isUnpaid && ` (${label('app_str_event_not_paid', 'Not paid')})`}
        </p>
        <PillButton onClick={() => openPass(event)}>{label('app_str_collect_pass', 'Collect Pass')}</PillButton>
      </div>
      {isUnpaid && (
        <Note>{label('app_str_event_ask_about_payment', 'Please ask the organisers about the payment.')}</Note>
      )}
    </>
  );
}
