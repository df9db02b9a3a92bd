import styles from './StackView.module.css';

/** What had the focus last in each entry. */
const lastFocus = new WeakMap<HTMLElement, HTMLElement>();

export function keepFocus(frame: HTMLElement, focused: HTMLElement): void {
  lastFocus.set(frame, focused);
}

/**
 * A button may go with what it removes, as a photo or a post. Then the next one on its page has the focus, which would
 * be nowhere, with nothing to read out. Never a field: a phone would open its keyboard.
 */
export function passOnFocus(outermost: HTMLElement): () => void {
  const observer = new MutationObserver((changes) => {
    for (const { target, removedNodes, nextSibling } of changes) {
      const page = (target as Element).closest<HTMLElement>(`.${styles.entry}`);
      const gone = page && lastFocus.get(page);
      if (!gone || gone.isConnected || ![...removedNodes].some((node) => node.contains(gone))) continue;
      // What came next may have gone with it.
      const next = buttonAfter(nextSibling?.isConnected ? nextSibling : target, page) ?? page;
      // A tab's page stands in the dashboard's, which remembers the same button.
      for (const frame of document.querySelectorAll<HTMLElement>(`.${styles.entry}`)) {
        if (lastFocus.get(frame) === gone) lastFocus.set(frame, next);
      }
      // Below a question or while something is sent, it waits until the page can be reached again.
      if (document.activeElement === document.body) next.focus({ preventScroll: true });
    }
  });
  observer.observe(outermost, { childList: true, subtree: true });
  return () => observer.disconnect();
}

/** The first button from there on that can be reached once its page can. */
function buttonAfter(place: Node, page: HTMLElement): HTMLElement | undefined {
  const isReached = (button: Element) => !button.closest('[inert]') || button.closest('[inert]')!.contains(page);
  return [...page.querySelectorAll<HTMLElement>('button:enabled')].find(
    (button) =>
      (button === place || place.compareDocumentPosition(button) & Node.DOCUMENT_POSITION_FOLLOWING) &&
      isReached(button),
  );
}

/** Moves the focus to where it was in the entry, or to what wants it first: a field, or else the page's heading. */
export function focusIn(frame: HTMLElement): void {
  const wanted = lastFocus.get(frame) ?? frame.querySelector<HTMLElement>('[autofocus], [data-autofocus]');
  wanted?.focus({ preventScroll: true });
  // What had it may have gone, or be off now.
  if (document.activeElement !== wanted) {
    const heading = [...frame.querySelectorAll<HTMLElement>('h1[tabindex]')].find(
      (one) => one.closest(`.${styles.entry}`) === frame,
    );
    (heading ?? frame).focus({ preventScroll: true });
  }
  // Elsewhere than in a field the focus leaves a caret that nobody sees, but that slows each step of scrolling.
  if (!document.activeElement?.matches('input, textarea')) getSelection()?.removeAllRanges();
}

/** For what has opened, or is on top again, while the focus couldn't reach it. */
export function focusTop(): void {
  const frames = [...document.querySelectorAll<HTMLElement>(`.${styles.entry}`)];
  const top = frames.findLast((frame) => !frame.closest('[inert]'));
  if (top) focusIn(top);
}

/**
 * For a heading that comes after its page has opened: it takes the focus from the page, or from the heading of the
 * placeholder, so that a screen reader says where the member is.
 */
export function focusHeading(heading: HTMLElement): void {
  const frame = heading.closest<HTMLElement>(`.${styles.entry}`);
  if (!frame) return;
  const before = lastFocus.get(frame);
  const isAnother = document.activeElement === document.body && before?.matches('h1') && !before.isConnected;
  if (document.activeElement !== frame && !isAnother) return;
  lastFocus.delete(frame);
  focusIn(frame);
}
