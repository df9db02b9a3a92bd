import { type CSSProperties, memo, type ReactNode } from 'react';
import { labelSet } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { inGroups } from './inGroups';
import { type InsteadOfRows, ListBody } from './ListBody';
import styles from './PaginationListing.module.css';
import { PullToRefresh } from './PullToRefresh';
import { type PagedList, usePart } from './usePagedList';

/** Part of another list's rows will do, too: `{ ...list, items, idOf }`. */
type Listed<T> = Omit<PagedList<T>, 'change' | 'reload'>;

interface PaginationListingProps<T> extends InsteadOfRows {
  list: Listed<T>;
  /** Stands above the rows, and where there are none; a pull begins above it. */
  header?: ReactNode;
  /** A row or two fill the screen, as posts do. */
  hasTallRows?: boolean;
  /** Draws a row. Pass the same function each time, so that rows at hand aren't drawn again. */
  children: (item: T) => ReactNode;
}

/** The rows of a paged list: a pull refreshes them, and the next page is asked for as the end comes near. */
export function PaginationListing<T>(props: PaginationListingProps<T>) {
  const { list: whole, header, hasTallRows = false, children, ...instead } = props;
  // What a room makes of a list, such as the rows of a tab, can be long where the list itself shows little so far.
  const list = usePart(whole);
  return (
    <>
      {!list.isFirstLoad && <PullToRefresh onRefresh={list.refresh} />}
      {header}
      <ListBody list={list} {...instead}>
        <ListRows list={list} size={hasTallRows ? 6 : undefined}>
          {children}
        </ListRows>
      </ListBody>
    </>
  );
}

interface ListRowsProps<T> {
  list: Pick<Listed<T>, 'idOf'> & { items: readonly T[] };
  /** Of a group, where rows are tall. */
  size?: number;
  /** Draws a row, as for `PaginationListing`. */
  children: (item: T) => ReactNode;
}

/**
 * Groups that are higher than a few screens show as a hitch when they are drawn. Only the first holds a whole page:
 * it is drawn at the start anyway, and rows that change places there when the list is refreshed stay what they are.
 * Alone, it takes no more room than its rows need while it is still below what is on view.
 */
export function ListRows<T>({ list, size, children: draw }: ListRowsProps<T>) {
  const { items, idOf } = list;
  const all = inGroups(items, size, 20);
  const skipped = all.length > 1 ? styles.skipped : '';
  const groups = all.map((group, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the groups have no identity but their place
    <ul key={index} className={`${styles.group} ${skipped}`}>
      {group.map((item, place) => (
        <Row key={idOf(item) || place} item={item} draw={draw as (item: unknown) => ReactNode} />
      ))}
    </ul>
  ));
  // A browser looks at each group for every frame, also far out of view; so it skips ten at once. It doesn't skip the
  // last ten: Safari takes groups that it has never drawn for empty as it comes to them, and the list would jump.
  return inGroups(groups, 10).map((shelf, index, { length }) => (
    <div
      key={shelf[0]!.key}
      className={`${styles.shelf} ${index < length - 1 ? styles.skipped : ''}`}
      style={{ '--groups': shelf.length } as CSSProperties}
    >
      {shelf}
    </div>
  ));
}

const Row = memo(function Row({ item, draw }: { item: unknown; draw: (item: unknown) => ReactNode }) {
  useObservable(labelSet);
  return <li className={styles.row}>{draw(item)}</li>;
});
