import { type RefObject, useContext, useEffect, useRef } from 'react';
import { PlaceContext, useClose } from '@/navigation/hooks';

/** Pixels that a finger may tremble before it drags. */
const SLOP = 6;
/** Pixels per millisecond. A faster flick closes the sheet, however short it is. */
const FLICK = 0.5;

/** Whether something between the finger and the panel is scrolled, so that a pull down scrolls it back. */
function isScrolled(from: Element, panel: Element): boolean {
  for (let node: Element | null = from; node; node = node === panel ? null : node.parentElement) {
    if (node.scrollTop > 0) return true;
  }
  return false;
}

/** Lets a finger pull a sheet down to close it. Returns false if it can't be pulled, since it has to be answered. */
export function useDragToClose(ref: RefObject<HTMLElement | null>): boolean {
  const { stack, id } = useContext(PlaceContext);
  const close = useRef(useClose());
  const entry = stack.entries.value.find((one) => one.id === id);
  const isDraggable = entry?.kind === 'sheet' && entry.dismissible;

  useEffect(() => {
    const panel = ref.current;
    if (!panel || !isDraggable) return;
    let start: { y: number; time: number } | undefined;
    let distance = 0;

    function touch(event: TouchEvent): void {
      // A second finger ends the pull of the first.
      panel!.style.translate = '';
      const touched = event.target as Element;
      const isBusy = event.touches.length > 1 || touched.closest('input, textarea') || isScrolled(touched, panel!);
      start = isBusy ? undefined : { y: event.touches[0]!.clientY, time: event.timeStamp };
      distance = 0;
    }
    function move(event: TouchEvent): void {
      if (!start) return;
      const pulled = event.touches[0]!.clientY - start.y;
      if (distance === 0 && pulled < -SLOP) start = undefined;
      if (!start || (distance === 0 && pulled < SLOP)) return;
      // Keeps the browser from scrolling along.
      if (event.cancelable) event.preventDefault();
      distance = Math.max(1, pulled);
      panel!.style.translate = `0 ${distance}px`;
    }
    function release(event: TouchEvent): void {
      if (!start || distance === 0) return;
      const speed = distance / Math.max(1, event.timeStamp - start.time);
      start = undefined;
      if (event.type === 'touchend' && (distance > panel!.offsetHeight / 3 || speed > FLICK)) {
        close.current();
        return;
      }
      panel!.animate({ translate: [`0 ${distance}px`, '0'] }, { duration: 180, easing: 'ease-out' });
      panel!.style.translate = '';
    }

    panel.addEventListener('touchstart', touch, { passive: true });
    panel.addEventListener('touchmove', move, { passive: false });
    panel.addEventListener('touchend', release);
    panel.addEventListener('touchcancel', release);
    return () => {
      panel.removeEventListener('touchstart', touch);
      panel.removeEventListener('touchmove', move);
      panel.removeEventListener('touchend', release);
      panel.removeEventListener('touchcancel', release);
    };
  }, [ref, isDraggable]);

  return isDraggable;
}
