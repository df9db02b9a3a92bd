import { type ComponentType, createElement, use } from 'react';

/**
 * A screen that is fetched when it is first opened:
 * `export const LoginScreen = door(() => import('./LoginScreen'), 'LoginScreen')`.
 * A failed fetch (no network, a new version on the server) can be tried again, which React's `lazy` can't.
 */
export function door<Name extends string, Props extends object>(
  load: () => Promise<{ [key in Name]: ComponentType<Props> }>,
  name: Name,
): ComponentType<Props> {
  let loading: Promise<ComponentType<Props>> | undefined;
  // biome-ignore lint/correctness/noComponentHookFactories: doors are made once, when their module loads
  function Door(props: Props) {
    loading ??= load().then(
      (room) => room[name],
      (error) => {
        loading = undefined;
        throw error;
      },
    );
    return createElement(use(loading), props);
  }
  Door.displayName = name;
  return Door;
}
