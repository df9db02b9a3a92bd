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

/** A tap on a field's label is one on the field. */
const controlOf = (element: Element): Element | null => element.closest('label')?.control ?? element.closest(CONTROL);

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
  entry: Element;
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
 * a second they take no taps. (Over a new page lies a pane.) Whatever stays as it was can be tapped as quickly as one
 * likes, and so can switches. The same holds for a key that is pressed twice, or held down.
 */
export function ignoreSecondTaps(frame: HTMLElement): () => void {
  let last: Tap | null = null;
  const isRecent = ({ time }: Tap, now = performance.now()) => now - time < DOUBLE_TAP;
  /** A page, sheet or dialog has opened or closed since. */
  const isElsewhere = ({ entry }: Tap) => !entry.isConnected || frame.contains(entry.closest('[inert]'));

  function isSecond(tap: Tap, event: PointerEvent, control: Element | null): boolean {
    if (event.detail === 0 || control === tap.control) return false;
    if (isElsewhere(tap)) {
      // Page after page is left by the same place.
      if (control && wordsOf(control) === tap.words) return false;
    } else if (tap.control.hasAttribute(OFF) && isWithin(event, tap.control.getBoundingClientRect())) {
      // It went through what is off to whatever lies below.
      return true;
    }
    // What only moves in under a finger isn't off. A mouse is aimed anew.
    // On a phone that is busy, the tap itself is older than its turn.
    return event.pointerType !== 'mouse' && isRecent(tap, event.timeStamp) && isWithin(event, tap.box);
  }

  function onClick(event: PointerEvent): void {
    const target = event.target as Element;
    const control = controlOf(target);
    if (last && isSecond(last, event, control)) {
      event.preventDefault();
      event.stopPropagation();
      return;
    }
    last = control && {
      control,
      words: wordsOf(control),
      entry: control.closest(`.${styles.entry}`)!,
      box: target.closest(CONTROL)!.getBoundingClientRect(),
      x: event.clientX,
      y: event.clientY,
      time: event.timeStamp,
    };
  }

  /** On the pane over a new page, a tap would take the focus from its field, and the keyboard with it. */
  function onMouseDown(event: MouseEvent): void {
    if ((event.target as Element).matches(`.${styles.entry}`)) event.preventDefault();
  }

  function onKeyDown(event: KeyboardEvent): void {
    if (event.key !== 'Enter' && event.key !== ' ') {
      // Whoever has pressed another key in between means the next one, too.
      last = null;
      return;
    }
    const button = (event.target as Element).closest(BUTTON);
    if (!button) return;
    const isSecondPress =
      last && (button.closest(`[${OFF}]`) || (button !== last.control && isRecent(last, event.timeStamp)));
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
      if (inPlace && controlOf(inPlace) !== control) turnOff(inPlace);
      if (!isRecent(last)) last = null;
    }
  }
  const observer = new MutationObserver(onChange);
  observer.observe(frame, { subtree: true, childList: true, characterData: true, attributeFilter: ['aria-label'] });

  const listeners = { click: onClick, mousedown: onMouseDown, keydown: onKeyDown, beforeinput: onTyping };
  for (const [name, listener] of Object.entries(listeners)) {
    frame.addEventListener(name, listener as EventListener, true);
  }
  return () => {
    observer.disconnect();
    for (const [name, listener] of Object.entries(listeners)) {
      frame.removeEventListener(name, listener as EventListener, true);
    }
  };
}
