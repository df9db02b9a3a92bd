import type { LucideIcon } from 'lucide-react';
import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './PillButton.module.css';

interface PillButtonProps extends ActionButtonProps {
  /** Stands before the text. */
  Icon?: LucideIcon;
}

/** The outlined button of a second-rate action: "Retry", "Show all". */
export const PillButton = ({ Icon, className = '', children, ...props }: PillButtonProps) => (
  <ActionButton {...props} className={`${styles.pill} ${className}`}>
    {Icon && <Icon size={18} aria-hidden="true" />}
    {children}
  </ActionButton>
);
