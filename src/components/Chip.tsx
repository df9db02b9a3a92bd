import type { ReactNode } from 'react';
import styles from './Chip.module.css';

interface ChipProps {
  isChosen: boolean;
  onClick: () => void;
  children: ReactNode;
}

/** One of several short words to choose from. */
export const Chip = ({ isChosen, ...props }: ChipProps) => (
  <button type="button" className={styles.chip} aria-pressed={isChosen} {...props} />
);

/** Chips beside one another, in as many lines as they need. */
export const Chips = ({ children }: { children: ReactNode }) => <div className={styles.chips}>{children}</div>;
