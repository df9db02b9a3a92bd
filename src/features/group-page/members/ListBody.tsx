import type { ReactNode } from 'react';
import { ListEnd } from '@/components/ListEnd';
import { LoadFailed, NoDataFound } from '@/components/Notice';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import type { PagedList } from '@/components/usePagedList';

interface ListBodyProps<T> {
  list: PagedList<T>;
  /** The rows. */
  children: ReactNode;
}

/** A paged list on a page that holds more than that: its rows, or why there are none. */
export function ListBody<T>({ list, children }: ListBodyProps<T>) {
  const { items, isFirstLoad, isLoading, failure, refresh } = list;
  if (isFirstLoad || (items.length === 0 && isLoading)) return <LoadBusinessListing />;
  if (items.length === 0)
    return failure === null ? <NoDataFound /> : <LoadFailed failure={failure} onRetry={refresh} />;
  return (
    <>
      {children}
      <ListEnd list={list} />
    </>
  );
}
