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

/** Stands below the rows of a paged list: asks for the next page as it comes near, or offers a failed one again. */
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

/** Stands in the place of the rows where none has come so far. They may be on later pages, as those of a tab. */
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
 * A tab may show only a few rows of a list that has thousands of pages. So many of them are asked for in a row if they
 * bring it nothing; then the member decides.
 */
const PAGES_IN_VAIN = 5;

/** The way to the next page, while there is one: to `ask` for it as its place comes near, or to `goOn` when the member wants it. */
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

/** Looks further through a list that may hold more of what is wanted. */
const MorePages = ({ onClick }: { onClick: () => void }) => (
  <PillButton onClick={onClick}>{label('app_str_show_more', 'Show more')}</PillButton>
);

/**
 * Stands at the end of what there is so far: calls `next` as it comes near, and again for each new one. Somebody who
 * scrolls fast through rows at hand shouldn't reach it, so it does that so many pixels `ahead`.
 */
export function PartEnd({ next, ahead = 3000 }: { next: () => void; ahead?: number }) {
  const element = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const observer = new IntersectionObserver((seen) => seen.at(-1)!.isIntersecting && next(), {
      // A margin reaches out of the root only, not out of what scrolls in it.
      root: scrollerOf(element.current!),
      rootMargin: `${ahead}px`,
    });
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [next, ahead]);
  return <div ref={element} />;
}
