import { ActionButton } from './ActionButton';
import styles from './SocialButton.module.css';

interface SocialButtonProps {
  text: string;
  /** May return the promise of what it starts; the button is off until that has settled. */
  onClick?: () => unknown;
  topMargin?: number;
  disabled?: boolean;
  type?: 'button' | 'submit';
  /** The id of the form that it submits, where it doesn't stand in it. */
  form?: string;
  /** Red, for what can't be brought back. */
  deletes?: boolean;
}

/** The main action of a form. */
export function SocialButton({ text, onClick, topMargin, type = 'button', deletes, ...props }: SocialButtonProps) {
  return (
    <ActionButton
      {...props}
      type={type}
      data-deletes={deletes}
      className={styles.button}
      style={{ marginTop: topMargin }}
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
