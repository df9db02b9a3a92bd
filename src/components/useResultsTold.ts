import { useEffect, useEffectEvent, useRef } from 'react';
import { label } from '@/core/LanguageLabels';
import { type Loose, numberOf } from '@/core/record';
import { announce } from '@/core/spoken';
import { useOnTop } from '@/navigation/hooks';

/** The results of a search. A `PagedList` will do, too. */
interface Results {
  /** Null or undefined while the results load. */
  items: readonly unknown[] | null | undefined;
  isLoading?: boolean;
  failure?: unknown;
  /** Whether there are more results than `items`. `total` counts all, if that is known. */
  more?: boolean;
  total?: Loose;
  /** What the page says if nothing was found, where it says more than just that. */
  none?: string;
}

/** Milliseconds until new results are read out. At first the old ones are still there. */
const PAUSE = 300;

/**
 * Has screen readers say how many results a search has, or that there are none, once for each question. An empty
 * question means that nobody has searched.
 */
export function useResultsTold(question: string, results: Results): void {
  const { items, isLoading = false, failure = null, more = false } = results;
  const onTop = useOnTop();
  const told = useRef('');
  const isThere = !!items && !isLoading && failure === null && (items.length > 0 || !more);
  const tell = useEffectEvent(() => {
    told.current = question;
    announce(resultsText(results));
  });
  useEffect(() => {
    if (question === '') told.current = '';
    if (question === told.current || !isThere || !onTop) return;
    const timer = setTimeout(() => tell(), PAUSE);
    return () => clearTimeout(timer);
  }, [question, isThere, onTop]);
}

function resultsText({ items, more, total, none }: Results): string {
  const count = items!.length;
  if (count === 0) return none ?? label('app_str_no_data_found', 'No data found');
  const all = numberOf(total);
  const text =
    more && all <= count ? label('app_str_found_at_least', 'At least {n} found') : label('app_str_found', '{n} found');
  return text.replace('{n}', String(more ? Math.max(all, count) : count));
}
