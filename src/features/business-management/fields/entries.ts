import type { Loose } from '@/core/record';

/** A text of a list as the back end has it; a new one has the id 0. */
export interface Entry {
  id: Loose;
  text: string;
}

/**
 * Texts as rows to send, each with the id of the stored one that says the same. A new text in the place of one that
 * goes is that one, mended. `gone` are those that no text stands for any more.
 */
export function rowsOf(texts: readonly string[], stored: readonly Entry[]): Record<'rows' | 'gone', Entry[]> {
  const left = new Set(stored);
  const take = (entry: Entry | undefined) => (entry && left.delete(entry) ? entry : undefined);
  const same = texts.map((text) => take([...left].find((entry) => entry.text === text)));
  const rows = texts.map((text, index) => ({ id: (same[index] ?? take(stored[index]))?.id ?? 0, text }));
  return { rows, gone: [...left] };
}
