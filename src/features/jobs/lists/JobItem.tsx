import { Trash2 } from 'lucide-react';
import type { JobRow } from '@/api/jobs';
import { IconButton } from '@/components/IconButton';
import { PillButton } from '@/components/PillButton';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { EmployerDashboardScreen, JobDetailsScreenNew } from '..';
import { deleteJob } from '../deleteJob';
import { JobCard } from './JobCard';
import styles from './JobItem.module.css';

interface JobItemProps {
  job: JobRow;
  /** The group whose jobs are listed. */
  siteId: string;
  /** Called when the member has changed or deleted the job. */
  onChange: () => void;
}

/** A job in a list. Whoever posted it can see its applicants, and delete it. */
export function JobItem({ job, siteId, onChange }: JobItemProps) {
  const openPage = useOpenPage();
  const { id, title, company_name, location, user } = job;
  const place = [location.city, location.district].filter(Boolean).join(', ');
  const open = () => openPage(<JobDetailsScreenNew jobId={id} siteId={siteId} onChange={onChange} />);
  const actions = job.user_id === globals.userID && (
    <>
      <PillButton className={styles.applicants} onClick={() => openPage(<EmployerDashboardScreen jobId={id} />)}>
        {label('app_str_view_applicants', 'View Applicants')}
      </PillButton>
      <IconButton
        className={styles.delete}
        name={`${label('app_str_delete', 'Delete')}: ${title}`}
        onClick={() => deleteJob(id, onChange)}
      >
        <Trash2 size={20} />
      </IconButton>
    </>
  );
  return (
    <JobCard job={job} poster={user.name} onOpen={open} actions={actions}>
      {company_name !== '' && <span className={styles.company}>{company_name}</span>}
      {place !== '' && <span className={styles.place}>{place}</span>}
    </JobCard>
  );
}
