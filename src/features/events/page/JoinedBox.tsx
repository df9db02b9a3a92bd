import type { EventDetailsData } from '@/api/events';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { isFree } from '../kind';
import styles from './JoinedBox.module.css';
import { openPass } from './passes';

/** Says that the member has joined the event, and leads to their pass. */
export const JoinedBox = ({ event }: { event: EventDetailsData }) => (
  <div className={styles.joined}>
    <p>
      {label('app_str_you_are_joined_this_group', 'You are joined this event')}
      {!isFree(event) && !event.userPaymentStatus && ` (${label('app_str_event_not_paid', 'Not paid')})`}
    </p>
    <PillButton onClick={() => openPass(event)}>{label('app_str_collect_pass', 'Collect Pass')}</PillButton>
  </div>
);
