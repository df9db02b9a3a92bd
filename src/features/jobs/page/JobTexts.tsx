/*
 * Sets out the texts of a job in sections, from its title down to its description. Experience and
 * work type have their headings in every case, while qualifications, skills and description go
 * through a helper that drops the heading along with an empty text.
 */
import type { ReactNode } from 'react';
import type { JobDetails } from '@/api/jobs';
import { Section } from '@/components/Section';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { openWebPage } from '@/features/business-profile/shared';
import { experienceText } from '../experience';
import styles from './JobTexts.module.css';

/** All that a job tells of itself; what it leaves open has no heading. */
export function JobTexts({ job }: { job: JobDetails }) {
  // City and state are joined only as far as they are filled in: "Pune" and "" give "Pune",
  // without a stray comma.
  const { title, company_name, location, external_link, workplace_type, employment_type } = job;
  return (
    <div className={styles.texts}>
      <Section>
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.company}>{company_name}</p>
        <p>{[location.city, location.state].filter(Boolean).join(', ')}</p>
        {external_link !== '' && (
          <button type="button" className={styles.link} onClick={() => openWebPage(external_link)}>
            {external_link}
          </button>
        )}
      </Section>
      <Section title={label('app_str_job_details', 'Job Details')}>
        <h3>{label('app_str_min_exp_needed', 'Minimum Experience Needed')}</h3>
        <p>{experienceText(job.experience)}</p>
        <h3>{label('app_str_work_type', 'Work type')}</h3>
        <p>{choiceText(workplace_type)}</p>
        <p>{choiceText(employment_type)}</p>
      </Section>
      <Part name={label('app_str_edu_que_req', 'Education Qualification')}>
        {bulletsOf(job.qualification.map(choiceText))}
      </Part>
      <Part name={label('app_str_req_skill', 'Required Skills:')}>{bulletsOf(job.jobskill)}</Part>
      <Part name={label('app_str_job_des', 'Job Description:')}>{job.description}</Part>
    </div>
  );
}

/**
 * An empty description or the false of an empty list ends the expression before the section, and
 * React draws nothing for either.
 */
const Part = ({ name, children }: { name: string; children: ReactNode }) =>
  children && <Section title={name}>{children}</Section>;

/**
 * Compares with 0 because a bare length of 0 would be drawn as the digit. The texts serve as keys,
 * so they should differ within a list.
 */
const bulletsOf = (texts: string[]) =>
  texts.length > 0 && (
    <ul>
      {texts.map((text) => (
        <li key={text}>{text}</li>
      ))}
    </ul>
  );
