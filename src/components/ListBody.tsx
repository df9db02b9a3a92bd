import type { ReactNode } from 'react';
import { ListEnd, NoRows } from './ListEnd';
import { LoadFailed, NoDataFound } from './Notice';
import { LoadBusinessListing } from './placeholders/placeholders';
import type { PagedList } from './usePagedList';

/** What shows while a list has no rows. Most lists leave both out and get the usual ones. */
export interface InsteadOfRows {
  /** Shown while the first rows load, in their shape. */
  placeholder?: ReactNode;
  /** Shown if there are no rows. */
  empty?: ReactNode;
}

interface ListBodyProps extends InsteadOfRows {
  list: Omit<PagedList<unknown>, 'idOf' | 'change' | 'reload'>;
  children: ReactNode;
}

/** The rows of a paged list and its end, or why there are none. For pages that hold more than the list. */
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
