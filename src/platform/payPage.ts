import { isPhone } from './device';
import { type LeaveQuestion, type PageQuestion, showInAppBrowser } from './inAppBrowser';

/**
 * How the gateway's page went away: it `reached` one of the pages that end a payment, the member `left` it after
 * they were asked, or it was `closed` by their hand.
 */
export type PayPageEnd = 'reached' | 'left' | 'closed';

export interface PayPage {
  ended: Promise<PayPageEnd>;
  focus: () => void;
  close: () => void;
}

interface PayPageOptions {
  title: string;
  /** Asked before the member leaves the page, where the system can ask. */
  question: LeaveQuestion;
  pageQuestion?: PageQuestion;
  /** The addresses that end a payment begin with one of these. */
  endings: readonly string[];
}

/** Gateways carry the way back in their own address, so only its beginning counts. */
const isEnding = (address: string, endings: readonly string[]) => endings.some((ending) => address.startsWith(ending));

/**
 * Browsers open windows during a tap only. Whoever has to ask for the gateway's address first opens an empty one in the
 * tap, which shows `text` until `openPayPage` takes it over, and closes it if nothing comes. Null on phones, which need
 * none, and where the browser doesn't allow it.
 */
export function openPayWindow(text = ''): Window | null {
  if (isPhone) return null;
  const page = window.open('about:blank', '_blank', 'width=460,height=720');
  if (!page) return null;
  // A page that knows who has opened it could put another one, such as a false sign-in, in the app's place.
  page.opener = null;
  if (text !== '') showText(page.document, text);
  return page;
}

/** In steps of the window's size: a phone's browser draws such a page as wide as a desk's. */
function showText(page: Document, text: string): void {
  page.title = text;
  page.body.textContent = text;
  page.body.style.cssText = 'display: grid; place-content: center; height: 90vh; font: 5vmin sans-serif';
}

/**
 * Opens the gateway's page over the app, in the window that was opened `ahead` if there is one; null where the browser
 * doesn't allow it, or the member has closed that window.
 */
export function openPayPage(url: string, options: PayPageOptions, ahead: Window | null = null): PayPage | null {
  if (!/^https?:/i.test(url)) {
    ahead?.close();
    return null;
  }
  if (isPhone) return openOnPhone(url, options);
  const page = ahead ?? openPayWindow();
  return page && !page.closed ? leadTo(page, url, options.endings) : null;
}

function openOnPhone(url: string, { title, question, pageQuestion, endings }: PayPageOptions): PayPage {
  let isReached = false;
  const reached = (address: string) => {
    isReached ||= isEnding(address, endings);
    return isReached;
  };
  const ended = showInAppBrowser(url, { title, question: { title, ...question }, pageQuestion, reached }).then(
    () => (isReached ? 'reached' : 'left'),
    () => 'closed' as const,
  );
  return { ended, focus: () => {}, close: () => {} };
}

const LOOK_EVERY = 300;

/** Nothing for a page of another site. */
function addressOf(page: Window): string {
  try {
    return page.location.href;
  } catch {
    return '';
  }
}

function leadTo(page: Window, url: string, endings: readonly string[]): PayPage {
  page.location.replace(url);
  const ended = new Promise<PayPageEnd>((resolve) => {
    const timer = setInterval(() => {
      const isReached = !page.closed && isEnding(addressOf(page), endings);
      if (!page.closed && !isReached) return;
      clearInterval(timer);
      page.close();
      resolve(isReached ? 'reached' : 'closed');
    }, LOOK_EVERY);
  });
  return { ended, focus: () => page.focus(), close: () => page.close() };
}
