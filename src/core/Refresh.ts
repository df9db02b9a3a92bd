import { useEffect, useEffectEvent } from 'react';
import { Observable } from './observable';

/** Raised when something has changed that lists or pages elsewhere show: they load anew, in place. */
export class Refresh extends Observable<number> {
  constructor() {
    super(0);
  }

  raise(): void {
    this.set(this.value + 1);
  }
}

/** Calls `reload` whenever one of them is raised. */
export function useRefreshed(reload: () => unknown, ...refreshes: Refresh[]): void {
  const follow = useEffectEvent(() => void reload());
  // biome-ignore lint/correctness/useExhaustiveDependencies: they stay the same
  useEffect(() => {
    const ends = refreshes.map((refresh) => refresh.subscribe(follow));
    return () => {
      for (const end of ends) end();
    };
  }, []);
}
