import { useLayoutEffect, useRef, useState } from 'react';
import type { Tab } from '@/components/Tabs';
import { useBackGuard } from '@/navigation/hooks';

/**
 * Returns the tab on view. A back press leads to the first tab before it leaves the page. Only the first tab has the
 * cover above it: the others begin right below the bar.
 */
export function useGroupTab(tabs: readonly Tab[]) {
  const first = tabs[0]!.id;
  const [chosen, setChosen] = useState(first);
  // A member who leaves the group loses most tabs.
  const tab = tabs.some(({ id }) => id === chosen) ? chosen : first;
  const start = useRef<HTMLDivElement>(null);
  const placeOfFirst = useRef(0);

  useLayoutEffect(() => {
    const scroller = start.current!.closest('main')!;
    if (tab === first) scroller.scrollTop = placeOfFirst.current;
    else if (isBelowBar(start.current!, scroller)) start.current!.scrollIntoView();
  }, [tab, first]);

  function select(id: string): void {
    if (tab === first) placeOfFirst.current = start.current!.closest('main')!.scrollTop;
    setChosen(id);
  }
  useBackGuard(() => {
    if (tab !== first) select(first);
    return tab !== first;
  });
  return { start, tab, select };
}

function isBelowBar(element: Element, scroller: Element): boolean {
  const bar = scroller.querySelector('header')!;
  return element.getBoundingClientRect().top > bar.getBoundingClientRect().bottom;
}
