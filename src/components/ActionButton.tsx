import { type ComponentProps, type KeyboardEvent, type MouseEvent, useRef, useState } from 'react';
import { DOUBLE_TAP } from '@/platform/openOnce';
import styles from './ActionButton.module.css';

export interface ActionButtonProps extends Omit<ComponentProps<'button'>, 'onClick'> {
  /** May return the promise of what it starts. */
  onClick?: (event: MouseEvent) => unknown;
}

/** A button that is off while what it started still runs. It keeps the focus, which a disabled one would lose. */
export function ActionButton({ onClick, onKeyDown, className = '', ...props }: ActionButtonProps) {
  const [running, setRunning] = useState(false);
  // Another tap can come before the button has been drawn anew.
  const isBusy = useRef(false);
  const [since] = useState(() => performance.now());

  async function run(event: MouseEvent): Promise<void> {
    // Whoever presses a key twice doesn't mean to answer the question that the first press has opened.
    const isSecondPress = event.detail === 0 && performance.now() - since < DOUBLE_TAP;
    if (isBusy.current || isSecondPress) return;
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
      onKeyDown={(event) => {
        pressOnce(event);
        onKeyDown?.(event);
      }}
    />
  );
}

/** A key that is held down would also press the button of the question that it has opened. */
function pressOnce(event: KeyboardEvent): void {
  if (event.repeat && event.key === 'Enter') event.preventDefault();
}
