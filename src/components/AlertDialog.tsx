import { type ReactNode, useId } from 'react';
import { isIOS } from '../platform/device';
import styles from './AlertDialog.module.css';

export interface DialogAction {
  text: string;
  run: () => void;
  /** Drawn in red on an iPhone, in black elsewhere. */
  destructive?: boolean;
}

interface AlertDialogProps {
  title?: string;
  children?: ReactNode;
  actions: DialogAction[];
  /** The iPhone's look on every device. */
  alwaysIOS?: boolean;
}

/** The one alert behind the app's dialogs, in the look of the device. Its actions do what they say and no more. */
export function AlertDialog({ title, children, actions, alwaysIOS }: AlertDialogProps) {
  const id = useId();
  return (
    <div className={isIOS || alwaysIOS ? styles.ios : styles.material} role="alertdialog" aria-labelledby={id}>
      <div className={styles.text} id={id}>
        {title && <h2 className={styles.title}>{title}</h2>}
        {children && <div className={styles.message}>{children}</div>}
      </div>
      <div className={styles.actions}>
        {actions.map(({ text, run, destructive }, index) => (
          <button
            type="button"
            key={text}
            data-autofocus={index === 0 || undefined}
            className={destructive ? styles.destructive : styles.action}
            onClick={run}
          >
            {text}
          </button>
        ))}
      </div>
    </div>
  );
}
