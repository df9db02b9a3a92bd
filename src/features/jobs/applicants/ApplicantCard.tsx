import { Paperclip } from 'lucide-react';
import type { Applicant } from '@/api/jobs';
import { IconButton } from '@/components/IconButton';
import { Portrait } from '@/components/Portrait';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { Strings } from '@/core/Strings';
import { openFile } from '@/platform/openFile';
import { type Decision, decisionOn } from '../decision';
import colors from '../decision.module.css';
import styles from './applicants.module.css';
import { Decisions } from './Decisions';

/** What an applicant is once that has been decided. */
export function nameOf(decision: Decision): string {
  if (decision === 'rejected') return label('app_str_applicants_rejected', 'Rejected');
  if (decision === 'selected') return label('app_str_applicants_selected', 'Selected');
  return label('app_str_applicants_shortlisted', 'Shortlisted');
}

interface ApplicantCardProps {
  applicant: Applicant;
  jobId: string;
  onDecided: () => unknown;
}

export function ApplicantCard({ applicant, jobId, onDecided }: ApplicantCardProps) {
  const { applicant_image, current_company_name, city, district, document_fullurl, applied_time } = applicant;
  const name = Strings.toTitleCase(applicant.applicant_name);
  const place = [city, district].filter(Boolean).join(', ');
  const decision = decisionOn(applicant);
  return (
    <article className={styles.card}>
      <Portrait src={applicant_image} size={60} />
      <div className={styles.texts}>
        <h2>{name}</h2>
        {decision && <strong className={colors[decision]}>{nameOf(decision)}</strong>}
        {current_company_name && <p>{Strings.toTitleCase(current_company_name)}</p>}
        {place && <p>{place}</p>}
        {applied_time && (
          <p className={styles.time}>
            {applied_time} {label('app_str_ago', 'ago')}
          </p>
        )}
      </div>
      {document_fullurl && (
        <IconButton
          name={`${label('app_str_resume', 'Resume')}: ${name}`}
          className={styles.resume}
          onClick={() => openResume(document_fullurl)}
        >
          <Paperclip size={20} />
        </IconButton>
      )}
      <Decisions applicant={applicant} name={name} jobId={jobId} onDecided={onDecided} />
    </article>
  );
}

async function openResume(address: string): Promise<void> {
  if (await openFile(address)) return;
  MyApp.showSnackBar(label('app_str_document_not_opened', 'The document could not be opened.'));
}
