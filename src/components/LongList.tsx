import type { ReactNode } from 'react';
import { ListEnd } from './ListEnd';
import { ListRows } from './PaginationListing';
import { ownId } from './usePagedList';
import { useParts } from './useParts';

interface LongListProps<T> {
  items: readonly T[];
  /** Tells a row from the others; where it gives nothing, its place does. */
  idOf?: (item: T) => string;
  /** Draws a row. Pass the same function each time, so that rows at hand aren't drawn again. */
  children: (item: T) => ReactNode;
}

/** The rows of a list that comes in one piece, drawn part by part as one scrolls on. */
export function LongList<T>({ items, idOf = ownId, children }: LongListProps<T>) {
  const { items: shown, end } = useParts(items);
  return (
    <>
      <ListRows list={{ items: shown, idOf }}>{children}</ListRows>
      {end && <ListEnd list={end} />}
    </>
  );
}
