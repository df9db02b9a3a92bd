import { type CSSProperties, memo, type ReactNode } from 'react';
import { labelSet } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { inGroups } from './inGroups';
import { type InsteadOfRows, ListBody } from './ListBody';
import styles from './PaginationListing.module.css';
import { PullToRefresh } from './PullToRefresh';
import { type PagedList, usePart } from './usePagedList';

/** To show only some rows of a list, pass `{ ...list, items, idOf }`. */
type Listed<T> = Omit<PagedList<T>, 'change' | 'reload'>;

interface PaginationListingProps<T> extends InsteadOfRows {
  list: Listed<T>;
  /** Stands above the rows, even if there are none. Pulling it down refreshes the list, too. */
  header?: ReactNode;
  /** For rows as high as posts, of which one or two fill the screen. */
  hasTallRows?: boolean;
  /** Draws a row. Pass the same function each time, so that rows at hand aren't drawn again. */
  children: (item: T) => ReactNode;
}

/** The rows of a paged list: a pull refreshes them, and the next page is asked for as the end comes near. */
export function PaginationListing<T>(props: PaginationListingProps<T>) {
  const { list: whole, header, hasTallRows = false, children, ...instead } = props;
  // A feature may pass many more rows than `usePagedList` has drawn so far, as those of a tab. They are drawn part by
  // part, too.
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
  /** The number of rows in a group, where rows are tall. */
  size?: number;
  /** Draws a row, as for `PaginationListing`. */
  children: (item: T) => ReactNode;
}

/**
 * Rows in groups, which browsers skip while they are out of view. Small groups keep scrolling smooth. Only the first
 * holds a whole page: it is drawn at the start anyway, and its rows keep their elements when a refresh changes their
 * order. A single group is never skipped, so that it is exactly as high as its rows, even before it comes into view.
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
  // Browsers look at each group for every frame, even far out of view, so ten groups at a time are skipped as one. The
  // last ten aren't: Safari takes groups that it has never drawn for empty, and the list would jump.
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
