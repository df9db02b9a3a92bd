import { CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './MessagePageLoadingShimmer.module.css';

/** How wide they are, in per cent; those below zero stand on the left. */
const BUBBLES = [-30, -50, 60, 30, 50, -20, -50, -30, -60, -20];

/** Stands in for the messages of a thread. */
export const MessagePageLoadingShimmer = () => (
  <CustomShimmer padding={10}>
    {repeat(BUBBLES.length, (row) => (
      <i
        key={row}
        className={styles.bubble}
        style={{ width: `${Math.abs(BUBBLES[row]!)}%`, alignSelf: BUBBLES[row]! < 0 ? 'start' : 'end' }}
      />
    ))}
  </CustomShimmer>
);
