import { ActionButton } from './ActionButton';
import styles from './AppBarActionButton.module.css';

interface AppBarActionButtonProps {
  text: string;
  onClick?: () => unknown;
}

/** The text button at the right of a bar, as for saving. */
export function AppBarActionButton({ text, onClick }: AppBarActionButtonProps) {
  return (
    <ActionButton className={styles.button} onClick={onClick && (() => onClick())}>
      {text}
    </ActionButton>
  );
}
