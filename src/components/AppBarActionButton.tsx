import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './AppBarActionButton.module.css';

interface AppBarActionButtonProps extends Pick<ActionButtonProps, 'type' | 'form'> {
  text: string;
  onClick?: () => unknown;
}

/** The text button at the right of a bar, as for saving. */
export function AppBarActionButton({ text, onClick, ...props }: AppBarActionButtonProps) {
  return (
    <ActionButton {...props} className={styles.button} onClick={onClick && (() => onClick())}>
      {text}
    </ActionButton>
  );
}
