import { DOUBLE_TAP } from '@/platform/openOnce';
import styles from './StackView.module.css';

const BUTTON = 'button, a';
const CONTROL = `${BUTTON}, label, input, select, textarea`;
/** Ticks and likes are turned back as quickly as one likes. */
const SWITCH = '[aria-pressed], [aria-checked], [aria-selected]';
/** What is off for a moment: the style sheet lets no tap reach it. */
const OFF = 'data-just-changed';

const clocks = new WeakMap<Element, Animation>();
function turnOff(element: Element): void {
  clocks.get(element)?.cancel();
  element.setAttribute(OFF, '');
  // A timer that ends with what the member sees.
  const clock = element.animate(null, DOUBLE_TAP);
  clock.onfinish = () => element.removeAttribute(OFF);
  clocks.set(element, clock);
}

/** What a button says it does. Numbers in it don't matter. */
const wordsOf = (control: Element): string =>
  (control.getAttribute('aria-label') ?? control.textContent).replace(/\d/g, '');

/** The lists that have lost a row which could be tapped: others like it have moved. */
function movedLists(changes: MutationRecord[]): Set<Element> {
  const lists = new Set<Element>();
  const added = new Set(changes.flatMap(({ addedNodes }) => [...addedNodes]));
  for (const { target, removedNodes } of changes) {
    for (const gone of removedNodes) {
      if (!(gone instanceof HTMLElement) || gone.isConnected || gone.matches(`.${styles.entry}`)) continue;
      if (!gone.matches(CONTROL) && !gone.querySelector(CONTROL)) continue;
      const list = target as Element;
      const isAlike = (row: Element) => row.tagName === gone.tagName && row.className === gone.className;
      if ([...list.children].some((row) => !added.has(row) && isAlike(row))) lists.add(list);
    }
  }
  return lists;
}

interface Tap {
  control: Element;
  words: string;
  entry: Element | null;
  /** Where it stood. */
  box: DOMRect;
  x: number;
  y: number;
  time: number;
}

const isWithin = ({ clientX, clientY }: MouseEvent, { left, right, top, bottom }: DOMRect): boolean =>
  clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;

/**
 * The second tap of a double tap presses nothing that the first one has brought under the finger: neither a button
 * that reads differently now, nor what stands in its place, nor rows that have moved because another one went. For half
 * a second they take no taps. (What a new page shows is covered by its style.) Whatever stays as it was can be tapped
 * as quickly as one likes, and so can switches. The same holds for a key that is pressed twice, or held down.
 */
export function ignoreSecondTaps(frame: HTMLElement): () => void {
  let last: Tap | null = null;
  const isRecent = ({ time }: Tap) => performance.now() - time < DOUBLE_TAP;
  /** Something has opened or closed since, which looks after itself. */
  const isElsewhere = ({ entry }: Tap) => !entry?.isConnected || frame.contains(entry.closest('[inert]'));

  function isSecond(tap: Tap, event: PointerEvent, control: Element | null): boolean {
    if (event.detail === 0 || control === tap.control) return false;
    if (isElsewhere(tap)) {
      // Page after page is left by the same place.
      if (control && wordsOf(control) === tap.words) return false;
    } else if (tap.control.hasAttribute(OFF) && isWithin(event, tap.control.getBoundingClientRect())) {
      // It went through what is off to whatever lies below.
      return true;
    }
    // A tap on a field's label reaches the field as well.
    if (tap.control instanceof HTMLLabelElement && tap.control.control === event.target) return false;
    // What still moves in under a finger may not have changed at all. A mouse is aimed anew.
    return event.pointerType !== 'mouse' && isRecent(tap) && isWithin(event, tap.box);
  }

  function onClick(event: PointerEvent): void {
    const control = (event.target as Element).closest(CONTROL);
    if (last && isSecond(last, event, control)) {
      event.preventDefault();
      event.stopPropagation();
      return;
    }
    last = control && {
      control,
      words: wordsOf(control),
      entry: control.closest(`.${styles.entry}`),
      box: control.getBoundingClientRect(),
      x: event.clientX,
      y: event.clientY,
      time: performance.now(),
    };
  }

  function onKeyDown(event: KeyboardEvent): void {
    // Whoever has pressed another key in between means the next one, too.
    if (event.key !== 'Enter' && event.key !== ' ') last = null;
    const button = (event.target as Element).closest(BUTTON);
    if (!button) return;
    const isSecondPress = last && (button.closest(`[${OFF}]`) || (button !== last.control && isRecent(last)));
    if (event.repeat || isSecondPress) event.preventDefault();
  }

  /** Rows that go while somebody types are a search's. */
  function onTyping(): void {
    last = null;
  }

  function onChange(changes: MutationRecord[]): void {
    if (!last) return;
    for (const list of movedLists(changes)) turnOff(list);
    if (isElsewhere(last)) return;
    const { control, words, x, y } = last;
    last.words = wordsOf(control);
    if (control.isConnected && last.words !== words && control.matches(BUTTON) && !control.matches(SWITCH)) {
      turnOff(control);
    } else if (isRecent(last) || !control.isConnected) {
      const inPlace = document.elementFromPoint(x, y)?.closest(CONTROL);
      if (inPlace && inPlace !== control) turnOff(inPlace);
      if (!isRecent(last)) last = null;
    }
  }
  const observer = new MutationObserver(onChange);
  observer.observe(frame, { subtree: true, childList: true, characterData: true, attributeFilter: ['aria-label'] });

  frame.addEventListener('click', onClick, true);
  frame.addEventListener('keydown', onKeyDown, true);
  frame.addEventListener('beforeinput', onTyping, true);
  return () => {
    observer.disconnect();
    frame.removeEventListener('click', onClick, true);
    frame.removeEventListener('keydown', onKeyDown, true);
    frame.removeEventListener('beforeinput', onTyping, true);
  };
}
