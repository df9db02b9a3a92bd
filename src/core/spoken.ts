import { label } from './LanguageLabels';
import { Observable } from './observable';
import { pauses } from './pauses';

interface Spoken {
  /** Tells the same words, said again, from before. */
  id: number;
  text: string;
}

/** What screen readers say besides what has the focus; `app/` keeps the place where they listen. */
export const spoken = new Observable<Spoken>({ id: 0, text: '' });

/** By then it has been said. Whoever finds it later, at the end of the page, would take it for news. */
const GONE = 6000;

/** Tells those who can't see it what has changed on the page. Whoever can needs no words for that. */
export function announce(text: string): void {
  const said = { id: spoken.value.id + 1, text };
  spoken.set(said);
  setTimeout(() => spoken.value === said && spoken.set({ ...said, text: '' }), GONE);
}

let waits = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Something that the member looks at is on its way. "Loading" is said once, however many parts of a page wait, and not
 * for what is there in a moment. Gives the function that ends it.
 */
export function beginWait(): () => void {
  waits += 1;
  if (waits === 1) timer = setTimeout(() => announce(label('app_str_loading', 'Loading')), pauses.loading);
  return () => {
    waits -= 1;
    if (waits === 0) clearTimeout(timer);
  };
}
