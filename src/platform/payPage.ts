import { isPhone } from './device';
import { type LeaveQuestion, type PageQuestion, showInAppBrowser } from './inAppBrowser';

/**
 * How the gateway's page was closed: it `reached` an address that ends a payment, the member `left` it after a
 * question, or they `closed` its window.
 */
export type PayPageEnd = 'reached' | 'left' | 'closed';

export interface PayPage {
  ended: Promise<PayPageEnd>;
  focus: () => void;
  close: () => void;
}

interface PayPageOptions {
  title: string;
  /** Asked when the member leaves the page, where the system can ask. */
  question: LeaveQuestion;
  pageQuestion?: PageQuestion;
  /** How the addresses begin that end a payment. */
  endings: readonly string[];
}

/**
 * Whether an address ends the payment. Only its beginning counts: the gateway's own address contains such an address,
 * too.
 */
const isEnding = (address: string, endings: readonly string[]) => endings.some((ending) => address.startsWith(ending));

/**
 * Opens an empty window that shows `text`, for `openPayPage` to use. Browsers open windows only during a tap, when the
 * gateway's address isn't known yet. If none comes, the caller closes the window. Null on phones, which need none, and
 * if the browser refuses.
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

/**
 * Shows a text as large as the window allows. In fixed sizes it would be tiny on phones, which draw such a page as wide
 * as a computer's.
 */
function showText(page: Document, text: string): void {
  page.title = text;
  page.body.textContent = text;
  page.body.style.cssText = 'display: grid; place-content: center; height: 90vh; font: 5vmin sans-serif';
}

/**
 * Opens the gateway's page over the app, in the window `ahead` if there is one. Null if the browser refuses, or if the
 * member has closed that window.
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

/** Returns the address of the page in a window. Empty if it belongs to another site. */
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
