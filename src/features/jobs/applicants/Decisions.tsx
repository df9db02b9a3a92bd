import { ask } from '@/api/ask';
import { type ApplicantUsers, UpdateJobStatus } from '@/api/jobs';
import { getVisitorProfile } from '@/api/profile';
import { askFirst } from '@/components/dialogs/askFirst';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell, MyApp } from '@/core/MyApp';
import { isOn } from '@/core/record';
import { showDialog } from '@/navigation/RouteGenerator';
import { decisionOn, nameOf } from '../decision';
import styles from './applicants.module.css';

export interface DecisionsProps {
  applicant: ApplicantUsers;
  /** The applicant's name, as the page shows it. */
  name: string;
  jobId: string;
  /** Loads the applicant again, from the same page of the list: undefined if they no longer stand there. */
  loadAnew: () => Promise<ApplicantUsers | undefined>;
  /** Called when something has been decided, here or on another device. */
  onDecided: () => unknown;
}

type Status = 'shortList' | 'select' | 'reject';
const MARKS = { shortList: 'is_short_listed', select: 'is_selected', reject: 'is_rejected' } as const;

/** Returns the decisions that can still be made on an applicant. */
function openDecisions({ is_short_listed, is_selected, is_rejected }: ApplicantUsers): [Status, string][] {
  const all: [Status, string, boolean][] = [
    ['shortList', label('app_str_shortlist', 'Shortlist'), !is_short_listed && !is_selected],
    ['select', label('app_str_select_applicant', 'Select'), !is_selected],
    ['reject', label('app_str_reject', 'Reject'), !is_rejected],
  ];
  return all.flatMap(([status, text, isOpen]) => (isOpen ? [[status, text]] : []));
}

/** Returns the question to ask before a decision goes out. Empty if nobody has decided since the list came. */
function doubtAbout(name: string, shown: ApplicantUsers, latest: ApplicantUsers | undefined): string {
  if (!latest) {
    const text =
      '{name} no longer stands where this list had them. They may have withdrawn, or somebody has decided already. Send your decision all the same?';
    return label('app_str_applicant_moved', text).replace('{name}', () => name);
  }
  const isNew = (mark: (typeof MARKS)[Status]) => latest[mark] && !shown[mark];
  const decision = decisionOn({
    is_rejected: isNew('is_rejected'),
    is_selected: isNew('is_selected'),
    is_short_listed: isNew('is_short_listed'),
  });
  if (decision === null) return '';
  const text = 'This has been decided on another device: {name} – {decision}. Send your decision all the same?';
  return label('app_str_applicant_decided', text)
    .replace('{name}', () => name)
    .replace('{decision}', nameOf(decision));
}

/** Returns the question to ask if the member has blocked an applicant whom they want to hire. Empty otherwise. */
async function blockWarning(status: Status, name: string, user_id: string): Promise<string> {
  if (status === 'reject') return '';
  // A failure doesn't keep the decision from going out.
  const profile = await ask(getVisitorProfile, { user_id }).catch(() => null);
  if (!profile || !isOn(profile.data.is_blocked)) return '';
  const text = 'You have blocked {name}, so they can’t answer you. Send your decision all the same?';
  return label('app_str_applicant_blocked', text).replace('{name}', () => name);
}

export function Decisions({ applicant, name, jobId, loadAnew, onDecided }: DecisionsProps) {
  /**
   * Asks for a message to the applicant, and sends the decision with it. The dialog stays, with its text, until that
   * has worked.
   */
  function decide(status: Status, text: string): void {
    let isTried = false;
    const send = (message: string, isRepeated: boolean) =>
      act(async () => {
        isTried = true;
        const user_id = applicant.applicant_id;
        const decision = { job_vacancy_id: jobId, message, status, user_id, isRepeated };
        const reply = await ask(UpdateJobStatus, decision);
        close();
        MyApp.showSuccess(reply.message);
        await onDecided();
      });
    async function submit(message: string): Promise<void> {
      const answer = await fetchOrTell(async () => {
        const [latest, warning] = await Promise.all([loadAnew(), blockWarning(status, name, applicant.applicant_id)]);
        return { latest, warning };
      });
      if (!answer) return;
      const { latest, warning } = answer;
      const isRepeated = !latest || latest[MARKS[status]];
      // The decision may come from an earlier try of the member's, whose reply got lost.
      const doubt = isTried && isRepeated ? '' : doubtAbout(name, applicant, latest) || warning;
      if (doubt === '') return void (await send(message, isRepeated));
      void onDecided();
      askFirst(doubt, text, () => send(message, isRepeated));
    }
    const close = showDialog(
      <DialogWithTextfield
        title={`${text}: ${name}`}
        fieldLabel={label('app_str_please_leave_msg', 'Please leave a message')}
        buttonLabel={label('app_str_submit', 'Submit')}
        customValidator={(typed) => typed.trim() === '' && label('app_str_empty_msg_error', 'Please enter message')}
        onSubmit={submit}
      />,
      { dismissible: false },
    );
  }
  return (
    <div className={styles.decisions}>
      {openDecisions(applicant).map(([status, text]) => (
        <PillButton key={status} isFilled data-status={status} onClick={() => decide(status, text)}>
          {text}
        </PillButton>
      ))}
    </div>
  );
}
