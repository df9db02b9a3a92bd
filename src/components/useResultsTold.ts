import { useEffect, useEffectEvent, useRef } from 'react';
import { label } from '@/core/LanguageLabels';
import { type Loose, numberOf } from '@/core/record';
import { announce } from '@/core/spoken';
import { useOnTop } from '@/navigation/hooks';

/** What stands there for a search. A `PagedList` is such a thing, too. */
interface Results {
  /** Nothing while they are on their way. */
  items: readonly unknown[] | null | undefined;
  isLoading?: boolean;
  failure?: unknown;
  /** Whether there are more than these, and how many in all if that is known. */
  more?: boolean;
  total?: Loose;
  /** What the page says where nothing was found, if that is more than just this. */
  none?: string;
}

/** So long they have to stand: those of the question before are still there when the next one begins. */
const SETTLED = 300;

/**
 * Tells those who can't see it how many results a search has brought, or that there are none: once for each question,
 * as soon as they stand there. Without a question nobody has searched.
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
    const timer = setTimeout(() => tell(), SETTLED);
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
