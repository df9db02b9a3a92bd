import { CalendarCheck, CalendarPlus, LogOut, type LucideIcon, Share2, Ticket } from 'lucide-react';
import type { EventDetailsData } from '@/api/events';
import { ActionButton } from '@/components/ActionButton';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { addToCalendar } from '@/platform/calendar';
import { isIOS } from '@/platform/device';
import { isFree } from '../kind';
import { hasBegun, momentOf } from '../schedule';
import { shareEvent } from '../shareEvent';
import styles from './EventActions.module.css';
import { openPass } from './passes';
import type { Registration } from './useRegistration';

interface EventActionsProps {
  event: EventDetailsData;
  isCreator: boolean;
  registration: Registration;
}

/** What the member can do about the event, side by side. */
export function EventActions({ event, isCreator, registration }: EventActionsProps) {
  const isJoined = event.isUserAttendees;
  const isOpen = !hasBegun(event);
  const starts = momentOf(event.start_date, event.start_time);
  return (
    <SidewaysRow className={styles.actions}>
      {!isCreator && !isJoined && isOpen && <JoinChip event={event} {...registration} />}
      {!isCreator && isJoined && isOpen && isFree(event) && (
        <Chip
          Icon={LogOut}
          className={styles.leave}
          text={label('app_str_leave_event', 'Leave Event')}
          onClick={registration.leave}
        />
      )}
      <Chip Icon={Share2} text={label('app_str_share_app', 'Share')} onClick={() => shareEvent(event, event.site_id)} />
      {!isIOS && starts && (
        <Chip
          Icon={CalendarPlus}
          text={label('app_str_add_to_calender', 'Add to calender')}
          onClick={() => act(() => noteDown(event, starts))}
        />
      )}
      {!isCreator && isJoined && (
        <Chip Icon={Ticket} text={label('app_str_collect_pass', 'Collect Pass')} onClick={() => openPass(event)} />
      )}
    </SidewaysRow>
  );
}

/** Who has paid already never pays again. */
function JoinChip({ event, join, pay }: { event: EventDetailsData } & Registration) {
  const text = label('app_str_join_event', 'Join Event');
  const costs = !isFree(event) && !event.userPaymentStatus;
  return (
    <Chip
      Icon={CalendarCheck}
      className={styles.join}
      text={costs ? `${text} - ₹ ${event.event_price}` : text}
      onClick={costs ? pay : join}
    />
  );
}

interface ChipProps {
  Icon: LucideIcon;
  text: string;
  onClick: () => unknown;
  className?: string;
}

const Chip = ({ Icon, text, onClick, className = '' }: ChipProps) => (
  <ActionButton className={`${styles.chip} ${className}`} onClick={onClick}>
    <Icon size={18} aria-hidden="true" />
    {text}
  </ActionButton>
);

const noteDown = ({ title, description, street_address, end_date, end_time }: EventDetailsData, start: Date) =>
  addToCalendar({ title, description, location: street_address, start, end: momentOf(end_date, end_time) });
