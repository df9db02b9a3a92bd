import { DOUBLE_TAP } from '@/platform/openOnce';
import styles from './StackView.module.css';

const BUTTON = 'button, a';
const CONTROL = `${BUTTON}, input, select, textarea`;
/** Ticks and likes are turned back as quickly as one likes. */
const SWITCH = '[aria-pressed], [aria-checked], [aria-selected]';
/** A finger comes down again no further away, in pixels. */
const FINGER = 24;
const ROW = 'li, article';
/** Milliseconds for which a list takes no taps once the row that was tapped has gone: the next one lies there now. */
const ROW_GONE = 700;

/**
 * What a tap there means: this very switch, or whatever button reads so, in a row that reads so. In a list that has lost
 * a row, the next one may read the same.
 */
function meaningOf(target: Element): unknown {
  const control = target.closest('label')?.control ?? target.closest(CONTROL);
  if (!control || control.matches(SWITCH)) return control;
  const name = control.getAttribute('aria-label') ?? control.textContent;
  const row = control.closest(ROW);
  return [name, row?.textContent, row?.parentElement?.childElementCount].join('\n');
}

/**
 * The second tap of a double tap presses only what the first one has meant: nothing that reads differently by now, or
 * has come under the finger. The same holds for a key that is pressed twice, or held down. (Over a new page lies a pane
 * at first.) An impatient tap, after a row has gone, reaches none of those that have moved up.
 */
export function ignoreSecondTaps(frame: HTMLElement): () => void {
  /** The row that was tapped last, its list, and when it went from there. */
  let tapped: { row: Element; list: Element; gone: number } | null = null;
  const observer = new MutationObserver(() => {
    if (tapped?.gone === 0 && !tapped.row.isConnected) tapped.gone = performance.now();
  });
  observer.observe(frame, { childList: true, subtree: true });
  const isInLostPlace = (target: Element) =>
    tapped !== null && tapped.gone > 0 && performance.now() - tapped.gone < ROW_GONE && tapped.list.contains(target);

  const none = { meaning: null as unknown, x: 0, y: 0, time: Number.NEGATIVE_INFINITY };
  let last = none;

  /** Whether it comes soon after the last one, and would press something else. A busy phone hears of it late. */
  const isSlip = ({ target, timeStamp }: Event): boolean =>
    timeStamp - last.time < DOUBLE_TAP && meaningOf(target as Element) !== last.meaning;

  function onClick(event: PointerEvent): void {
    const { target, clientX: x, clientY: y, timeStamp: time, pointerType, detail } = event;
    // A mouse counts its clicks itself, and a key has been asked as it went down.
    const isCounted = pointerType === 'mouse' || detail === 0;
    const isSecond = isCounted ? detail > 1 : Math.hypot(x - last.x, y - last.y) < FINGER;
    if ((isSecond && isSlip(event)) || isInLostPlace(target as Element)) {
      event.preventDefault();
      event.stopPropagation();
      return;
    }
    last = { meaning: meaningOf(target as Element), x, y, time };
    const row = (target as Element).closest(ROW);
    tapped = row && { row, list: row.parentElement!, gone: 0 };
  }

  /** On the pane over a new page, a tap would take the focus from its field, and the keyboard with it. */
  function onMouseDown(event: MouseEvent): void {
    if ((event.target as Element).matches(`.${styles.entry}`)) event.preventDefault();
  }

  function onKeyDown(event: KeyboardEvent): void {
    const isPress = (event.key === 'Enter' || event.key === ' ') && (event.target as Element).closest(BUTTON);
    // Whoever has pressed another key in between means the next one, too.
    if (!isPress) last = none;
    else if (event.repeat || isSlip(event)) event.preventDefault();
  }

  const listening = new AbortController();
  const early = { capture: true, signal: listening.signal };
  frame.addEventListener('click', onClick, early);
  frame.addEventListener('mousedown', onMouseDown, early);
  frame.addEventListener('keydown', onKeyDown, early);
  return () => {
    observer.disconnect();
    listening.abort();
  };
}
