import { ActionButton, type ActionButtonProps } from './ActionButton';
import styles from './AppBarActionButton.module.css';

interface AppBarActionButtonProps extends Pick<ActionButtonProps, 'type' | 'form'> {
  text: string;
  onClick?: () => unknown;
}

/** A text button at the right of the bar, such as "Save". */
export function AppBarActionButton({ text, onClick, ...props }: AppBarActionButtonProps) {
  return (
    <ActionButton {...props} className={styles.button} onClick={onClick && (() => onClick())}>
      {text}
    </ActionButton>
  );
}
