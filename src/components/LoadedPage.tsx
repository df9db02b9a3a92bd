import type { ReactNode } from 'react';
import { LoadFailed } from './Notice';
import type { Loaded } from './useLoad';

interface LoadedPageProps<T> {
  page: Loaded<T>;
  /** Shown until there is something, in the shape of what is to come. */
  placeholder: ReactNode;
  /** Left out where a page of its own takes over once there is something. */
  children?: (data: T) => ReactNode;
}

/** What a page shows of the one thing that it is about. A stored copy stays on view when the reply doesn't come. */
export function LoadedPage<T>({ page: { data, failure, reload }, placeholder, children }: LoadedPageProps<T>) {
  if (data !== null) return children?.(data);
  return failure === null ? placeholder : <LoadFailed failure={failure} onRetry={reload} />;
}
