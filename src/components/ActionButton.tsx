import { type ComponentProps, type MouseEvent, useRef, useState } from 'react';
import styles from './ActionButton.module.css';

export interface ActionButtonProps extends Omit<ComponentProps<'button'>, 'onClick'> {
  /** May return the promise of what it starts. */
  onClick?: (event: MouseEvent) => unknown;
}

/** A button that is off while what it started still runs. It keeps the focus, which a disabled one would lose. */
export function ActionButton({ onClick, className = '', ...props }: ActionButtonProps) {
  const [running, setRunning] = useState(false);
  // Another tap can come before the button has been drawn anew.
  const isBusy = useRef(false);

  async function run(event: MouseEvent): Promise<void> {
    if (isBusy.current) return;
    const result = onClick?.(event);
    if (!(result instanceof Promise)) return;
    isBusy.current = true;
    setRunning(true);
    try {
      await result;
    } finally {
      isBusy.current = false;
      setRunning(false);
    }
  }

  return (
    <button
      type="button"
      {...props}
      className={`${styles.button} ${className}`}
      aria-disabled={running || undefined}
      onClick={onClick && run}
    />
  );
}
