import { isPhone } from './device';

/** Calls back each time the app returns to the foreground. */
export function onResume(callback: () => void): () => void {
  const listener = () => document.visibilityState === 'visible' && callback();
  document.addEventListener('visibilitychange', listener);
  return () => document.removeEventListener('visibilitychange', listener);
}

let mayLeave = false;

/** To the browser, a link to another app leaves the page, though it stays. */
export function openApp(link: HTMLAnchorElement): void {
  mayLeave = true;
  link.click();
  mayLeave = false;
}

/** Starts the page afresh, whatever was typed. */
export function startAfresh(): void {
  mayLeave = true;
  location.reload();
}

/** Has the browser ask before it reloads or closes the page, which would lose what was typed. */
export function askBeforeUnload(): () => void {
  if (isPhone) return () => {};
  const ask = (event: Event) => mayLeave || event.preventDefault();
  addEventListener('beforeunload', ask);
  return () => removeEventListener('beforeunload', ask);
}

/** Ends the app on a phone; a page in a browser can only be left by its reader. */
export async function exitApp(): Promise<void> {
  if (!isPhone) return;
  const { App } = await import('@capacitor/app');
  await App.exitApp();
}

/** Leaves a phone's app as it is, behind others. False in a browser, which asks before a page is lost. */
export function putAside(): boolean {
  if (!isPhone) return false;
  void import('@capacitor/app').then(({ App }) => App.minimizeApp());
  return true;
}

/** As many pages as anybody opens without going back in between. */
const MOST_SPARES = 12;

/**
 * Calls back for the phone's back button and for the browser's. In a browser spare entries are kept in
 * the history, so that a press arrives here instead of leaving the page. An answer of false means that
 * there is nothing left to go back to: then the app closes, or the page is left.
 */
export function onBack(callback: () => boolean): void {
  if (isPhone) {
    void import('@capacitor/app').then(({ App }) =>
      App.addListener('backButton', () => {
        if (!callback()) void App.exitApp();
      }),
    );
    return;
  }
  /** How many spare entries lie between the page's own and the present one. */
  const spares = (): number => history.state?.spare ?? 0;
  let before = spares();
  const addSpare = () => {
    before = spares() + 1;
    history.pushState({ spare: before }, '');
  };
  if (before === 0) addSpare();
  addEventListener('popstate', () => {
    const isForward = spares() > before;
    before = spares();
    if (isForward) return;
    if (!callback()) history.go(-1 - before);
    else if (before === 0) addSpare();
  });
  // WebKit skips entries that no tap has made, and leaves the page: each tap, which may open something, makes one more.
  addEventListener('click', () => spares() < MOST_SPARES && addSpare(), true);
}
