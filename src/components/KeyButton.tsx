import type { ReactNode } from 'react';
import styles from './KeyButton.module.css';

interface KeyButtonProps {
  onClick: () => unknown;
  children: ReactNode;
}

/** A button for keyboards and screen readers, at the top of its container. It shows only while it has the focus. */
export const KeyButton = ({ onClick, children }: KeyButtonProps) => (
  <button type="button" className={styles.button} onClick={() => onClick()}>
    {children}
  </button>
);
