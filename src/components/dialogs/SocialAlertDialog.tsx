import { useId } from 'react';
import { ActionButton } from '../ActionButton';
import { Panel } from '../Panel';
import type { DialogAction } from './AlertDialog';
import styles from './SocialAlertDialog.module.css';

interface SocialAlertDialogProps {
  title: string;
  message: string;
  /** The two answers. The dialog stays open until the caller closes it. */
  first: DialogAction;
  second: DialogAction;
}

/** A question on frosted glass, the same on every device. */
export function SocialAlertDialog({ title, message, first, second }: SocialAlertDialogProps) {
  const id = useId();
  return (
    <Panel className={styles.panel} role="alertdialog" aria-labelledby={id}>
      <div className={styles.text} id={id}>
        <h2>{title}</h2>
        <p>{message}</p>
      </div>
      <div className={styles.actions}>
        <ActionButton onClick={() => first.run()}>{first.text}</ActionButton>
        <ActionButton onClick={() => second.run()}>{second.text}</ActionButton>
      </div>
    </Panel>
  );
}
