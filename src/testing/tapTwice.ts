/** Two taps of a finger at one place, so many milliseconds apart. Each reaches whatever is there at that time. */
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
    // On a busy machine it comes late, as on a busy phone.
    Object.defineProperty(click, 'timeStamp', { value: timeStamp });
    document.elementFromPoint(place.clientX, place.clientY)?.dispatchEvent(click);
  };
  tap(start);
  await new Promise((resolve) => setTimeout(resolve, gap));
  // What moves has arrived by then, and the pane over a new page has lain there as long.
  for (const one of document.getAnimations()) if (one instanceof CSSAnimation) one.currentTime = gap;
  await Promise.all(document.getAnimations().map((one) => one instanceof CSSTransition && one.finished));
  tap(start + gap);
}
