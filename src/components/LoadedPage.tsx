import { type ReactNode, useEffect } from 'react';
import { Refused } from '@/api/ask';
import { doubtRefresh } from '@/api/sendChange';
import { failureText } from '@/core/failures';
import { useOnTop } from '@/navigation/hooks';
import { LoadFailed, NoDataFound } from './Notice';
import type { Loaded } from './useLoad';

interface LoadedPageProps<T> {
  page: Loaded<T>;
  /** Shown until the data has come, in its shape. */
  placeholder: ReactNode;
  /** For pages that links and notifications open. If the back end refuses, the thing is gone, so there is no Retry. */
  mayBeGone?: boolean;
  /** Draws the data. Left out by pages that return something else once it has come. */
  children?: (data: T) => ReactNode;
}

/**
 * Draws what `useLoad` has loaded, a placeholder, or the failure with a Retry. A stored copy stays on view if the reply
 * doesn't come.
 */
export function LoadedPage<T>({
  page: { data, failure, reload },
  placeholder,
  mayBeGone,
  children,
}: LoadedPageProps<T>) {
  if (mayBeGone && failure instanceof Refused) return <Gone text={failureText(failure)} />;
  if (data !== null) return children?.(data);
  if (failure === null) return placeholder;
  return <LoadFailed failure={failure} onRetry={reload} />;
}

/** Says that a thing is gone. The list that led here still has it, and loads anew once it is in use again. */
function Gone({ text }: { text: string }) {
  const isOnTop = useOnTop();
  useEffect(() => {
    // Under another page, this one would only make that page load anew.
    if (isOnTop) doubtRefresh.raise();
  }, [isOnTop]);
  return <NoDataFound text={text} />;
}
