import { CircleCheck } from 'lucide-react';
import { useState } from 'react';
import { ask, Refused } from '@/api/ask';
import { approveRejectAttendees, type ScanData, scanEventPass } from '@/api/events';
import { CloseButton } from '@/components/CloseButton';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { Picture } from '@/components/Picture';
import { SocialButton } from '@/components/SocialButton';
import { Sheet } from '@/components/sheets';
import { AssetPath } from '@/core/AssetPath';
import { successText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { useClose, useClosedByBack } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import styles from './EventScannedDetails.module.css';
import { replyOrTell, tell } from './tell';

interface EventScannedDetailsProps {
  guest: { event_id: string; user_id: string };
  scanned: ScanData;
  /** Whether the event costs nothing. */
  isFree: boolean;
}

/** The guest whose pass was scanned, and the buttons to let them in or turn them away. */
export function EventScannedDetails({ guest, scanned, isFree }: EventScannedDetailsProps) {
  const { eventDetails: event, userDetails: user, eventJoinDetails: joined, paymentDetils: payment } = scanned;
  const close = useClose();
  useClosedByBack();

  return (
    <Sheet label={event.title}>
      <CloseButton className={styles.close} />
      <Picture className={styles.cover} src={event.cover_image_url} />
      <h2 className={styles.title}>{event.title}</h2>
      <div className={styles.guest}>
        <Picture className={styles.photo} src={user.profile_url} fallback={AssetPath.dummy_profile} />
        <div>
          <p className={styles.name}>{user.name}</p>
          <p>{user.email}</p>
          <p>{user.phone}</p>
        </div>
      </div>
      <div className={styles.facts}>
        <Fact text={label('app_str_registered_on', 'Registered On : ')} value={joined.eventJoinedOn} />
        <Fact text={label('app_str_payment_received_on', 'Payment Received On : ')} value={payment.payment_on} />
      </div>
      {payment.transaction_amount && (
        <p className={styles.amount}>
          {label('app_str_paid_amount', 'Paid Amount : ₹ ').trimEnd()}&nbsp;{payment.transaction_amount}
        </p>
      )}
      {!isFree && !Object.values(payment).some(Boolean) && (
        <p className={styles.amount}>{label('app_str_event_not_paid', 'Not paid')}</p>
      )}
      <div className={styles.decision}>
        <Decision guest={guest} name={user.name} scanned={joined.is_attendance} onDone={close} />
      </div>
    </Sheet>
  );
}

const Fact = ({ text, value }: { text: string; value: string }) =>
  value && (
    <p>
      <CircleCheck size={30} />
      {text}
      {value}
    </p>
  );

interface DecisionProps extends Pick<EventScannedDetailsProps, 'guest'> {
  name: string;
  /** The decision on this guest at the time of the scan. */
  scanned: string;
  onDone: () => void;
}

function Decision({ guest, name, scanned, onDone }: DecisionProps) {
  const [attendance, setAttendance] = useState(scanned);
  if (attendance === '1') {
    return <SocialButton text={label('app_str_already_approved', 'Already Approved')} onClick={onDone} />;
  }
  if (attendance === '2') {
    return <SocialButton deletes text={label('app_str_already_rejected', 'Already Rejected')} onClick={onDone} />;
  }
  async function decide(status: '1' | '2'): Promise<void> {
    void lightHaptic();
    const reply = await replyOrTell(ask(approveRejectAttendees, { ...guest, status }));
    if (reply) {
      tell(successText(reply.message), onDone);
      return;
    }
    // Somebody else at the door may have decided meanwhile, or the guest may have left the event.
    try {
      const now = await ask(scanEventPass, guest);
      setAttendance(now.data.eventJoinDetails.is_attendance);
    } catch (failure) {
      if (failure instanceof Refused) onDone();
    }
  }
  const letIn = label('app_str_guest_let_in', 'Let {name} in');
  const turnAway = label('app_str_guest_turn_away', 'Turn {name} away');
  const askWhether = (status: '1' | '2', decision: string) =>
    askToProceed(
      decision.replace('{name}', () => name),
      () => decide(status),
    );
  return (
    <>
      <SocialButton text={label('app_str_approve', 'Approve')} onClick={() => askWhether('1', letIn)} />
      <SocialButton deletes text={label('app_str_reject', 'Reject')} onClick={() => askWhether('2', turnAway)} />
    </>
  );
}

/** Asks whether to proceed. The title is the decision; the question is the same for both. */
function askToProceed(decision: string, proceed: () => unknown): void {
  const agree = () => {
    close();
    void proceed();
  };
  const close = showDialog(
    <AlertDialog
      title={decision}
      actions={[
        { text: label('app_str_button_proceed', 'Proceed'), run: agree },
        {
          text: label('app_str_dialog_logout_negative_button_label', 'Cancel'),
          run: () => close(),
          destructive: true,
        },
      ]}
    >
      {label('app_str_sure_to_proceed', 'Are you sure you want to proceed ?')}
    </AlertDialog>,
  );
}
