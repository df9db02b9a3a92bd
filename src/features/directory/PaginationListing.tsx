import { memo, type ReactNode, useEffect, useRef } from 'react';
import { ListEnd } from '@/components/ListEnd';
import type { PagedList } from '@/components/usePagedList';
import styles from './PaginationListing.module.css';

interface PaginationListingProps<T> {
  list: PagedList<T>;
  /** What tells an item from the others; one that comes again on a later page is shown once. */
  idOf: (item: T) => string;
  /** Draws an item. Pass the same function each time, so that rows at hand aren't drawn again. */
  children: (item: T) => ReactNode;
  /** Shown while the first page is on its way. */
  placeholder: ReactNode;
  /** Shown when there is nothing. */
  empty: ReactNode;
}

/** Rows are drawn and skipped in groups: a browser's work for each frame grows with what it can skip by itself. */
const GROUP = 20;

/** The rows of a paged list, which asks for its next page as its end comes near. */
export function PaginationListing<T>({ list, idOf, children, placeholder, empty }: PaginationListingProps<T>) {
  if (list.isFirstLoad) return placeholder;
  const rows = [...new Map(list.items.map((item) => [idOf(item), item]))];
  const groups = Array.from({ length: Math.ceil(rows.length / GROUP) }, (_, index) =>
    rows.slice(index * GROUP, (index + 1) * GROUP),
  );
  return (
    <>
      {rows.length === 0 && !list.error && !list.isLoading && empty}
      {groups.map((group) => (
        <ul key={group[0]![0]} className={styles.group}>
          {group.map(([id, item]) => (
            <Row key={id} item={item} draw={children as (item: unknown) => ReactNode} />
          ))}
        </ul>
      ))}
      <NextPage list={list} />
    </>
  );
}

const Row = memo(function Row({ item, draw }: { item: unknown; draw: (item: unknown) => ReactNode }) {
  return <li className={styles.row}>{draw(item)}</li>;
});

/** A page that failed is asked for again when the member scrolls away from the end and back to it. */
function NextPage({ list }: { list: Omit<PagedList<unknown>, 'change'> }) {
  const { error, next } = list;
  const end = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!error) return;
    let wasAway = false;
    const observer = new IntersectionObserver((seen) => {
      wasAway ||= seen.some(({ isIntersecting }) => !isIntersecting);
      if (wasAway && seen.at(-1)!.isIntersecting) next();
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
  }, [error, next]);
  return (
    <div ref={end}>
      <ListEnd list={list} />
    </div>
  );
}
