import { ask } from '@/api/ask';
import { type ApplicantUsers, UpdateJobStatus } from '@/api/jobs';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { showDialog } from '@/navigation/RouteGenerator';
import styles from './applicants.module.css';

interface DecisionsProps {
  applicant: ApplicantUsers;
  /** As the page shows it. */
  name: string;
  jobId: string;
  onDecided: () => unknown;
}

type Status = 'shortList' | 'select' | 'reject';

/** What can still become of an applicant. */
function openDecisions({ is_short_listed, is_selected, is_rejected }: ApplicantUsers): [Status, string][] {
  const all: [Status, string, boolean][] = [
    ['shortList', label('app_str_shortlist', 'Shortlist'), !is_short_listed && !is_selected],
    ['select', label('app_str_select_applicant', 'Select'), !is_selected],
    ['reject', label('app_str_reject', 'Reject'), !is_rejected],
  ];
  return all.flatMap(([status, text, isOpen]) => (isOpen ? [[status, text]] : []));
}

export function Decisions({ applicant, name, jobId, onDecided }: DecisionsProps) {
  /** The applicant gets the message. The dialog stays, with its text, until that has been sent. */
  function decide(status: Status, text: string): void {
    const send = (message: string) =>
      act(async () => {
        const user_id = applicant.applicant_id;
        const decision = { job_vacancy_id: jobId, message, status, user_id };
        const reply = await ask(UpdateJobStatus, decision);
        close();
        MyApp.showDone(reply.message);
        await onDecided();
      });
    const close = showDialog(
      <DialogWithTextfield
        title={`${text}: ${name}`}
        fieldLabel={label('app_str_please_leave_msg', 'Please leave a message')}
        buttonLabel={label('app_str_submit', 'Submit')}
        customValidator={(typed) => typed.trim() === '' && label('app_str_empty_msg_error', 'Please enter message')}
        onSubmit={send}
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
