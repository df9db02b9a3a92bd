/*
 * One button built from a single job record. Its text takes the first skill of that record, and a
 * press hands the same record to the sheet, so nothing is loaded for it.
 */
import type { MyJobsData } from '@/api/jobs';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { showSheet } from '@/navigation/RouteGenerator';
import styles from './JobSeekerCard.module.css';
import { LookingForJobDataView } from './LookingForJobDataView';

/** Reminds members that they look for work, and leads to what they offer. */
export function JobSeekerCard({ job }: { job: MyJobsData }) {
  // Blanks in front are cut, so a name made of blanks counts as empty and the line of roles is
  // left out.
  const skill = textOf(job.jobskill[0]?.skill_name).trimStart();
  // `replace` gets a function because it would read patterns such as `$&` in a plain string.
  return (
    <button
      type="button"
      className={styles.card}
      style={{ backgroundImage: `url("${AssetPath.job_img}")` }}
      onClick={() => showSheet(<LookingForJobDataView job={job} />)}
    >
      <strong>{label('app_str_looking_for_job', 'Looking for job')}</strong>
      {skill && <span>{label('app_str_roles_in', '{skill} Roles').replace('{skill}', () => skill)}</span>}
      <small>{label('app_str_view_more', 'View more')}</small>
    </button>
  );
}
