import { useCallback, useEffect, useRef, useState } from 'react';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import styles from './ListEnd.module.css';
import { PillButton } from './PillButton';
import { Spinner } from './Spinner';
import { scrollerOf } from './scrollerOf';
import { useBackOnline } from './useBackOnline';
import type { PagedList } from './usePagedList';

/**
 * A tab may show only a few rows of a list that has thousands of pages. So many of them are asked for in a row if they
 * bring it nothing; then the member decides.
 */
export const PAGES_IN_VAIN = 5;

interface ListEndProps {
  list: Pick<PagedList<unknown>, 'more' | 'failure' | 'isLoading' | 'next'> & { items?: readonly unknown[] };
  /** How far away it already asks, in pixels. */
  ahead?: number;
}

/** Stands below the rows of a paged list: asks for the next page as it comes near, or offers a failed one again. */
export function ListEnd({ list, ahead = 600 }: ListEndProps) {
  const { more, failure, isLoading, next, items } = list;
  const end = useRef<HTMLDivElement>(null);
  const rows = items?.length;
  const inVain = useRef(0);
  const [rests, setRests] = useState(false);
  const canAsk = more && !failure && !isLoading;
  const waits = canAsk && !rests;
  useBackOnline(failure, next);

  const goOn = useCallback(() => {
    inVain.current = 0;
    setRests(false);
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows mean that it wasn't in vain
  useEffect(goOn, [rows]);

  useEffect(() => {
    if (!waits) return;
    const ask = () => {
      inVain.current += 1;
      if (rows !== undefined && inVain.current > PAGES_IN_VAIN) setRests(true);
      else next();
    };
    const observer = new IntersectionObserver((seen) => seen.at(-1)!.isIntersecting && ask(), {
      // A margin reaches out of the root only, not out of what scrolls in it.
      root: scrollerOf(end.current!),
      rootMargin: `${ahead}px`,
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
  }, [waits, next, rows, ahead]);

  return (
    <div ref={end} className={styles.end}>
      {isLoading && <Spinner size={26} />}
      {canAsk && rests && <MorePages onClick={goOn} />}
      {failure !== null && (
        <>
          <p role="alert">{failureText(failure)}</p>
          <PillButton onClick={next}>{label('app_str_retry', 'Retry')}</PillButton>
        </>
      )}
    </div>
  );
}

/** Looks further through a list that may hold more of what is wanted. */
export const MorePages = ({ onClick }: { onClick: () => void }) => (
  <PillButton onClick={onClick}>{label('app_str_show_more', 'Show more')}</PillButton>
);

/** The end of what is drawn so far of a list at hand: somebody who scrolls fast shouldn't reach it. */
export const PartEnd = ({ next }: { next: () => void }) => (
  <ListEnd list={{ more: true, failure: null, isLoading: false, next }} ahead={3000} />
);
