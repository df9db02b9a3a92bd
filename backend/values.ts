/** What a request tells, as a text. */
export const text = (value: unknown): string => String(value ?? '');

export const same = (a: unknown, b: unknown): boolean =>
  String(a).trim().toLowerCase() === String(b).trim().toLowerCase();

/** Names with commas between them. */
export const namesIn = (value: unknown): string[] =>
  text(value)
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean);
