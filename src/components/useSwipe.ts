import { type TouchEvent, useRef } from 'react';

/** Pixels that a finger has to move for a swipe. */
const SHORTEST = 60;

/** Whether something under the finger moves sideways by itself: a row, a carousel, the caret of a field. */
function movesSideways(from: Element, frame: Element): boolean {
  for (let node: Element | null = from; node && node !== frame; node = node.parentElement) {
    const { overflowX, touchAction } = getComputedStyle(node);
    if (touchAction === 'pan-y' || node.matches('input, textarea')) return true;
    if (node.scrollWidth > node.clientWidth && /auto|scroll/.test(overflowX)) return true;
  }
  return false;
}

/**
 * Returns the props of an element that can be swiped. `onSwipe` gets 1 for a swipe to the left, which leads on, and -1
 * for one to the right.
 */
export function useSwipe(onSwipe: (step: 1 | -1) => void) {
  const start = useRef<Pick<Touch, 'clientX' | 'clientY'>>(null);
  return {
    // Otherwise some browsers take a swipe for their own way back.
    style: { touchAction: 'pan-y pinch-zoom' },
    onTouchStart({ touches, target, currentTarget }: TouchEvent) {
      const isSwipe = touches.length === 1 && !movesSideways(target as Element, currentTarget);
      start.current = isSwipe ? touches[0]! : null;
    },
    onTouchEnd({ changedTouches }: TouchEvent) {
      const from = start.current;
      const to = changedTouches[0]!;
      if (!from) return;
      start.current = null;
      const aside = to.clientX - from.clientX;
      const isLevel = Math.abs(aside) > 2 * Math.abs(to.clientY - from.clientY);
      if (isLevel && Math.abs(aside) >= SHORTEST) onSwipe(aside < 0 ? 1 : -1);
    },
  };
}
