/** Years of experience, halves too. */
export const isYears = (typed: string): boolean => /^\d*\.?\d+$/.test(typed);
