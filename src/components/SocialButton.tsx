import { ActionButton } from './ActionButton';
import styles from './SocialButton.module.css';

interface SocialButtonProps {
  text: string;
  /** May return the promise of what it starts; the button is off until that has settled. */
  onClick?: () => unknown;
  topMargin?: number;
  disabled?: boolean;
  type?: 'button' | 'submit';
}

/** The main action of a form. */
export function SocialButton({ text, onClick, topMargin = 20, disabled, type = 'button' }: SocialButtonProps) {
  return (
    <ActionButton
      type={type}
      className={styles.button}
      style={{ marginTop: topMargin }}
      disabled={disabled}
      onClick={onClick && (() => onClick())}
    >
      {text}
    </ActionButton>
  );
}

/** The same action where room is scarce. */
export function SocialSquareButton({ text, onClick }: Pick<SocialButtonProps, 'text' | 'onClick'>) {
  return (
    <ActionButton className={styles.square} onClick={onClick && (() => onClick())}>
      {text}
    </ActionButton>
  );
}
