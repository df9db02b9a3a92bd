import { useEffect } from 'react';
import type { Observable } from '@/core/observable';

/** Brings a list or a page anew, in place, whenever one of the counters is raised. */
export function useRefreshed({ reload }: { reload: () => Promise<void> }, ...counters: Observable<number>[]): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the counters stay the same
  useEffect(() => {
    const ends = counters.map((counter) => counter.subscribe(() => void reload()));
    return () => {
      for (const end of ends) end();
    };
  }, [reload]);
}
