import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { Section } from '@/components/Section';
import styles from './JobTexts.module.css';

/** Placeholder for the texts of a job, below its picture. */
export const LoadJob = () => (
  <CustomShimmer>
    <Section>
      <div className={styles.awaited}>
        <Bar width={200} height={24} />
        <Bar width={170} height={18} />
        <Bar width={140} height={14} />
      </div>
    </Section>
    {repeat(3, (part) => (
      <Section key={part}>
        <div className={styles.awaited}>
          <Bar width={120} height={18} />
          <Bar width={230} height={14} />
          <Bar width={180} height={14} />
          <Bar width={90} height={14} />
        </div>
      </Section>
    ))}
  </CustomShimmer>
);
