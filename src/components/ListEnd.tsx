import { useEffect, useRef } from 'react';
import { label } from '@/core/LanguageLabels';
import styles from './ListEnd.module.css';
import { Spinner } from './Spinner';
import type { PagedList } from './usePagedList';

/** Stands below the rows of a paged list: asks for the next page as it comes near, or offers a failed one again. */
export function ListEnd({ list }: { list: Pick<PagedList<unknown>, 'more' | 'error' | 'isLoading' | 'next'> }) {
  const { more, error, isLoading, next } = list;
  const end = useRef<HTMLDivElement>(null);
  const waits = more && !error && !isLoading;

  useEffect(() => {
    if (!waits) return;
    const observer = new IntersectionObserver((seen) => seen.at(-1)!.isIntersecting && next(), { rootMargin: '600px' });
    observer.observe(end.current!);
    return () => observer.disconnect();
  }, [waits, next]);

  return (
    <div ref={end} className={styles.end}>
      {isLoading && <Spinner size={26} />}
      {error && (
        <>
          <p role="alert">{error}</p>
          <button type="button" onClick={next}>
            {label('app_str_retry', 'Retry')}
          </button>
        </>
      )}
    </div>
  );
}
