import type { ReactNode } from 'react';
import { Picture } from '@/components/Picture';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { RowButton } from '@/components/RowButton';
import { ageText } from '@/core/ages';
import { label } from '@/core/LanguageLabels';
import styles from './JobCard.module.css';

interface JobCardProps {
  job: Record<'title' | 'image_fullurl' | 'created_at_diff', string>;
  /** Who posted the job. Empty if they have left the club. */
  poster: string;
  onOpen: () => void;
  /** Lines between the title and the age. */
  children?: ReactNode;
  /** Buttons below the texts. */
  actions?: ReactNode;
}

/** A job in a list. A tap anywhere opens it, but for its other buttons. */
export function JobCard({ job, poster, onOpen, children, actions }: JobCardProps) {
  return (
    <article className={styles.card}>
      <RowButton className={styles.job} onClick={onOpen}>
        <Picture className={styles.picture} src={job.image_fullurl} />
        <span className={styles.texts}>
          <strong className={styles.title}>{job.title}</strong>
          {children}
          {poster !== '' && (
            <span className={styles.small}>
              {ageText(job.created_at_diff)} {label('app_str_ago_by', 'ago by')} {poster}
            </span>
          )}
        </span>
      </RowButton>
      {actions && <div className={styles.actions}>{actions}</div>}
    </article>
  );
}

/** Placeholder for a list of jobs. With `isShort`, the jobs have no lines between title and age. */
export const LoadJobs = ({ isShort = false }) => (
  <CustomShimmer>
    {repeat(8, (row) => (
      <div key={row} className={`${styles.card} ${styles.loading}`}>
        <div className={styles.job}>
          <Bar width={45} height={45} radius={8} />
          <div className={styles.texts}>
            <Bar height={16} width={200} />
            {!isShort && (
              <>
                <Bar height={14} width={150} />
                <Bar height={12} width={180} />
              </>
            )}
            <Bar height={12} width={170} />
          </div>
        </div>
      </div>
    ))}
  </CustomShimmer>
);
