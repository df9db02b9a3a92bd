import { Pencil, QrCode } from 'lucide-react';
import type { EventDetailsData } from '@/api/events';
import { CoverPage } from '@/components/CoverPage';
import { CustomLinearLoading } from '@/components/CustomLinearLoading';
import { Note } from '@/components/Note';
import { OutOfDate } from '@/components/OutOfDate';
import { PillButton } from '@/components/PillButton';
import type { Loaded } from '@/components/useLoad';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { amountText, paidInVainText } from '@/features/payments/shared';
import { useOpenPage } from '@/navigation/hooks';
import { UpdateGroupEvent } from '..';
import { EventCover } from '../EventCover';
import { isFree } from '../kind';
import { ResponseButton } from '../response/ResponseButton';
import { StillExpected } from '../response/StillExpected';
import { StillToJoin } from '../response/StillToJoin';
import { hasBegun } from '../schedule';
import { useEvent } from '../store';
import { AttendeesEntry } from './AttendeesEntry';
import { EventActions } from './EventActions';
import { EventDescription } from './EventDescription';
import { EventHead } from './EventHead';
import styles from './EventPage.module.css';
import { JoinedBox } from './JoinedBox';
import { openScanner } from './passes';
import { useRegistration } from './useRegistration';

interface EventPageProps {
  page: Loaded<EventDetailsData>;
  /** The event as it was loaded. The page shows its newest values. */
  event: EventDetailsData;
}

/** The page of a loaded event: what the member can do about it, and all that is known of it. */
export function EventPage({ page, event: loaded }: EventPageProps) {
  const event = useEvent(loaded);
  const isCreator = event.user.id === globals.userID;
  const registration = useRegistration(event, page);
  return (
    <CoverPage
      title={shortened(event.title)}
      name={event.title}
      cover={<EventCover src={event.cover_image_url} />}
      coverHeight={200}
      actions={isCreator && <CreatorButtons event={event} onChange={page.reload} />}
    >
      <div className={styles.loading}>{page.isLoading && <CustomLinearLoading />}</div>
      <OutOfDate page={page} />
      <div className={styles.top}>
        {event.isUserAttendees && <JoinedBox event={event} />}
        <EventActions event={event} isCreator={isCreator} registration={registration} />
        {registration.extra.map(({ order_id, transaction_id, transaction_amount }) => (
          <Note key={order_id}>
            {(isFree(event)
              ? label(
                  'app_str_event_paid_though_free',
                  'You have paid for this event: ₹\u00a0{amount}, transaction {number}. Please tell the organisers.',
                )
              : label(
                  'app_str_event_paid_twice',
                  'You have paid once more for this event: ₹\u00a0{amount}, transaction {number}. Please tell the organisers.',
                )
            )
              .replace('{amount}', amountText(transaction_amount))
              .replace('{number}', transaction_id || order_id)}
          </Note>
        ))}
        {registration.isPaymentPending && (
          <Note>
            {hasBegun(event)
              ? label(
                  'app_str_event_payment_missing',
                  'Your payment hasn’t arrived yet, so you haven’t joined. Please tell the organisers.',
                )
              : label(
                  'app_str_event_payment_pending',
                  'Your payment hasn’t arrived yet. Tap “Join Event” to see what has become of it.',
                )}
          </Note>
        )}
        {registration.isTurnedAway && <Note>{paidInVainText()}</Note>}
        {!isCreator && (
          <div className={styles.answer}>
            <ResponseButton event={event} />
            <StillToJoin event={event} />
            <StillExpected event={event} />
          </div>
        )}
        <EventHead event={event} />
        {(isCreator || event.allow_attendees) && <AttendeesEntry event={event} />}
      </div>
      <EventDescription event={event} />
    </CoverPage>
  );
}

/** Shortens a title to 11 letters, so that there is room for the buttons beside it. */
const shortened = (title: string): string => (title.length > 11 ? `${title.slice(0, 11)}..` : title);

function CreatorButtons({ event, onChange }: { event: EventDetailsData; onChange: () => void }) {
  const openPage = useOpenPage();
  const edit = () =>
    openPage<'update'>(<UpdateGroupEvent eventId={event.id} />, {
      callback: (result) => result && onChange(),
    });
  return (
    <>
      <PillButton Icon={QrCode} className={styles.chip} onClick={() => openScanner(event)}>
        {label('app_str_scan_pass', 'Scan Pass')}
      </PillButton>
      <PillButton Icon={Pencil} className={styles.chip} onClick={edit}>
        {label('app_str_dialog_update_available_positive_button_label', 'Update')}
      </PillButton>
    </>
  );
}
