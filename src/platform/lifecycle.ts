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

/**
 * Calls back for the phone's back button and for the browser's. In a browser one spare entry is kept in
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
  const keepSpare = () => {
    if (!history.state?.spare) history.pushState({ spare: true }, '');
  };
  keepSpare();
  addEventListener('popstate', () => {
    if (callback()) keepSpare();
    else history.back();
  });
  // In a tab that shows nothing before the app, it stays open after all.
  addEventListener('click', keepSpare, true);
}
