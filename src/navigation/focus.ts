import styles from './StackView.module.css';

/** The element that had the focus last in each page, sheet and dialog. */
const lastFocus = new WeakMap<HTMLElement, HTMLElement>();

export function keepFocus(frame: HTMLElement, focused: HTMLElement): void {
  lastFocus.set(frame, focused);
}

/**
 * Moves the focus to the next button when the one that has it is removed, as together with a photo or a post. Otherwise
 * nothing has the focus, and screen readers have nothing to read out. Fields are left out, since a phone would open its
 * keyboard. Returns the function that ends this.
 */
export function passOnFocus(outermost: HTMLElement): () => void {
  const observer = new MutationObserver((changes) => {
    for (const { target, removedNodes, nextSibling } of changes) {
      const page = (target as Element).closest<HTMLElement>(`.${styles.entry}`);
      const gone = page && lastFocus.get(page);
      if (!gone || gone.isConnected || ![...removedNodes].some((node) => node.contains(gone))) continue;
      // The next element may have been removed, too.
      const next = buttonAfter(nextSibling?.isConnected ? nextSibling : target, page) ?? page;
      // A tab's page lies inside that of the dashboard, which remembers the same button.
      for (const frame of document.querySelectorAll<HTMLElement>(`.${styles.entry}`)) {
        if (lastFocus.get(frame) === gone) lastFocus.set(frame, next);
      }
      // If a dialog or the overlay covers the page, the button gets the focus once it can be reached again.
      if (document.activeElement === document.body) next.focus({ preventScroll: true });
    }
  });
  observer.observe(outermost, { childList: true, subtree: true });
  return () => observer.disconnect();
}

/** Returns the first button from this place on. Skips those that can't be reached even if the page is in use. */
function buttonAfter(place: Node, page: HTMLElement): HTMLElement | undefined {
  const isReached = (button: Element) => !button.closest('[inert]') || button.closest('[inert]')!.contains(page);
  return [...page.querySelectorAll<HTMLElement>('button:enabled')].find(
    (button) =>
      (button === place || place.compareDocumentPosition(button) & Node.DOCUMENT_POSITION_FOLLOWING) &&
      isReached(button),
  );
}

/**
 * Moves the focus back to where it was in the entry. In a new one a field that asks for it gets it, or else the
 * heading.
 */
export function focusIn(frame: HTMLElement): void {
  const wanted = lastFocus.get(frame) ?? frame.querySelector<HTMLElement>('[autofocus], [data-autofocus]');
  wanted?.focus({ preventScroll: true });
  // The element may have been removed or disabled since.
  if (document.activeElement !== wanted) {
    const heading = [...frame.querySelectorAll<HTMLElement>('h1[tabindex]')].find(
      (one) => one.closest(`.${styles.entry}`) === frame,
    );
    (heading ?? frame).focus({ preventScroll: true });
  }
  // Outside of fields, the focus leaves an invisible caret that slows down scrolling.
  if (!document.activeElement?.matches('input, textarea')) getSelection()?.removeAllRanges();
}

/** Moves the focus into what is on top. Called when the overlay goes, which has kept the focus away. */
export function focusTop(): void {
  const frames = [...document.querySelectorAll<HTMLElement>(`.${styles.entry}`)];
  const top = frames.findLast((frame) => !frame.closest('[inert]'));
  if (top) focusIn(top);
}

/**
 * Moves the focus to a heading that appears after its page has opened, so that a screen reader says where the member
 * is. Only takes it from the page itself, or from the heading of the placeholder.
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
