import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './PillButton.module.css';

/** The outlined button of a second-rate action: "Retry", "Show all". */
export function PillButton({ className = '', ...props }: ActionButtonProps) {
  return <ActionButton {...props} className={`${styles.pill} ${className}`} />;
}
