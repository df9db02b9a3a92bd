import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { isOffline } from '@/api/transport';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import styles from './ListEnd.module.css';
import { PillButton } from './PillButton';
import { Spinner } from './Spinner';
import { scrollerOf } from './scrollerOf';
import { useBackOnline } from './useBackOnline';
import type { PagedList } from './usePagedList';

type Ended = Pick<PagedList<unknown>, 'items' | 'more' | 'failure' | 'isLoading' | 'next'>;

/** The end of a paged list. Loads the next page when the member scrolls near it, or offers a Retry if that failed. */
export function ListEnd({ list }: { list: Ended }) {
  const { failure, isLoading, next } = list;
  const { ask, goOn } = useFurtherPages(list);
  useBackOnline(isOffline(failure), next);
  return (
    <div className={styles.end}>
      {isLoading && <Spinner size={26} />}
      {ask && <PartEnd next={ask} ahead={600} />}
      {goOn && <MorePages onClick={goOn} />}
      {failure !== null && (
        <>
          <p role="alert">{failureText(failure)}</p>
          <PillButton onClick={next}>{label('app_str_retry', 'Retry')}</PillButton>
        </>
      )}
    </div>
  );
}

/**
 * What shows in place of rows: the placeholder, or the text for an empty list. The rows of a tab may be on later pages,
 * so these are loaded first.
 */
export function NoRows({ list, placeholder, empty }: { list: Ended } & Record<'placeholder' | 'empty', ReactNode>) {
  const { ask, goOn } = useFurtherPages(list);
  return (
    <>
      {list.isLoading || ask ? placeholder : empty}
      {ask && <PartEnd next={ask} />}
      {goOn && (
        <div className={styles.end}>
          <MorePages onClick={goOn} />
        </div>
      )}
    </>
  );
}

/**
 * After so many pages with nothing to show, the member has to tap "Show more" for others. A tab may show only a few
 * rows of a list that has thousands of pages.
 */
const PAGES_IN_VAIN = 5;

/**
 * Returns `ask`, to load the next page once its place comes near, or `goOn`, for the "Show more" button. The other one
 * is null; both are while nothing can be loaded.
 */
function useFurtherPages({ items, more, failure, isLoading, next }: Ended) {
  const [inVain, setInVain] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows mean that it wasn't in vain
  useEffect(() => setInVain(0), [items.length]);
  const ask = useCallback(() => {
    setInVain((pages) => pages + 1);
    next();
  }, [next]);
  const canAsk = more && failure === null && !isLoading;
  const rests = inVain >= PAGES_IN_VAIN;
  return { ask: canAsk && !rests ? ask : null, goOn: canAsk && rests ? () => setInVain(0) : null };
}

/** The "Show more" button, which looks for rows on further pages. */
const MorePages = ({ onClick }: { onClick: () => void }) => (
  <PillButton onClick={onClick}>{label('app_str_show_more', 'Show more')}</PillButton>
);

/**
 * Marks the end of the rows so far: calls `next` when the member scrolls within `ahead` pixels of it, and again for
 * each new `next`. The distance is long, so that fast scrolling doesn't reach the end.
 */
export function PartEnd({ next, ahead = 3000 }: { next: () => void; ahead?: number }) {
  const element = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const observer = new IntersectionObserver((seen) => seen.at(-1)!.isIntersecting && next(), {
      // The margin only counts around `root`, so that has to be the element that scrolls.
      root: scrollerOf(element.current!),
      rootMargin: `${ahead}px`,
    });
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [next, ahead]);
  return <div ref={element} />;
}
