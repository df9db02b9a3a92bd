import { isPhone } from './device';
import { type LeaveQuestion, showInAppBrowser } from './inAppBrowser';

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
  /** The addresses that end a payment begin with one of these. */
  endings: readonly string[];
}

/** Gateways carry the way back in their own address, so only its beginning counts. */
const isEnding = (address: string, endings: readonly string[]) => endings.some((ending) => address.startsWith(ending));

/** Opens the gateway's page over the app; null where the browser doesn't allow it. */
export function openPayPage(url: string, options: PayPageOptions): PayPage | null {
  if (!/^https?:/i.test(url)) return null;
  return isPhone ? openOnPhone(url, options) : openWindow(url, options.endings);
}

function openOnPhone(url: string, { title, question, endings }: PayPageOptions): PayPage {
  let isReached = false;
  const reached = (address: string) => {
    isReached ||= isEnding(address, endings);
    return isReached;
  };
  const ended = showInAppBrowser(url, { title, question, reached }).then(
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

function openWindow(url: string, endings: readonly string[]): PayPage | null {
  const page = window.open('about:blank', '_blank', 'width=460,height=720');
  if (!page) return null;
  // A page that knows who has opened it could put another one, such as a false sign-in, in the app's place.
  page.opener = null;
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
