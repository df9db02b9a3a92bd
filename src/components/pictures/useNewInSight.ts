import { type RefObject, useEffect, useRef } from 'react';

/** Scrolls to pictures that are added to the end of a strip. `count` is the number of pictures in it. */
export function useNewInSight(strip: RefObject<HTMLElement | null>, count: number): void {
  const before = useRef(count);
  useEffect(() => {
    const added = count > before.current && strip.current?.children[before.current];
    if (added) added.scrollIntoView({ block: 'nearest', inline: 'start', behavior: 'smooth' });
    before.current = count;
  }, [strip, count]);
}
