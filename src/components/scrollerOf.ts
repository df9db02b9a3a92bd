/** What the element scrolls in; null for the window itself. */
export function scrollerOf(element: Element): HTMLElement | null {
  let one = element.parentElement;
  while (one && !/auto|scroll/.test(getComputedStyle(one).overflowY)) one = one.parentElement;
  return one;
}
