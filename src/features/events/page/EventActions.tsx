import { CalendarCheck, CalendarPlus, LogOut, Share2, Ticket } from 'lucide-react';
import type { EventDetailsData } from '@/api/events';
import { ButtonRow } from '@/components/ButtonRow';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { addToCalendar } from '@/platform/calendar';
import { isIOS } from '@/platform/device';
import { isFree, isOnline, mayLeave } from '../kind';
import { momentIn } from '../moments';
import { atNextTime, hasBegun } from '../schedule';
import { shareEvent } from '../shareEvent';
import styles from './EventActions.module.css';
import { openPass } from './passes';
import type { Registration } from './useRegistration';

interface EventActionsProps {
  event: EventDetailsData;
  isCreator: boolean;
  registration: Registration;
}

/** The buttons for what the member can do about the event, side by side. */
export function EventActions({ event, isCreator, registration }: EventActionsProps) {
  const isJoined = event.isUserAttendees;
  const isOpen = !hasBegun(event);
  const next = atNextTime(event);
  const starts = momentIn(next.timezone, next.start_date, next.start_time);
  return (
    <div className={styles.actions}>
      <ButtonRow>
        {!isCreator && !isJoined && isOpen && <JoinButton event={event} {...registration} />}
        {!isCreator && isJoined && isOpen && mayLeave(event) && (
          <PillButton Icon={LogOut} className={styles.leave} onClick={registration.leave}>
            {label('app_str_leave_event', 'Leave Event')}
          </PillButton>
        )}
        <PillButton Icon={Share2} onClick={() => shareEvent(event, event.site_id)}>
          {label('app_str_share_app', 'Share')}
        </PillButton>
        {!isIOS && starts && (
          <PillButton Icon={CalendarPlus} onClick={() => act(() => noteDown(next, starts))}>
            {label('app_str_add_to_calender', 'Add to calendar')}
          </PillButton>
        )}
        {!isCreator && isJoined && (
          <PillButton Icon={Ticket} onClick={() => openPass(event)}>
            {label('app_str_collect_pass', 'Collect Pass')}
          </PillButton>
        )}
      </ButtonRow>
    </div>
  );
}

/** The button to join. It leads to the payment if the event costs something and the member hasn't paid yet. */
function JoinButton({ event, join, pay }: { event: EventDetailsData } & Registration) {
  const text = label('app_str_join_event', 'Join Event');
  const costs = !isFree(event) && !event.userPaymentStatus;
  return (
    <PillButton isFilled Icon={CalendarCheck} onClick={costs ? pay : join}>
      {costs ? `${text} - ₹ ${event.event_price}` : text}
    </PillButton>
  );
}

function noteDown(event: EventDetailsData, start: Date): Promise<void> {
  const { title, description, timezone, end_date, end_time } = event;
  const location = isOnline(event) ? undefined : event.street_address;
  return addToCalendar({ title, description, location, start, end: momentIn(timezone, end_date, end_time) });
}
