import type { Loose } from '@/core/record';

/** One text of a list; a new one has the id 0. */
export interface Entry {
  id: Loose;
  text: string;
}

/** A list with the input that adds to it, or changes the entry whose text it has taken up. */
export interface Entries {
  rows: readonly Entry[];
  typed: string;
  edited: Entry | null;
}

export const entriesOf = (rows: readonly Entry[]): Entries => ({ rows, typed: '', edited: null });

/** The rows with what stands in the input, as they are to be saved. */
export function allEntries({ rows, typed, edited }: Entries): readonly Entry[] {
  if (typed === '') return rows;
  return edited
    ? rows.map((row) => (row === edited ? { ...row, text: typed } : row))
    : [...rows, { id: 0, text: typed }];
}

/** Takes up the text of an entry, after what stood in the input. */
export function editing(entry: Entry, entries: Entries): Entries {
  if (entry === entries.edited) return entries;
  return { rows: allEntries(entries), typed: entry.text, edited: entry };
}

/** An entry that goes takes the editing of its text along. */
export function without(removed: Entry, entries: Entries): Entries {
  const rows = entries.rows.filter((row) => row !== removed);
  return removed === entries.edited ? entriesOf(rows) : { ...entries, rows };
}
