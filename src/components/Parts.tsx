import { type ReactNode, startTransition, useCallback, useState } from 'react';
import { PartEnd } from './ListEnd';
import { MOST_ROWS_AT_ONCE } from './usePagedList';

interface PartsProps<T> {
  items: readonly T[];
  /** How many are added at a time. */
  size?: number;
  /** Draws the items so far, from the first on. */
  children: (items: readonly T[]) => ReactNode;
}

/** A list that comes in one piece, drawn part by part as one scrolls on. `LongList` does it for plain rows. */
export function Parts<T>({ items, size = MOST_ROWS_AT_ONCE, children }: PartsProps<T>) {
  const [most, setMost] = useState(size);
  const next = useCallback(() => startTransition(() => setMost(most + size)), [most, size]);
  const hasMore = items.length > most;
  return (
    <>
      {children(hasMore ? items.slice(0, most) : items)}
      {hasMore && <PartEnd next={next} />}
    </>
  );
}
