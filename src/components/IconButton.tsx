import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './IconButton.module.css';

interface IconButtonProps extends ActionButtonProps {
  /** What the button does, for screen readers. */
  name: string;
}

/** An icon to tap, with room for a finger around it. */
export function IconButton({ name, className = '', ...props }: IconButtonProps) {
  return <ActionButton {...props} className={`${styles.icon} ${className}`} aria-label={name} />;
}
