import styles from './SocialButton.module.css';

interface SocialButtonProps {
  text: string;
  onClick?: () => void;
  topMargin?: number;
  disabled?: boolean;
  type?: 'button' | 'submit';
}

/** The main action of a form. Its owner keeps it off while its request runs. */
export function SocialButton({ text, onClick, topMargin = 20, disabled, type = 'button' }: SocialButtonProps) {
  return (
    <button
      type={type}
      className={styles.button}
      style={{ marginTop: topMargin }}
      disabled={disabled}
      onClick={onClick}
    >
      {text}
    </button>
  );
}
