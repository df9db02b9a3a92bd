import { scrollerOf } from '@/components/scrollerOf';

/** One observer for each scroller, since a list may have hundreds of rows. */
const observers = new WeakMap<Element | Document, IntersectionObserver>();
const waiting = new WeakMap<Element, () => void>();

function observerOf(scroller: Element | Document): IntersectionObserver {
  const known = observers.get(scroller);
  if (known) return known;
  const observer = new IntersectionObserver(
    (changes) => {
      for (const { target } of changes.filter(({ isIntersecting }) => isIntersecting)) {
        observer.unobserve(target);
        waiting.get(target)?.();
      }
    },
    { root: scroller, rootMargin: '100%' },
  );
  observers.set(scroller, observer);
  return observer;
}

/**
 * Calls back once the element is in view, or no more than a screen away from that. The returned function stops waiting.
 */
export function whenNear(element: Element, callback: () => void): () => void {
  const observer = observerOf(scrollerOf(element) ?? document);
  waiting.set(element, callback);
  observer.observe(element);
  return () => observer.unobserve(element);
}
