const KEY = 'launchLink';

/**
 * Takes a short link's `?link=` out of the browser's address, so that neither a reload nor the way back opens it
 * again. Until it is used it waits in the tab's own storage: a member who has to sign in first may reload the page.
 */
export function keepLaunchLink(): void {
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (!__DEVELOPER_PAGES__ || !link) return;
  sessionStorage.setItem(KEY, link);
  address.searchParams.delete('link');
  history.replaceState(history.state, '', address);
}

/** The link that opened the app, once. */
export function takeLaunchLink(): string | null {
  const link = sessionStorage.getItem(KEY);
  sessionStorage.removeItem(KEY);
  return link;
}
