import type { ReactNode } from 'react';
import styles from './KeyButton.module.css';

interface KeyButtonProps {
  onClick: () => unknown;
  children: ReactNode;
}

/**
 * A button for keyboards and screen readers. It shows only while it has the focus, at the upper edge of what it stands
 * in.
 */
export const KeyButton = ({ onClick, children }: KeyButtonProps) => (
  <button type="button" className={styles.button} onClick={() => onClick()}>
    {children}
  </button>
);
