import { Observable } from './observable';

export interface Message {
  id: number;
  kind: 'toast' | 'snackbar';
  text: string;
  loading: boolean;
}

/** How many requests cover the screen; the overlay is drawn while it is above zero. */
export const loadingCount = new Observable(0);
/** The one message on screen; a new one takes the place of the old. */
export const message = new Observable<Message | null>(null);

const SHORT = 2500;
const LONG = 4500;
let lastId = 0;

function say(kind: Message['kind'], text: string, duration: number, loading = false): void {
  if (text === '') return;
  const id = ++lastId;
  message.set({ id, kind, text, loading });
  setTimeout(() => message.value?.id === id && message.set(null), duration);
}

/** What any screen may ask the app for; `app/` draws it. */
export const MyApp = {
  showLoading(): void {
    loadingCount.set(loadingCount.value + 1);
  },
  /** Takes back one `showLoading`; it can't close anything else. */
  hideLoading(): void {
    loadingCount.set(Math.max(0, loadingCount.value - 1));
  },
  showToast(text: string, { long = false } = {}): void {
    say('toast', text, long ? LONG : SHORT);
  },
  showSnackBar(text: string, { loading = false } = {}): void {
    say('snackbar', text, LONG, loading);
  },
  hideMessage(): void {
    message.set(null);
  },
  hideKeyboard(): void {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
};

/** Covers the screen until the promise has settled. */
export async function withLoading<T>(work: Promise<T>): Promise<T> {
  MyApp.showLoading();
  try {
    return await work;
  } finally {
    MyApp.hideLoading();
  }
}
