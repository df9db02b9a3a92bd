/** Returns the element that this one scrolls in. Null if that is the window itself. */
export function scrollerOf(element: Element): HTMLElement | null {
  let one = element.parentElement;
  while (one && !/auto|scroll/.test(getComputedStyle(one).overflowY)) one = one.parentElement;
  return one;
}
