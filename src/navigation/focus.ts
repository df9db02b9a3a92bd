import styles from './StackView.module.css';

/** What had the focus last in each entry. */
const lastFocus = new WeakMap<HTMLElement, HTMLElement>();
/** And in all of them. */
let latest: HTMLElement | undefined;

export function keepFocus(frame: HTMLElement, focused: HTMLElement): void {
  lastFocus.set(frame, focused);
  latest = focused;
}

/**
 * A button may take itself away, as the one that removes a photo. Then the next one on its page has the focus, which
 * would be nowhere, with nothing to read out. Never a field: a phone would open its keyboard.
 */
export function passOnFocus(outermost: HTMLElement): () => void {
  const observer = new MutationObserver((changes) => {
    if (!latest || latest.isConnected || document.activeElement !== document.body) return;
    const change = changes.find(({ removedNodes }) => [...removedNodes].some((node) => node.contains(latest!)));
    latest = undefined;
    const gap = change?.nextSibling ?? change?.target;
    const frame = (change?.target as Element | undefined)?.closest<HTMLElement>(`.${styles.entry}`);
    if (!gap?.isConnected || !frame || frame.closest('[inert]')) return;
    const isNext = (button: Element) =>
      button === gap || gap.compareDocumentPosition(button) & Node.DOCUMENT_POSITION_FOLLOWING;
    const buttons = [...frame.querySelectorAll<HTMLElement>('button:enabled:not([inert], [inert] *)')];
    (buttons.find(isNext) ?? frame).focus({ preventScroll: true });
  });
  observer.observe(outermost, { childList: true, subtree: true });
  return () => observer.disconnect();
}

/** Moves the focus to where it was in the entry, or to what wants it first: a field, or else the entry as a whole. */
export function focusIn(frame: HTMLElement, whole = frame): void {
  const wanted = lastFocus.get(frame) ?? frame.querySelector<HTMLElement>('[autofocus], [data-autofocus]');
  wanted?.focus({ preventScroll: true });
  // What had it may have gone, or be off now.
  if (document.activeElement !== wanted) whole.focus({ preventScroll: true });
  // Elsewhere than in a field the focus leaves a caret that nobody sees, but that slows each step of scrolling.
  if (!document.activeElement?.matches('input, textarea')) getSelection()?.removeAllRanges();
}

/** For what has opened, or is on top again, while the focus couldn't reach it. */
export function focusTop(): void {
  const frames = [...document.querySelectorAll<HTMLElement>(`.${styles.entry}`)];
  const top = frames.findLast((frame) => !frame.closest('[inert]'));
  if (top) focusIn(top);
}

/** Names the page by its heading: a screen reader says it as the focus comes into the page. */
export function nameFrame(heading: HTMLElement): void {
  const frame = heading.closest<HTMLElement>(`.${styles.entry}`);
  if (!frame) return;
  frame.setAttribute('role', 'group');
  frame.setAttribute('aria-labelledby', heading.id);
  if (document.activeElement !== frame) return;
  // The page had to load first: it got the focus before it had a name to be told.
  lastFocus.delete(frame);
  heading.tabIndex = -1;
  focusIn(frame, heading);
}
