import type { ReactNode } from 'react';
import { IconButton } from './IconButton';
import styles from './RoundButton.module.css';

interface RoundButtonProps {
  /** An icon of any size: it is drawn 14 pixels wide. */
  icon: ReactNode;
  /** What the button does, for screen readers. */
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
