import { failureText, successText } from './failures';
import { GivenUp } from './GivenUp';
import { Observable } from './observable';
import type { Loose } from './record';

export interface Message {
  id: number;
  kind: 'toast' | 'snackbar';
  text: string;
  loading: boolean;
  /** A screen reader says the same at its place in the page, and passes over this. */
  isHeard: boolean;
  duration: number;
  /** Tells of something done, wherever the member goes next; the others are about the page in use, and go with it. */
  stays: boolean;
}

/** Why the screen is covered. What only fetches something can be left by a back press. */
interface Waiting {
  giveUp?: () => void;
}
/** The overlay is drawn while there is any. */
export const overlays = new Observable<readonly Waiting[]>([]);

/** The messages still to be read: the first is on screen, the others follow it. */
export const messages = new Observable<readonly Message[]>([]);

const SHORT = 2500;
const LONG = 4500;
/** What warns of sending something twice has two sentences, and is said only once: longer texts stay longer. */
const longFor = (text: string) => Math.max(LONG, 75 * text.length);
/** So many letters are read at a glance. */
const A_LINE = 80;
/** How long a message stays once another waits: that one answers what the member has just done. */
const MAKING_ROOM = 1500;
let lastId = 0;

function say(
  kind: Message['kind'],
  text: string,
  duration: number,
  { loading = false, isHeard = false, stays = false }: Partial<Message> = {},
): void {
  // A member who taps again and again is told once.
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

/** What any screen may ask the app for; `app/` draws it. */
export const MyApp = {
  showLoading(): void {
    shown.push(cover({}));
  },
  /** Takes back one `showLoading`; it can't close anything else. */
  hideLoading(): void {
    shown.pop()?.();
  },
  /** Takes back every cover: whoever waits for something has to be reached now. */
  uncover(): void {
    shown.length = 0;
    overlays.set([]);
  },
  showToast(text: string, { long = false } = {}): void {
    say('toast', text, long ? LONG : SHORT);
  },
  showSnackBar(text: string, { loading = false, isHeard = false } = {}): void {
    // What the app is busy with now can't wait behind what was said before.
    if (loading) MyApp.hideMessage();
    say('snackbar', text, longFor(text), { loading, isHeard });
  },
  /** Tells that something is done, in the back end's words where it has any. */
  showSuccess(said: Loose, kind: Message['kind'] = 'snackbar'): void {
    const text = successText(said);
    const isShort = kind === 'toast' && text.length < A_LINE;
    say(kind, text, isShort ? SHORT : LONG, { stays: true });
  },
  /** Tells the member why something failed, unless they left it themselves. */
  showFailure(error: unknown): void {
    if (!(error instanceof GivenUp)) MyApp.showSnackBar(failureText(error));
  },
  hideMessage(): void {
    messages.set([]);
  },
  /** What this was about is gone. */
  removeMessage(text: string): void {
    keepOnly((message) => message.text !== text);
  },
  /** The member goes to another page: what was said about this one is over. */
  removePageMessages(): void {
    keepOnly(({ stays }) => stays);
  },
  /** What the app was busy with is over. */
  removeBusyMessages(): void {
    keepOnly(({ loading }) => !loading);
  },
  hideKeyboard(): void {
    const inUse = document.activeElement;
    // A button keeps the focus, so that whoever pressed it by key can do so again.
    if (inUse instanceof HTMLElement && !inUse.matches('button')) inUse.blur();
  },
};

interface Cover {
  /** A back press leaves what only fetches something, or sends a picture; the work then fails with `GivenUp`. */
  backCancels?: boolean;
}

/** Covers the screen until the promise has settled. */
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
 * What a button does: runs the work under the overlay, and tells the member of any failure. The answer is
 * whether it succeeded.
 */
export async function act(work: () => Promise<unknown>, options: Cover = {}): Promise<boolean> {
  // What the last try was told is over.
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
 * What a button has to fetch before it goes on: null where it fails, which the member is told, and where they went
 * back instead of waiting. What it opens belongs behind this: inside `act` it would open for those who left, too.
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

/** A back press while the screen is covered. True means that it has been dealt with: a change goes on to its end. */
export function giveUpWaiting(): boolean {
  if (overlays.value.some(({ giveUp }) => !giveUp)) return true;
  for (const { giveUp } of overlays.value) giveUp!();
  return false;
}
