import type { ReactNode } from 'react';
import { ListEnd, NoRows } from './ListEnd';
import { LoadFailed, NoDataFound } from './Notice';
import { LoadBusinessListing } from './placeholders/placeholders';
import type { PagedList } from './usePagedList';

/** Left out by most lists, which show the same. */
export interface InsteadOfRows {
  /** While the first rows are on their way, in their shape. */
  placeholder?: ReactNode;
  /** Where there are none. */
  empty?: ReactNode;
}

interface ListBodyProps extends InsteadOfRows {
  list: Omit<PagedList<unknown>, 'idOf' | 'change' | 'reload'>;
  /** The rows. */
  children: ReactNode;
}

/** A paged list on a page that may hold more than that: its rows and their end, or why there are none. */
export function ListBody(props: ListBodyProps) {
  const { list, children, placeholder = <LoadBusinessListing />, empty = <NoDataFound /> } = props;
  const { items, failure, refresh } = list;
  if (items.length > 0) {
    return (
      <>
        {children}
        <ListEnd list={list} />
      </>
    );
  }
  if (failure !== null) return <LoadFailed failure={failure} onRetry={refresh} />;
  return <NoRows list={list} placeholder={placeholder} empty={empty} />;
}
