import type { ComponentProps, MouseEvent } from 'react';
import { useRunning } from './useRunning';

interface ActionButtonProps extends Omit<ComponentProps<'button'>, 'onClick'> {
  /** May return the promise of what it starts. */
  onClick?: (event: MouseEvent) => unknown;
}

/** A button that is off while what it started still runs. It keeps the focus, which a disabled one would lose. */
export function ActionButton({ onClick, ...props }: ActionButtonProps) {
  const [running, run] = useRunning(onClick);
  return <button type="button" {...props} aria-disabled={running || undefined} onClick={onClick && run} />;
}
