import type { ReactNode } from 'react';
import { Refused } from '@/api/ask';
import { failureText } from '@/core/failures';
import { LoadFailed, NoDataFound } from './Notice';
import type { Loaded } from './useLoad';

interface LoadedPageProps<T> {
  page: Loaded<T>;
  /** Shown until there is something, in the shape of what is to come. */
  placeholder: ReactNode;
  /** For what a link or a notification names: the back end refuses that once it is gone, and goes on doing so. */
  mayBeGone?: boolean;
  /** Left out where a page of its own takes over once there is something. */
  children?: (data: T) => ReactNode;
}

/** What a page shows of the one thing that it is about. A stored copy stays on view when the reply doesn't come. */
export function LoadedPage<T>({
  page: { data, failure, reload },
  placeholder,
  mayBeGone,
  children,
}: LoadedPageProps<T>) {
  if (mayBeGone && failure instanceof Refused) return <NoDataFound text={failureText(failure)} />;
  if (data !== null) return children?.(data);
  if (failure === null) return placeholder;
  return <LoadFailed failure={failure} onRetry={reload} />;
}
