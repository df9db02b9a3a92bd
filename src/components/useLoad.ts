import { useCallback, useEffect, useRef, useState } from 'react';
import { Refused } from '@/api/ask';
import { MyApp } from '@/core/MyApp';
import type { Json } from '@/core/record';
import { useIsInUse } from '@/navigation/hooks';
import { useAfterDoubt } from './useAfterDoubt';

export interface Loaded<T> {
  /** What there is to show: the reply, or the stored copy until that has come. */
  data: T | null;
  isLoading: boolean;
  /** Why the reply didn't come; asking again clears it. */
  failure: unknown;
  /** Asks anew and settles when the reply has come; what is at hand stays until then. */
  reload: () => Promise<void>;
  /** Puts in the place of the data what a request of the page itself has brought. */
  setData: (data: T) => void;
}

/** Whether the back end refuses to tell of what the page is about: it is gone, though an older copy may be at hand. */
export const isRefused = ({ failure }: Pick<Loaded<unknown>, 'failure'>): boolean => failure instanceof Refused;

interface Options<T> {
  /** A copy on the device, shown until the reply comes. Null where there is none. */
  stored?: () => Promise<T | null>;
}

/**
 * One thing that a page shows. `key` tells one from another, as an id does: when it changes, all starts anew,
 * and replies to the old question are dropped.
 */
export function useLoad<T>(key: Json, load: () => Promise<T>, { stored }: Options<T> = {}): Loaded<T> {
  const [state, setState] = useState({ data: null as T | null, isLoading: true, failure: null as unknown });
  const isInUse = useIsInUse();
  const latest = useRef({ load, stored, question: 0, hasData: false });
  Object.assign(latest.current, { load, stored, hasData: state.data !== null });

  const fetch = useCallback(
    async (isQuiet: boolean): Promise<void> => {
      const question = ++latest.current.question;
      const isWanted = () => question === latest.current.question;
      setState((before) => ({ ...before, isLoading: true, failure: null }));
      try {
        const loaded = await latest.current.load();
        if (!isWanted()) return;
        // A form compares what was typed with what it started from: that stays the same object as long as it is true.
        const keep = (before: T | null) => isQuiet && JSON.stringify(before) === JSON.stringify(loaded);
        setState(({ data }) => ({ data: keep(data) ? data : loaded, isLoading: false, failure: null }));
      } catch (failure) {
        if (!isWanted()) return;
        setState((before) => ({ ...before, isLoading: false, failure }));
        // Where something is on view, nothing else would say that it is old. Elsewhere nobody knows what it is about.
        if (latest.current.hasData && !isQuiet && isInUse()) MyApp.showFailure(failure);
      }
    },
    [isInUse],
  );
  const reload = useCallback(() => fetch(false), [fetch]);
  useAfterDoubt(() => fetch(true));

  const identity = JSON.stringify(key);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another question
  useEffect(() => {
    const now = latest.current;
    now.hasData = false;
    setState({ data: null, isLoading: true, failure: null });
    void reload();
    const { question } = now;
    now.stored?.().then(
      // The reply may have been quicker.
      (copy) => question === now.question && setState((before) => ({ ...before, data: before.data ?? copy })),
      () => {},
    );
    return () => {
      now.question += 1;
    };
  }, [identity, reload]);

  const setData = useCallback((data: T) => {
    latest.current.question += 1;
    setState({ data, isLoading: false, failure: null });
  }, []);
  return { ...state, reload, setData };
}
