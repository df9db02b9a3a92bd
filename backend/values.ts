/** Returns a value of a request as a text. A missing one is empty. */
export const text = (value: unknown): string => String(value ?? '');

export const same = (a: unknown, b: unknown): boolean =>
  String(a).trim().toLowerCase() === String(b).trim().toLowerCase();

/** Splits names with commas between them. */
export const namesIn = (value: unknown): string[] =>
  text(value)
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean);
