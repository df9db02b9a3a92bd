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
  let screen: ComponentType<Props> | undefined;
  let loading: Promise<void> | undefined;
  function Door(props: Props) {
    if (!screen) {
      loading ??= load().then(
        (room) => {
          screen = room[name];
        },
        (error) => {
          loading = undefined;
          throw error;
        },
      );
      use(loading);
    }
    return createElement(screen!, props);
  }
  Door.displayName = name;
  return Door;
}
