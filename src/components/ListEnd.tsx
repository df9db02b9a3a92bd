import { useEffect, useRef } from 'react';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import styles from './ListEnd.module.css';
import { PillButton } from './PillButton';
import { Spinner } from './Spinner';
import { scrollerOf } from './scrollerOf';
import { useBackOnline } from './useBackOnline';
import type { PagedList } from './usePagedList';

interface ListEndProps {
  list: Pick<PagedList<unknown>, 'more' | 'failure' | 'isLoading' | 'next'>;
  /** How far away it already asks, in pixels. */
  ahead?: number;
}

/** Stands below the rows of a paged list: asks for the next page as it comes near, or offers a failed one again. */
export function ListEnd({ list, ahead = 600 }: ListEndProps) {
  const { more, failure, isLoading, next } = list;
  const end = useRef<HTMLDivElement>(null);
  const waits = more && !failure && !isLoading;
  useBackOnline(failure, next);

  useEffect(() => {
    if (!waits) return;
    const observer = new IntersectionObserver((seen) => seen.at(-1)!.isIntersecting && next(), {
      // A margin reaches out of the root only, not out of what scrolls in it.
      root: scrollerOf(end.current!),
      rootMargin: `${ahead}px`,
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
  }, [waits, next, ahead]);

  return (
    <div ref={end} className={styles.end}>
      {isLoading && <Spinner size={26} />}
      {failure !== null && (
        <>
          <p role="alert">{failureText(failure)}</p>
          <PillButton onClick={next}>{label('app_str_retry', 'Retry')}</PillButton>
        </>
      )}
    </div>
  );
}

/** The end of what is drawn so far of a list at hand: somebody who scrolls fast shouldn't reach it. */
export const PartEnd = ({ next }: { next: () => void }) => (
  <ListEnd list={{ more: true, failure: null, isLoading: false, next }} ahead={3000} />
);
