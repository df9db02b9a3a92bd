import type { ReactNode } from 'react';
import { ListEnd } from './ListEnd';
import { LoadFailed } from './Notice';
import type { PagedList } from './usePagedList';

interface ListBodyProps {
  list: Omit<PagedList<unknown>, 'idOf' | 'change' | 'reload'>;
  /** Shown while the first rows are on their way, in their shape. */
  placeholder: ReactNode;
  /** Shown when there is nothing. */
  empty: ReactNode;
  /** The rows. */
  children: ReactNode;
}

/** A paged list on a page that may hold more than that: its rows and their end, or why there are none. */
export function ListBody({ list, placeholder, empty, children }: ListBodyProps) {
  const { items, isFirstLoad, isLoading, failure, refresh } = list;
  if (items.length > 0) {
    return (
      <>
        {children}
        <ListEnd list={list} />
      </>
    );
  }
  if (failure !== null) return <LoadFailed failure={failure} onRetry={refresh} />;
  return isFirstLoad || isLoading ? placeholder : empty;
}
