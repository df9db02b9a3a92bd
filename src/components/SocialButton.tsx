import { ActionButton } from './ActionButton';
import styles from './SocialButton.module.css';

interface SocialButtonProps {
  text: string;
  /** If this returns a promise, the button is off until that ends. */
  onClick?: () => unknown;
  topMargin?: number;
  disabled?: boolean;
  type?: 'button' | 'submit';
  /** The id of the form to submit, if the button stands outside it. */
  form?: string;
  /** Makes the button red, for an action that can't be undone. */
  deletes?: boolean;
}

/** The main button of a page or a form. */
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

/** A smaller main button, for where room is scarce. */
export function SocialSquareButton({ text, onClick }: Pick<SocialButtonProps, 'text' | 'onClick'>) {
  return (
    <ActionButton className={styles.square} onClick={onClick && (() => onClick())}>
      {text}
    </ActionButton>
  );
}
