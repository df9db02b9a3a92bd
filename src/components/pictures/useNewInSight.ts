import { type RefObject, useEffect, useRef } from 'react';

/** Pictures that are added to the end of a strip come into view; `count` is how many it holds. */
export function useNewInSight(strip: RefObject<HTMLElement | null>, count: number): void {
  const before = useRef(count);
  useEffect(() => {
    const added = count > before.current && strip.current?.children[before.current];
    if (added) added.scrollIntoView({ block: 'nearest', inline: 'start', behavior: 'smooth' });
    before.current = count;
  }, [strip, count]);
}
