import type { ReactNode } from 'react';
import { PartEnd } from './ListEnd';
import { usePart } from './usePagedList';

interface PartsProps<T> {
  items: readonly T[];
  /** How many items are added at a time. */
  size?: number;
  /** Draws the items so far, from the first on. */
  children: (items: readonly T[]) => ReactNode;
}

const WHOLE = { more: false, failure: null, next() {} };

/** Draws a long list part by part as the member scrolls. `LongList` does this for plain rows. */
export function Parts<T>({ items, size, children }: PartsProps<T>) {
  const part = usePart({ ...WHOLE, items }, size);
  return (
    <>
      {children(part.items)}
      {part.more && <PartEnd next={part.next} />}
    </>
  );
}
