import { type RefObject, useLayoutEffect, useRef } from 'react';

/** So much of a button has to lie at either side of the edge for the button to look cut. */
const LEAST_PART = 28;
const MOST_WIDER = 60;

/** How much wider each button has to be for the edge of the row, `room` from its start, to cut one of them. */
function widerBy(widths: readonly number[], side: number, gap: number, room: number): number {
  const end = widths.reduce((left, width) => left + width + gap, side - gap);
  if (end <= room) return 0;
  for (let wider = 0; wider <= MOST_WIDER; wider++) {
    let left = side;
    for (const width of widths) {
      const right = left + width + wider;
      // Half of what makes it wider stands after its words, which have to be cut, too.
      if (room - left >= LEAST_PART && right - room >= LEAST_PART + wider / 2) return wider;
      left = right + gap;
    }
  }
  return 0;
}

/** For a box around a sideways row: `--wider` lets the last button in view show that the row goes on. */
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
  // Other buttons or other words may stand in it.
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
