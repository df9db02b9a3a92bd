/**
 * The record as it is by `now`, with all that somebody has changed from `before` to `after`: what has been saved on
 * another device meanwhile stays. Fields that only make sense together, as a place and its id, change together.
 */
export function withChanges<T extends object>(
  now: T,
  before: T,
  after: T,
  together: readonly (readonly (keyof T)[])[] = [],
): T {
  const changed = (Object.keys(after) as (keyof T)[]).filter((key) => after[key] !== before[key]);
  const taken = changed.flatMap((key) => together.find((keys) => keys.includes(key)) ?? [key]);
  return { ...now, ...Object.fromEntries(taken.map((key) => [key, after[key]])) };
}
