import { label } from './LanguageLabels';
import { Observable } from './observable';
import { pauses } from './pauses';

interface Spoken {
  /** Grows each time, so that the same words can be said again. */
  id: number;
  text: string;
}

/** The text that screen readers read out, wherever the focus is. `app/` draws it for them. */
export const spoken = new Observable<Spoken>({ id: 0, text: '' });

/**
 * Milliseconds until the text is removed. It has been read out by then, and who finds it later would take it for news.
 */
const GONE = 6000;

/** Has screen readers read out what has changed on the page, for members who can't see it. */
export function announce(text: string): void {
  const said = { id: spoken.value.id + 1, text };
  spoken.set(said);
  setTimeout(() => spoken.value === said && spoken.set({ ...said, text: '' }), GONE);
}

let waits = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Has screen readers say "Loading" if this takes long, once however many parts load. Returns the function that ends it.
 */
export function beginWait(): () => void {
  waits += 1;
  if (waits === 1) timer = setTimeout(() => announce(label('app_str_loading', 'Loading')), pauses.loading);
  return () => {
    waits -= 1;
    if (waits === 0) clearTimeout(timer);
  };
}
