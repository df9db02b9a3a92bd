/** Settles with the work, or after so many milliseconds with what `late` gives: nothing, or a failure that it throws. */
export const withTimeout = <T, Late = undefined>(
  time: number,
  work: Promise<T>,
  late?: () => Late,
): Promise<T | Late> => Promise.race([work, new Promise<Late>((resolve) => setTimeout(resolve, time)).then(late)]);
