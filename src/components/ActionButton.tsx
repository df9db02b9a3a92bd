import { type ComponentProps, type MouseEvent, useRef, useState } from 'react';
import styles from './ActionButton.module.css';

export interface ActionButtonProps extends Omit<ComponentProps<'button'>, 'onClick'> {
  /** If this returns a promise, the button is off until that ends. */
  onClick?: (event: MouseEvent) => unknown;
}

/** A button that is off while its action runs. It keeps the focus, which a disabled button would lose. */
export function ActionButton({ onClick, className = '', ...props }: ActionButtonProps) {
  const [running, setRunning] = useState(false);
  // A second tap can come before the button has been drawn as off.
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
