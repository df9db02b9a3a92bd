import { Bar, Circle, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './CommentUI.module.css';

/** Placeholder for a list of comments. */
export const LoadComments = () => (
  <CustomShimmer>
    {repeat(6, (row) => (
      <div key={row} className={styles.comment}>
        <div className={styles.writer}>
          <Circle size={36} />
          <Bar width={120} height={16} />
        </div>
        <div className={styles.words}>
          <Bar height={22} />
        </div>
        <div className={styles.foot} style={{ height: 45 }}>
          <Bar width={80} height={14} />
        </div>
      </div>
    ))}
  </CustomShimmer>
);
