import type { ReactNode } from 'react';
import { IconButton } from './IconButton';
import styles from './RoundButton.module.css';

interface RoundButtonProps {
  /** Drawn at a size of 14. */
  icon: ReactNode;
  /** What it does, for screen readers. */
  name: string;
  onClick?: () => unknown;
  iconColor?: string;
}

/** A small round button that lies on pictures. */
export function RoundButton({ icon, name, onClick, iconColor }: RoundButtonProps) {
  return (
    <IconButton
      name={name}
      className={styles.button}
      style={{ color: iconColor }}
      onClick={onClick && (() => onClick())}
    >
      {icon}
    </IconButton>
  );
}
