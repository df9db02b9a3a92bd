import { useCallback, useState } from 'react';
import { MOST_AT_ONCE } from './usePagedList';

interface Parts<T> {
  /** Those to draw so far. */
  items: readonly T[];
  /** Shows the next ones as the end of these comes near; nothing where all are drawn. A `ListEnd` takes it. */
  end: { more: true; failure: null; isLoading: false; next: () => void } | null;
}

/** For a long list that is at hand as a whole: no more of it is drawn than somebody looks at. */
export function useParts<T>(items: readonly T[], size = MOST_AT_ONCE): Parts<T> {
  const [most, setMost] = useState(size);
  const next = useCallback(() => setMost((before) => before + size), [size]);
  if (items.length <= most) return { items, end: null };
  return { items: items.slice(0, most), end: { more: true, failure: null, isLoading: false, next } };
}
