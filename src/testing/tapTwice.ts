/**
 * Taps twice with a finger at the element's place, `gap` milliseconds apart. Each tap reaches whatever is there by
 * then.
 */
export async function tapTwice(element: Element, gap: number): Promise<void> {
  const { x, y, width, height } = element.getBoundingClientRect();
  const place = { clientX: x + width / 2, clientY: y + height / 2 };
  const start = performance.now();
  const tap = (timeStamp: number) => {
    const click = new PointerEvent('click', {
      ...place,
      pointerType: 'touch',
      bubbles: true,
      cancelable: true,
      detail: 1,
    });
    // The time at which the finger taps. On a busy machine, the app gets the tap later.
    Object.defineProperty(click, 'timeStamp', { value: timeStamp });
    document.elementFromPoint(place.clientX, place.clientY)?.dispatchEvent(click);
  };
  tap(start);
  await new Promise((resolve) => setTimeout(resolve, gap));
  // Moves animations to where they are after `gap` milliseconds, also that of the pane over a new page. Transitions are
  // over by then.
  for (const one of document.getAnimations()) if (one instanceof CSSAnimation) one.currentTime = gap;
  await Promise.all(document.getAnimations().map((one) => one instanceof CSSTransition && one.finished));
  tap(start + gap);
}
