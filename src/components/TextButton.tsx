import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './TextButton.module.css';

/** What can be done besides: plain words in the club's colour. */
export const TextButton = ({ className = '', ...props }: ActionButtonProps) => (
  <ActionButton {...props} className={`${styles.button} ${className}`} />
);
