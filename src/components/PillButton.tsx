import type { LucideIcon } from 'lucide-react';
import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './PillButton.module.css';

interface PillButtonProps extends ActionButtonProps {
  /** Stands before the text. */
  Icon?: LucideIcon;
  /** Fills the button with the club's colour, for what the member has most likely come for. */
  isFilled?: boolean;
}

/** An outlined button for the next steps, such as "Retry" or "Show all". */
export const PillButton = ({ Icon, isFilled, className = '', children, ...props }: PillButtonProps) => (
  <ActionButton {...props} data-filled={isFilled} className={`${styles.pill} ${className}`}>
    {Icon && <Icon size={18} aria-hidden="true" />}
    {children}
  </ActionButton>
);
