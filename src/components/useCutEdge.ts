import { type RefObject, useLayoutEffect, useRef } from 'react';

/** Pixels of a button that have to lie at each side of the edge for the button to look cut. */
const LEAST_PART = 28;
const MOST_WIDER = 60;

/**
 * Returns how many pixels wider each button has to be for the edge of the row to cut one of them. `room` is the width
 * of the row. 0 if all buttons fit, or if no width helps.
 */
function widerBy(widths: readonly number[], side: number, gap: number, room: number): number {
  const end = widths.reduce((left, width) => left + width + gap, side - gap);
  if (end <= room) return 0;
  for (let wider = 0; wider <= MOST_WIDER; wider++) {
    let left = side;
    for (const width of widths) {
      const right = left + width + wider;
      // The edge has to cut the words, too, and half of what makes a button wider stands after them.
      if (room - left >= LEAST_PART && right - room >= LEAST_PART + wider / 2) return wider;
      left = right + gap;
    }
  }
  return 0;
}

/**
 * For a box around a sideways row of buttons. Sets `--wider`, by which each button grows, so that the edge cuts the
 * last one in view and shows that the row goes on.
 */
export function useCutEdge(): RefObject<HTMLDivElement | null> {
  const box = useRef<HTMLDivElement>(null);
  const now = useRef(0);
  function measure(): void {
    const first = box.current?.querySelector('button');
    if (!box.current || !first) return;
    const buttons = [...first.parentElement!.children] as HTMLElement[];
    const { paddingLeft, columnGap } = getComputedStyle(first.parentElement!);
    const widths = buttons.map(({ offsetWidth }) => offsetWidth - now.current);
    now.current = widerBy(
      widths,
      Number.parseFloat(paddingLeft),
      Number.parseFloat(columnGap),
      box.current.offsetWidth,
    );
    box.current.style.setProperty('--wider', `${now.current}px`);
  }
  // Runs after each drawing, since the buttons or their words may be others.
  useLayoutEffect(measure);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it reads nothing but the page
  useLayoutEffect(() => {
    const observer = new ResizeObserver(measure);
    observer.observe(box.current!);
    void document.fonts.ready.then(measure);
    return () => observer.disconnect();
  }, []);
  return box;
}
