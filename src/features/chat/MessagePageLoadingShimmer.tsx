import { CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import styles from './MessagePageLoadingShimmer.module.css';

/** The widths of the bubbles, in per cent. Those below zero stand on the left. */
const BUBBLES = [-30, -50, 60, 30, 50, -20, -50, -30, -60, -20];

/** Placeholder for the messages of a thread. */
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
