import type { LucideIcon } from 'lucide-react';
import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './PillButton.module.css';

interface PillButtonProps extends ActionButtonProps {
  /** Stands before the text. */
  Icon?: LucideIcon;
  /** In the club's colour, for what the member has most likely come for. */
  isFilled?: boolean;
}

/** The outlined button of a second-rate action: "Retry", "Show all". */
export const PillButton = ({ Icon, isFilled, className = '', children, ...props }: PillButtonProps) => (
  <ActionButton {...props} data-filled={isFilled} className={`${styles.pill} ${className}`}>
    {Icon && <Icon size={18} aria-hidden="true" />}
    {children}
  </ActionButton>
);
