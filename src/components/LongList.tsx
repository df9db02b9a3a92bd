import type { ReactNode } from 'react';
import { ListRows } from './PaginationListing';
import { Parts } from './Parts';
import { ownId } from './usePagedList';

interface LongListProps<T> {
  items: readonly T[];
  /** Draws a row. Pass the same function each time, so that rows at hand aren't drawn again. */
  children: (item: T) => ReactNode;
}

/** A list whose rows have all come at once, however many. They are drawn part by part as the member scrolls. */
export const LongList = <T,>({ items, children }: LongListProps<T>) => (
  <Parts items={items}>{(shown) => <ListRows list={{ items: shown, idOf: ownId }}>{children}</ListRows>}</Parts>
);
