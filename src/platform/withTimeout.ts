/** Waits for `work`, but no longer than `time` milliseconds. After that, returns what `late` returns, or undefined. */
export const withTimeout = <T, Late = undefined>(
  time: number,
  work: Promise<T>,
  late?: () => Late,
): Promise<T | Late> => Promise.race([work, new Promise<Late>((resolve) => setTimeout(resolve, time)).then(late)]);
