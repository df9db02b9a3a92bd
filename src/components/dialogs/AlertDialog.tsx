import { type ReactNode, useId } from 'react';
import { isIOS } from '@/platform/device';
import { ActionButton } from '../ActionButton';
import { Panel } from '../Panel';
import styles from './AlertDialog.module.css';

export interface DialogAction {
  text: string;
  /** Doesn't close the dialog by itself. If it returns a promise, the button is off until that ends. */
  run: () => unknown;
  /** Drawn in red on an iPhone, in black elsewhere. */
  destructive?: boolean;
  /** For deleting something for good: red everywhere. */
  deletes?: boolean;
}

interface AlertDialogProps {
  title?: string;
  /** The message. */
  children?: ReactNode;
  actions?: DialogAction[];
  /** Buttons of another look than `actions`, which scroll if the screen is low. */
  choices?: ReactNode;
  /** Shows the same look on every device. */
  look?: 'ios' | 'material';
}

/**
 * A message with buttons, in the look of the device. If there are several buttons, the message has the focus, so that
 * Enter doesn't delete anything by accident.
 */
export function AlertDialog(props: AlertDialogProps) {
  const { title, children, actions = [], choices, look = isIOS ? 'ios' : 'material' } = props;
  const id = useId();
  return (
    <Panel className={styles[look]} role="alertdialog" aria-labelledby={id}>
      <div className={styles.content}>
        <div id={id}>
          {title && <h2>{title}</h2>}
          {children && <div className={styles.message}>{children}</div>}
        </div>
        {choices && <div className={styles.choices}>{choices}</div>}
      </div>
      {actions.length > 0 && (
        <div className={styles.actions}>
          {actions.map(({ text, run, destructive, deletes }) => (
            <ActionButton
              key={text}
              data-autofocus={actions.length === 1 || undefined}
              className={destructive ? styles.destructive : styles.action}
              data-deletes={deletes}
              onClick={() => run()}
            >
              {text}
            </ActionButton>
          ))}
        </div>
      )}
    </Panel>
  );
}
