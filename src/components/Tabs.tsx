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
  /** Tells it from the others. */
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
  /** For a page that opens a tab by itself; otherwise the member alone chooses, beginning with the first. */
  selected?: string;
  onSelect?: (id: string) => void;
  /** Stands inside what scrolls: the bar stays at the top, and the tabs share one scroller. Else each has its own. */
  inScroller?: boolean;
  /** Only the bar leads to another tab, not a finger drawn sideways over the contents. */
  noSwipe?: boolean;
  /** Draws the bar as a row of chips, in the colours that `--chip` and its like name. */
  hasChips?: boolean;
}

const KEYS: Partial<Record<string, (index: number, count: number) => number>> = {
  ArrowRight: (index, count) => (index + 1) % count,
  ArrowLeft: (index, count) => (index + count - 1) % count,
  Home: () => 0,
  End: (_, count) => count - 1,
};

/**
 * Tabs whose contents stay as they were left, also as far as they were scrolled. One is drawn when it is first
 * opened, by a tap, an arrow key or a finger that is drawn sideways.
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

/** The id of a tab's panel. With a blank in it, it would be two, and lead nowhere. */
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
 * Tabs that share a scroller are each found where they were left. What stands above them stays as it is: scrolled
 * out or in sight. Gives the function to call before another tab is shown.
 */
function useSharedScroll(bar: RefObject<HTMLElement | null>, id: string, isShared: boolean): () => void {
  const left = useRef({ id, top: 0, places: new Map<string, number>() });

  useLayoutEffect(() => {
    const scroller = isShared && bar.current!.closest('main');
    if (!scroller) return;
    const panels = bar.current!.nextElementSibling as HTMLElement;
    const stickyTop = Number.parseFloat(getComputedStyle(bar.current!).top) || 0;
    const taken = bar.current!.offsetHeight + stickyTop;
    // However short a tab is, the bar can stay at the top.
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
