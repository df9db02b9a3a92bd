import {
  type KeyboardEvent,
  type ReactNode,
  type RefObject,
  useContext,
  useId,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { PlaceContext } from '@/navigation/hooks';
import styles from './Tabs.module.css';
import { useSwipe } from './useSwipe';

export interface Tab {
  id: string;
  title: string;
  /** A picture above the title. */
  icon?: string;
  content: ReactNode;
}

interface TabsProps {
  /** What the tabs choose between, for screen readers. */
  label: string;
  tabs: readonly Tab[];
  /**
   * The id of the open tab, for pages that open one by themselves. Without it, the member chooses, beginning with the
   * first.
   */
  selected?: string;
  onSelect?: (id: string) => void;
  /** For tabs within a page that scrolls: their bar stays at the top. Without it, each tab scrolls by itself. */
  inScroller?: boolean;
  /** Turns off swiping from tab to tab. */
  noSwipe?: boolean;
  /** Draws the bar as a row of chips. Their colours are variables such as `--chip`. */
  hasChips?: boolean;
}

const KEYS: Partial<Record<string, (index: number, count: number) => number>> = {
  ArrowRight: (index, count) => (index + 1) % count,
  ArrowLeft: (index, count) => (index + count - 1) % count,
  Home: () => 0,
  End: (_, count) => count - 1,
};

/**
 * Tabs that open at a tap, an arrow key or a swipe. Each is drawn when it is first opened. After that it stays as the
 * member left it, scrolled as far as before.
 */
export function Tabs({ label, tabs, selected, onSelect, inScroller = false, noSwipe, hasChips }: TabsProps) {
  const id = useId();
  const bar = useRef<HTMLDivElement>(null);
  const [own, setOwn] = useState('');
  const wanted = selected ?? own;
  const current = tabs.find((tab) => tab.id === wanted) ?? tabs[0];
  const [opened] = useState(() => new Set<string>());
  if (current) opened.add(current.id);
  const leave = useSharedScroll(bar, current?.id ?? '', inScroller);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another tab has another place in the bar
  useLayoutEffect(() => {
    const tab = bar.current!.querySelector<HTMLElement>('[aria-selected="true"]');
    if (tab) bar.current!.scrollTo({ left: tab.offsetLeft - (bar.current!.clientWidth - tab.offsetWidth) / 2 });
  }, [current?.id]);

  function select(tab: Tab | undefined): void {
    if (!tab) return;
    leave();
    setOwn(tab.id);
    onSelect?.(tab.id);
  }
  function press(event: KeyboardEvent): void {
    const index = KEYS[event.key]?.(tabs.indexOf(current!), tabs.length);
    if (index === undefined) return;
    event.preventDefault();
    select(tabs[index]);
    bar.current!.querySelectorAll<HTMLElement>('[role=tab]')[index]?.focus({ preventScroll: true });
  }

  const swipe = useSwipe((step) => select(tabs[tabs.indexOf(current!) + step]));

  return (
    <>
      <div
        ref={bar}
        className={[styles.bar, inScroller && styles.sticky, hasChips && styles.chips].filter(Boolean).join(' ')}
        role="tablist"
        aria-label={label}
        onKeyDown={press}
      >
        {tabs.map((tab, index) => (
          <button
            type="button"
            key={tab.id}
            id={`${id}${index}`}
            role="tab"
            aria-selected={tab === current}
            aria-controls={opened.has(tab.id) ? panelOf(`${id}${index}`) : undefined}
            tabIndex={tab === current ? 0 : -1}
            onClick={() => select(tab)}
          >
            {tab.icon && <img src={tab.icon} alt="" />}
            {tab.title}
          </button>
        ))}
      </div>
      <div className={inScroller ? undefined : styles.panels} {...(noSwipe ? { style: swipe.style } : swipe)}>
        {tabs.map(
          (tab, index) =>
            opened.has(tab.id) && (
              <Panel key={tab.id} tabId={`${id}${index}`} isShown={tab === current} inScroller={inScroller}>
                {tab.content}
              </Panel>
            ),
        )}
      </div>
    </>
  );
}

/** The id of a tab's panel. A tab's id can't have a blank: `aria-controls` would take it for two ids. */
const panelOf = (tabId: string): string => `${tabId}-panel`;

interface PanelProps {
  tabId: string;
  isShown: boolean;
  inScroller: boolean;
  children: ReactNode;
}

function Panel({ tabId, isShown, inScroller, children }: PanelProps) {
  const place = useContext(PlaceContext);
  const ownPlace = useMemo(() => ({ ...place, onTop: place.onTop && isShown }), [place, isShown]);
  const look = inScroller ? { hidden: !isShown } : { className: isShown ? styles.panel : styles.otherPanel };
  return (
    <div id={panelOf(tabId)} role="tabpanel" aria-labelledby={tabId} inert={!isShown} {...look}>
      <PlaceContext value={ownPlace}>{children}</PlaceContext>
    </div>
  );
}

/**
 * For tabs that share a scroller: scrolls each to where the member left it. What stands above the tabs stays in sight,
 * or out of sight. Returns the function to call before another tab is shown.
 */
function useSharedScroll(bar: RefObject<HTMLElement | null>, id: string, isShared: boolean): () => void {
  const left = useRef({ id, top: 0, places: new Map<string, number>() });

  useLayoutEffect(() => {
    const scroller = isShared && bar.current!.closest('main');
    if (!scroller) return;
    const panels = bar.current!.nextElementSibling as HTMLElement;
    const stickyTop = Number.parseFloat(getComputedStyle(bar.current!).top) || 0;
    const taken = bar.current!.offsetHeight + stickyTop;
    // Makes even a short tab so high that the bar can stay at the top.
    const below = (panels.nextElementSibling as HTMLElement | null)?.offsetHeight ?? 0;
    panels.style.minHeight = `${scroller.clientHeight - taken - below}px`;
    const { top, places } = left.current;
    if (left.current.id === id) return;
    left.current.id = id;
    const toPanels = panels.getBoundingClientRect().top - scroller.getBoundingClientRect().top;
    const whereBarSticks = toPanels + scroller.scrollTop - taken;
    scroller.scrollTop = top < whereBarSticks ? top : Math.max(whereBarSticks, places.get(id) ?? 0);
  }, [bar, id, isShared]);

  return () => {
    const top = bar.current?.closest('main')?.scrollTop ?? 0;
    left.current.top = top;
    left.current.places.set(id, top);
  };
}
