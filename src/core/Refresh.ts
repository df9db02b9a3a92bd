import { useEffect, useEffectEvent } from 'react';
import { Observable } from './observable';

/** Tells lists and pages that something has changed elsewhere: after `raise()` they load anew, in place. */
export class Refresh extends Observable<number> {
  constructor() {
    super(0);
  }

  raise(): void {
    this.set(this.value + 1);
  }
}

/** Calls `reload` whenever one of the `refreshes` is raised. */
export function useRefreshed(reload: () => unknown, ...refreshes: Refresh[]): void {
  const follow = useEffectEvent(() => void reload());
  // biome-ignore lint/correctness/useExhaustiveDependencies: the refreshes stay the same
  useEffect(() => {
    const ends = refreshes.map((refresh) => refresh.subscribe(follow));
    return () => {
      for (const end of ends) end();
    };
  }, []);
}
