import { isPhone } from './device';

/** Calls back each time the app returns to the foreground, with how many milliseconds it was away. */
export function onResume(callback: (away: number) => void): () => void {
  let left = Date.now();
  const listener = () => {
    if (document.visibilityState === 'visible') callback(Date.now() - left);
    else left = Date.now();
  };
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

let framesInUse = 0;

/** While a framed web page is in use, the pages that were turned there come before any tap beside it. */
export function frameInUse(): () => void {
  framesInUse += 1;
  return () => {
    framesInUse -= 1;
  };
}

interface Entry {
  /** How many spare entries lie between the page's own and this one. */
  spare: number;
  /** Made by a tap beside a framed web page: its own entries lie below, and a press is meant for them. */
  isBesideFrame?: boolean;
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
  const present = (): Entry => ({ spare: 0, ...history.state });
  let last = present();
  const addSpare = (isBesideFrame = false) => {
    last = { spare: present().spare + 1, isBesideFrame };
    history.pushState(last, '');
  };
  if (last.spare === 0) addSpare();
  addEventListener('popstate', () => {
    const left = last;
    last = present();
    if (last.spare > left.spare) return;
    if (left.isBesideFrame && framesInUse > 0 && last.spare > 0) history.back();
    else if (!callback()) history.go(-1 - last.spare);
    else if (last.spare === 0) addSpare();
  });
  // WebKit skips entries that no tap has made, and leaves the page: each tap, which may open something, makes one more.
  addEventListener('click', () => present().spare < MOST_SPARES && addSpare(framesInUse > 0), true);
}
