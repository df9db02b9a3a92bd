import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './TextButton.module.css';

/** A button of words alone, for the least important actions. */
export const TextButton = ({ className = '', ...props }: ActionButtonProps) => (
  <ActionButton {...props} className={`${styles.button} ${className}`} />
);
