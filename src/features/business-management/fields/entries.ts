import type { Loose } from '@/core/record';

/** A text of a list as the back end has it; a new one has the id 0. */
export interface Entry {
  id: Loose;
  text: string;
}

/**
 * Returns the texts as rows to send. A text that is stored already keeps its id. A new one in the place of a removed
 * one gets the id of that, as if it had been corrected. `gone` has the stored texts that are left over.
 */
export function rowsOf(texts: readonly string[], stored: readonly Entry[]): Record<'rows' | 'gone', Entry[]> {
  const left = new Set(stored);
  const take = (entry: Entry | undefined) => (entry && left.delete(entry) ? entry : undefined);
  const same = texts.map((text) => take([...left].find((entry) => entry.text === text)));
  const rows = texts.map((text, index) => ({ id: (same[index] ?? take(stored[index]))?.id ?? 0, text }));
  return { rows, gone: [...left] };
}
