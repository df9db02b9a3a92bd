import { failureText, successText } from './failures';
import { GivenUp } from './GivenUp';
import { Observable } from './observable';
import type { Loose } from './record';

export interface Message {
  id: number;
  kind: 'toast' | 'snackbar';
  text: string;
  loading: boolean;
  /** Whether screen readers skip the message, as the page itself tells them the same. */
  isHeard: boolean;
  duration: number;
  /**
   * Whether the message stays when the member goes to another page, as that of a success does. Others are about their
   * page, and go with it.
   */
  stays: boolean;
}

/** A reason to cover the screen. If it has `giveUp`, a back press ends the wait. */
interface Waiting {
  giveUp?: () => void;
}
/** All that covers the screen now. The overlay is drawn while there is any. */
export const overlays = new Observable<readonly Waiting[]>([]);

/** The messages still to be read: the first is on screen, the others follow it. */
export const messages = new Observable<readonly Message[]>([]);

const SHORT = 2500;
const LONG = 4500;
/**
 * Milliseconds for a message: longer texts stay longer. The warning of sending something twice has two sentences, and
 * shows only once.
 */
const longFor = (text: string) => Math.max(LONG, 75 * text.length);
/** Letters that are read at a glance. A message with more of them stays longer. */
const A_LINE = 80;
/** Milliseconds that a message stays once another one waits, which is about what the member has just done. */
const MAKING_ROOM = 1500;
let lastId = 0;

function say(
  kind: Message['kind'],
  text: string,
  duration: number,
  { loading = false, isHeard = false, stays = false }: Partial<Message> = {},
): void {
  // If the member taps again and again, the same message shows once.
  if (text === '' || messages.value.some((message) => message.text === text)) return;
  const [onView] = messages.value;
  messages.set([...messages.value, { id: ++lastId, kind, text, loading, isHeard, duration, stays }]);
  if (onView) setTimeout(endOf(onView), MAKING_ROOM);
  else showFirst();
}

function showFirst(): void {
  const [first] = messages.value;
  if (first) setTimeout(endOf(first), messages.value.length > 1 ? MAKING_ROOM : first.duration);
}

function keepOnly(isKept: (message: Message) => boolean): void {
  const [first] = messages.value;
  const left = messages.value.filter(isKept);
  if (left.length === messages.value.length) return;
  messages.set(left);
  if (left[0] !== first) showFirst();
}

const endOf = (message: Message) => () => {
  if (messages.value[0] !== message) return;
  messages.set(messages.value.slice(1));
  showFirst();
};

function cover(waiting: Waiting): () => void {
  overlays.set([...overlays.value, waiting]);
  return () => overlays.set(overlays.value.filter((one) => one !== waiting));
}

const shown: (() => void)[] = [];

/** Messages and the loading overlay, for any screen. `app/` draws them. */
export const MyApp = {
  showLoading(): void {
    shown.push(cover({}));
  },
  /** Ends one `showLoading`. Nothing else that covers the screen is removed. */
  hideLoading(): void {
    shown.pop()?.();
  },
  /** Removes all that covers the screen, whatever still runs: the sign-in that opens now must be usable. */
  uncover(): void {
    shown.length = 0;
    overlays.set([]);
  },
  showToast(text: string, { long = false } = {}): void {
    say('toast', text, long ? LONG : SHORT);
  },
  showSnackBar(text: string, { loading = false, isHeard = false } = {}): void {
    // A message with a spinner shows at once, and not after all earlier ones.
    if (loading) MyApp.hideMessage();
    say('snackbar', text, longFor(text), { loading, isHeard });
  },
  /** Tells that something is done, in the back end's words where it has any. */
  showSuccess(said: Loose, kind: Message['kind'] = 'snackbar'): void {
    const text = successText(said);
    const isShort = kind === 'toast' && text.length < A_LINE;
    say(kind, text, isShort ? SHORT : LONG, { stays: true });
  },
  /** Tells the member why something failed. Says nothing if they went back themselves. */
  showFailure(error: unknown): void {
    if (!(error instanceof GivenUp)) MyApp.showSnackBar(failureText(error));
  },
  hideMessage(): void {
    messages.set([]);
  },
  /** Removes the message with this text. */
  removeMessage(text: string): void {
    keepOnly((message) => message.text !== text);
  },
  /** Removes the messages about the page that the member leaves. Those of `showSuccess` stay. */
  removePageMessages(): void {
    keepOnly(({ stays }) => stays);
  },
  /** Removes the messages with a spinner. */
  removeBusyMessages(): void {
    keepOnly(({ loading }) => !loading);
  },
  hideKeyboard(): void {
    const inUse = document.activeElement;
    // A button keeps the focus, so that it can be pressed again by key.
    if (inUse instanceof HTMLElement && !inUse.matches('button')) inUse.blur();
  },
};

interface Cover {
  /**
   * Whether a back press ends the wait, which then throws `GivenUp`. Only for work that loads something or sends a
   * picture.
   */
  backCancels?: boolean;
}

/** Covers the screen until the work has ended, and returns its result. */
export async function withLoading<T>(work: Promise<T>, { backCancels = false }: Cover = {}): Promise<T> {
  let giveUp: Waiting['giveUp'];
  const left = new Promise<never>((_, reject) => {
    if (backCancels) giveUp = () => reject(new GivenUp());
  });
  const uncover = cover({ giveUp });
  try {
    return await Promise.race([work, left]);
  } finally {
    uncover();
  }
}

/**
 * Does what a button is for: runs the work under the overlay, and tells the member if it fails. Returns whether it
 * worked.
 */
export async function act(work: () => Promise<unknown>, options: Cover = {}): Promise<boolean> {
  // Messages about the last try no longer hold.
  MyApp.hideMessage();
  try {
    await withLoading(work(), options);
    return true;
  } catch (error) {
    MyApp.showFailure(error);
    return false;
  }
}

/**
 * Loads what a button needs before it opens something. Null if that fails, which the member is told, or if they go back
 * instead of waiting. Open things after this call: inside `act` they would open even for members who went back.
 */
export async function fetchOrTell<T>(request: () => Promise<T>): Promise<T | null> {
  let result: T | null = null;
  const isThere = await act(
    async () => {
      result = await request();
    },
    { backCancels: true },
  );
  return isThere ? result : null;
}

/**
 * Handles a back press while the screen is covered: ends the waits that it may end. True if something else covers the
 * screen, as a change being sent: the press then does nothing more.
 */
export function giveUpWaiting(): boolean {
  if (overlays.value.some(({ giveUp }) => !giveUp)) return true;
  for (const { giveUp } of overlays.value) giveUp!();
  return false;
}
