const KEY = 'launchLink';

/**
 * Moves a short link's `?link=` from the browser's address to the tab's own storage. In the address, a reload or the
 * way back would open the link again. In the storage it outlasts a reload, as before a sign-in.
 */
export function keepLaunchLink(): void {
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (!__DEVELOPER_PAGES__ || !link) return;
  sessionStorage.setItem(KEY, link);
  address.searchParams.delete('link');
  history.replaceState(history.state, '', address);
}

/** Returns the link that opened the app, and removes it. Null if there is none. */
export function takeLaunchLink(): string | null {
  const link = sessionStorage.getItem(KEY);
  sessionStorage.removeItem(KEY);
  return link;
}
