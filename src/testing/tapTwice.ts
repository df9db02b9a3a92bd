/** Two taps of a finger at one place, so many milliseconds apart. Each reaches whatever is there at that time. */
export async function tapTwice(element: Element, gap: number): Promise<void> {
  const { x, y, width, height } = element.getBoundingClientRect();
  const place = { clientX: x + width / 2, clientY: y + height / 2 };
  const tap = () => {
    const click = new PointerEvent('click', {
      ...place,
      pointerType: 'touch',
      bubbles: true,
      cancelable: true,
      detail: 1,
    });
    document.elementFromPoint(place.clientX, place.clientY)?.dispatchEvent(click);
  };
  tap();
  await new Promise((resolve) => setTimeout(resolve, gap));
  tap();
}
