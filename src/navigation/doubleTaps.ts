import { DOUBLE_TAP } from '@/platform/openOnce';
import styles from './StackView.module.css';

const BUTTON = 'button, a';
const CONTROL = `${BUTTON}, input, select, textarea`;
/** Switches, as ticks and likes. They may be turned back at once, so a second tap counts. */
const SWITCH = '[aria-pressed], [aria-checked], [aria-selected]';
/** Pixels between the two taps of a double tap, at most. */
const FINGER = 24;
const ROW = 'li, article';
/** Milliseconds in which a tap itself removes its row, at most. Members then know that the next one moves up. */
const AT_ONCE = 100;
/** Milliseconds for which a list takes no taps after the tapped row has gone: the next row lies there now. */
const ROW_GONE = 400;

/**
 * Returns what a tap there means, to compare two taps: the switch itself, or the texts of the button and its row. The
 * number of rows counts, too: after one has gone, the next may have the same texts.
 */
function meaningOf(target: Element): unknown {
  const control = target.closest('label')?.control ?? target.closest(CONTROL);
  if (!control || control.matches(SWITCH)) return control;
  const name = control.getAttribute('aria-label') ?? control.textContent;
  const row = control.closest(ROW);
  return [name, row?.textContent, row?.parentElement?.childElementCount].join('\n');
}

/**
 * Ignores the second tap of a double tap if it would press something else than the first: another button, or one that
 * reads differently by now. The same holds for a key that is pressed twice, or held down. After a tapped row has gone,
 * its list takes no taps for a moment. (A new page has a pane over it at first, by `StackView.module.css`.) Returns the
 * function that ends this.
 */
export function ignoreSecondTaps(frame: HTMLElement): () => void {
  /** The row that was tapped last, when, its list, and when the row was removed: 0 as long as it is there. */
  let tapped: { row: Element; time: number; list: Element; gone: number } | null = null;
  const observer = new MutationObserver(() => {
    if (tapped?.gone !== 0 || tapped.row.isConnected) return;
    const now = performance.now();
    if (now - tapped.time < AT_ONCE) tapped = null;
    else tapped.gone = now;
  });
  observer.observe(frame, { childList: true, subtree: true });
  const isInLostPlace = (target: Element) =>
    tapped !== null && tapped.gone > 0 && performance.now() - tapped.gone < ROW_GONE && tapped.list.contains(target);

  const none = { meaning: null as unknown, x: 0, y: 0, time: Number.NEGATIVE_INFINITY };
  let last = none;

  /**
   * Whether a tap or key comes soon after the last one, and would press something else. Compares the times of the
   * events, since a busy phone handles them late.
   */
  const isSlip = ({ target, timeStamp }: Event): boolean =>
    timeStamp - last.time < DOUBLE_TAP && meaningOf(target as Element) !== last.meaning;

  function onClick(event: PointerEvent): void {
    const { target, clientX: x, clientY: y, timeStamp: time, pointerType, detail } = event;
    // A mouse counts its clicks itself. A click by key has a `detail` of 0, and `onKeyDown` has checked it.
    const isCounted = pointerType === 'mouse' || detail === 0;
    const isSecond = isCounted ? detail > 1 : Math.hypot(x - last.x, y - last.y) < FINGER;
    if ((isSecond && isSlip(event)) || isInLostPlace(target as Element)) {
      event.preventDefault();
      event.stopPropagation();
      return;
    }
    last = { meaning: meaningOf(target as Element), x, y, time };
    // A card may fill its list item, which is what goes from the list.
    const row = (target as Element).closest('li') ?? (target as Element).closest(ROW);
    tapped = row && { row, time: performance.now(), list: row.parentElement!, gone: 0 };
  }

  /**
   * Keeps the focus where it is if the pane over a new page is tapped. A field would lose it, and a phone its keyboard.
   */
  function onMouseDown(event: MouseEvent): void {
    if ((event.target as Element).matches(`.${styles.entry}`)) event.preventDefault();
  }

  function onKeyDown(event: KeyboardEvent): void {
    const isPress = (event.key === 'Enter' || event.key === ' ') && (event.target as Element).closest(BUTTON);
    // After another key, the next press is meant.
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
