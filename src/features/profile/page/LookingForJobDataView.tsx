/*
 * Lays out one job record in a sheet, as captions with their values. It loads nothing: the values
 * come from `job` and are turned into text first, with `Lines` drawing the skills and the places
 * as lists. The experience is left out when it is empty, while the other captions stay.
 */
import type { MyJobsData } from '@/api/jobs';
import { Sheet } from '@/components/sheets';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { namesIn, textOf } from '@/core/record';
import styles from './LookingForJobDataView.module.css';

/** What a member who looks for work offers and wants. */
export function LookingForJobDataView({ job }: { job: MyJobsData }) {
  const title = label('app_str_looking_for_job', 'Looking for job');
  const experience = textOf(job.experience);
  // Empty parts are dropped before joining, so a place with the city Pune, no district and the
  // state Maharashtra reads `Pune, Maharashtra`, without a doubled comma.
  const places = job.job_location.map(({ city, district, state }) =>
    [city, district, state].map(textOf).filter(Boolean).join(', '),
  );
  // The experience is compared as text: `1` gets the singular, `0` and `2` get the plural.
  return (
    <Sheet label={title}>
      <div className={styles.details}>
        <h2>{title}</h2>
        <dl>
          <dt>{label('app_str_workplace', 'Work place')}</dt>
          <dd>{choiceText(textOf(job.workplace_type))}</dd>
          <dt>{label('app_str_work_type', 'Work type')}</dt>
          <dd>{choiceText(textOf(job.employment_type))}</dd>
          <dt>{label('app_str_edu_que_req', 'Education Qualification')}</dt>
          <dd>{namesIn(textOf(job.qualification)).map(choiceText).join(', ')}</dd>
          {experience !== '' && (
            <>
              <dt>{label('app_str_experience', 'Experience')}</dt>
              <dd>
                {experience} {experience === '1' ? label('app_str_year', 'year') : label('app_str_years', 'years')}
              </dd>
            </>
          )}
          <dt>{label('app_str_skills', 'Skills')}</dt>
          <Lines texts={job.jobskill.map(({ skill_name }) => textOf(skill_name))} />
          <dt>{label('app_str_location', 'Location')}</dt>
          <Lines texts={places} />
        </dl>
      </div>
    </Sheet>
  );
}

/**
 * Keeps several values under one caption. Without texts, an empty list stays there.
 */
const Lines = ({ texts }: { texts: string[] }) => (
  <dd>
    <ul>
      {texts.map((text) => (
        <li key={text}>{text}</li>
      ))}
    </ul>
  </dd>
);
