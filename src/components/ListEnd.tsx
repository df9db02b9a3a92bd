import { useCallback, useEffect, useRef, useState } from 'react';
import { isOffline } from '@/api/transport';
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
  list: Pick<PagedList<unknown>, 'items' | 'more' | 'failure' | 'isLoading' | 'next'>;
}

/** Stands below the rows of a paged list: asks for the next page as it comes near, or offers a failed one again. */
export function ListEnd({ list }: ListEndProps) {
  const { more, failure, isLoading, next, items } = list;
  const inVain = useRef(0);
  const [rests, setRests] = useState(false);
  const canAsk = more && !failure && !isLoading;
  useBackOnline(isOffline(failure), next);

  const goOn = useCallback(() => {
    inVain.current = 0;
    setRests(false);
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows mean that it wasn't in vain
  useEffect(goOn, [items.length]);

  const ask = useCallback(() => {
    inVain.current += 1;
    if (inVain.current > PAGES_IN_VAIN) setRests(true);
    else next();
  }, [next]);
  const end = useNear(canAsk && !rests ? ask : null, 600);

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
export const PartEnd = ({ next }: { next: () => void }) => <div ref={useNear(next, 3000)} />;

/** Asks once the element is no further than so many pixels out of sight, and again for each new `ask`. */
function useNear(ask: (() => void) | null, ahead: number) {
  const element = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!ask) return;
    const observer = new IntersectionObserver((seen) => seen.at(-1)!.isIntersecting && ask(), {
      // A margin reaches out of the root only, not out of what scrolls in it.
      root: scrollerOf(element.current!),
      rootMargin: `${ahead}px`,
    });
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [ask, ahead]);
  return element;
}
