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

/** Opens a link to another app without the browser's question whether to leave the page. */
export function openApp(link: HTMLAnchorElement): void {
  mayLeave = true;
  link.click();
  mayLeave = false;
}

/** Reloads the page without a question, even if something typed gets lost. */
export function startAfresh(): void {
  mayLeave = true;
  location.reload();
}

/**
 * Has the browser ask before it reloads or closes the page, which would lose what was typed. Returns the function that
 * ends this.
 */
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

/** Puts a phone's app into the background. False in a browser. */
export function putAside(): boolean {
  if (!isPhone) return false;
  void import('@capacitor/app').then(({ App }) => App.minimizeApp());
  return true;
}

let framesInUse = 0;

/**
 * Call this while a framed web page is in use: a back press then first turns back the pages inside the frame. Returns
 * the function that ends this.
 */
export function frameInUse(): () => void {
  framesInUse += 1;
  return () => {
    framesInUse -= 1;
  };
}

interface Entry {
  /** The number of spare entries up to this one. The page's own entry has 0. */
  spare: number;
  /** Made by a tap beside a framed web page. A back press skips this entry, to reach those of the frame below. */
  isBesideFrame?: boolean;
}

/** The most spare entries: as many pages as anybody opens without going back. */
const MOST_SPARES = 12;

/**
 * Calls back when the phone's or the browser's back button is pressed. If `callback` returns false, nothing is left to
 * go back to: the app closes, or the browser leaves the page. In a browser, spare entries in the history keep a press
 * from leaving the page at once.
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
  // WebKit skips entries that were made without a tap, and would leave the page. So each tap makes one.
  addEventListener('click', () => present().spare < MOST_SPARES && addSpare(framesInUse > 0), true);
}
