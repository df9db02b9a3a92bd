import { useCallback, useEffect, useRef, useState } from 'react';
import { Refused } from '@/api/ask';
import { MyApp } from '@/core/MyApp';
import type { Json } from '@/core/record';
import { useIsInUse } from '@/navigation/hooks';
import { useAfterDoubt } from './useAfterDoubt';

export interface Loaded<T> {
  /** The reply, or the stored copy until that has come. Null while there is neither. */
  data: T | null;
  isLoading: boolean;
  /** Why the reply didn't come. Null if it did, and while it is asked for again. */
  failure: unknown;
  /** Loads the data anew. The old data stays until the reply has come, or failed to come; the promise ends then. */
  reload: () => Promise<void>;
  /**
   * Loads the data anew without telling of a failure. After a success, members would take it for that of what they have
   * just done.
   */
  renew: () => Promise<void>;
  /** Replaces the data, as after a change whose reply has the new values. */
  setData: (data: T) => void;
}

/** Whether the back end refuses to show what the page is about: it is gone, though a stored copy may be on view. */
export const isRefused = ({ failure }: Pick<Loaded<unknown>, 'failure'>): boolean => failure instanceof Refused;

interface Options<T> {
  /** A copy on the device, shown until the reply comes. Null where there is none. */
  stored?: () => Promise<T | null>;
}

/**
 * Loads the one thing that a page shows. `key` tells it from others, as an id does. When it changes, the page starts
 * anew, and replies for the old key are dropped.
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
      // What was gone stays gone until a reply says otherwise.
      const left = (failure: unknown) => (isQuiet && failure instanceof Refused ? failure : null);
      setState((before) => ({ ...before, isLoading: true, failure: left(before.failure) }));
      try {
        const loaded = await latest.current.load();
        if (!isWanted()) return;
        // If the reply is the same as before, the data stays the same object: a form compares with it what was typed.
        const keep = (before: T | null) => isQuiet && JSON.stringify(before) === JSON.stringify(loaded);
        setState(({ data }) => ({ data: keep(data) ? data : loaded, isLoading: false, failure: null }));
      } catch (failure) {
        if (!isWanted()) return;
        setState((before) => ({ ...before, isLoading: false, failure }));
        // With old data on view, only this message tells of the failure. On a covered page, nobody would know what the
        // message is about.
        if (latest.current.hasData && !isQuiet && isInUse()) MyApp.showFailure(failure);
      }
    },
    [isInUse],
  );
  const reload = useCallback(() => fetch(false), [fetch]);
  const renew = useCallback(() => fetch(true), [fetch]);
  useAfterDoubt(renew);

  const identity = JSON.stringify(key);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another question
  useEffect(() => {
    const now = latest.current;
    now.hasData = false;
    setState({ data: null, isLoading: true, failure: null });
    void reload();
    const { question } = now;
    now.stored?.().then(
      // The reply may have come before the copy.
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
  return { ...state, reload, renew, setData };
}
