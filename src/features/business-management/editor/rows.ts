import { type Loose, textOf } from '@/core/record';

interface Row {
  id: Loose;
}

/** Returns the rows with this one in place of the one with the same id, or else at their end. */
export function withRow<R extends Row>(rows: readonly R[], row: R): R[] {
  const place = rows.findIndex(({ id }) => textOf(id) === textOf(row.id));
  return place < 0 ? [...rows, row] : rows.with(place, row);
}

export const withoutRow = <R extends Row>(rows: readonly R[], gone: Loose): R[] =>
  rows.filter(({ id }) => textOf(id) !== textOf(gone));
