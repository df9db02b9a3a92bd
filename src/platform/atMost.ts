/** Settles with the work, or without it after so many milliseconds. */
export const atMost = <T>(time: number, work: Promise<T>): Promise<T | undefined> =>
  Promise.race([work, new Promise<undefined>((resolve) => setTimeout(resolve, time))]);
