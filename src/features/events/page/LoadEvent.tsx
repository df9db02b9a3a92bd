import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './EventPage.module.css';

/** Placeholder for an event's page below the cover: the buttons, name and time, and the texts. */
export const LoadEvent = () => (
  <CustomShimmer>
    <div className={styles.loading} />
    <div className={styles.top}>
      <div className={styles.chips}>
        {[180, 100, 150].map((width) => (
          <Bar key={width} width={width} height={44} radius={24} />
        ))}
      </div>
      <Bar height={44} radius={24} />
      <Bar height={166} radius={14} />
      <Bar width={220} height={40} />
      {repeat(3, (line) => (
        <Bar key={line} height={16} />
      ))}
    </div>
  </CustomShimmer>
);
