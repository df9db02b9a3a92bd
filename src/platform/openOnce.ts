/** The most milliseconds between the taps of a double tap, or between two quick presses of a key. */
export const DOUBLE_TAP = 500;
const justOpened = new Map<unknown, Promise<unknown>>();

/** Opens something outside of the app. The second tap of a double tap gets the result of the first. */
export function openOnce<T>(what: unknown, open: () => Promise<T>): Promise<T> {
  const before = justOpened.get(what) as Promise<T> | undefined;
  if (before) return before;
  const opened = open();
  justOpened.set(what, opened);
  setTimeout(() => justOpened.delete(what), DOUBLE_TAP);
  return opened;
}
