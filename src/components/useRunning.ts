import { useRef, useState } from 'react';

/** An action, and whether what it started still runs; calling it again meanwhile does nothing. */
export function useRunning<A extends unknown[]>(
  action: ((...args: A) => unknown) | undefined,
): [running: boolean, run: (...args: A) => void] {
  const [running, setRunning] = useState(false);
  const busy = useRef(false);

  function run(...args: A): void {
    if (busy.current) return;
    const result = action?.(...args);
    if (!(result instanceof Promise)) return;
    const set = (value: boolean) => {
      busy.current = value;
      setRunning(value);
    };
    set(true);
    void result.finally(() => set(false));
  }

  return [running, run];
}
