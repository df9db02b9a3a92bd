import { type ComponentType, createElement, useEffect, useState } from 'react';
import { RequestFailed } from '@/api/transport';
import { pauses } from '@/core/pauses';
import { withTimeout } from '@/platform/withTimeout';
import styles from './StackView.module.css';
import { useLoadingRole } from './useLoadingRole';

/** A lazy screen, which has a file of its own. `preload` fetches that before the screen first opens. */
export type LazyScreen<Props> = ComponentType<Props> & { preload: () => Promise<unknown> };

/** Thrown if the file of a lazy screen can't be fetched. `fetchAgain` tries once more. */
export class NotFetched extends Error {
  constructor(
    name: string,
    readonly fetchAgain: () => Promise<unknown>,
    cause: unknown,
  ) {
    super(name, { cause });
  }
}

/**
 * Fetches code that has a file of its own, as a lazy screen or something that few members need. Throws `NotFetched`.
 */
export async function fetchPart<T>(load: () => Promise<T>, name: string): Promise<T> {
  const tooLate = () => {
    throw new RequestFailed('timeout');
  };
  return withTimeout(pauses.screen, load(), tooLate).catch((cause) => {
    throw new NotFetched(name, load, cause);
  });
}

const preloads: (() => Promise<unknown>)[] = [];

/**
 * Fetches all lazy screens while there is nothing else to do, one after another, so that they open at once and without
 * a connection too. For members who save data, or whose line is very slow, each is fetched when it opens.
 */
export async function fetchScreensWhileIdle(): Promise<void> {
  const { connection } = navigator as { connection?: { saveData?: boolean; effectiveType?: string } };
  // "slow-2g" or "2g".
  if (connection?.saveData || connection?.effectiveType?.endsWith('2g')) return;
  const idle = () =>
    new Promise((resolve) =>
      'requestIdleCallback' in window ? requestIdleCallback(resolve) : setTimeout(resolve, 200),
    );
  for (const preload of preloads) {
    await idle();
    // Without a line, all others would fail, too.
    await preload().catch(() => new Promise((resolve) => setTimeout(resolve, pauses.screen)));
  }
}

const Fetching = () => <div className={styles.fetching} {...useLoadingRole()} />;

/**
 * Makes a lazy screen, which is fetched when it is first opened:
 * `export const LoginScreen = lazyScreen(() => import('./LoginScreen'), 'LoginScreen')`.
 *
 * Not `React.lazy`: that shows a fetched screen up to 300 ms late, and never tries a failed fetch again.
 */
export function lazyScreen<Name extends string, Props extends object>(
  load: () => Promise<{ [key in Name]: ComponentType<Props> }>,
  name: Name,
): LazyScreen<Props> {
  let loaded: ComponentType<Props> | undefined;
  const fetchScreen = async () => {
    loaded ??= (await fetchPart(load, name))[name];
  };
  preloads.push(fetchScreen);
  // biome-ignore lint/correctness/noComponentHookFactories: lazy screens are made once, when their module loads
  function Opened(props: Props) {
    // The file may also arrive between the first drawing and the effect.
    const [, setLoaded] = useState(loaded !== undefined);
    const [failure, setFailure] = useState<{ error: unknown }>();
    useEffect(() => {
      fetchScreen().then(
        () => setLoaded(true),
        (error) => setFailure({ error }),
      );
    }, []);
    if (failure) throw failure.error;
    if (loaded) return createElement(loaded, props);
    return <Fetching />;
  }
  Opened.displayName = name;
  return Object.assign(Opened, { preload: fetchScreen });
}
