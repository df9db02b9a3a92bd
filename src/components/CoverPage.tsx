import { type CSSProperties, type ReactNode, useEffect, useRef, useState } from 'react';
import { useOnTop } from '@/navigation/hooks';
import { AppBar } from './AppBar';
import styles from './CoverPage.module.css';
import { PullToRefresh } from './PullToRefresh';
import { BackButton, Screen } from './Screen';

interface CoverPageProps {
  /** Stands in the bar once the cover has been scrolled out. */
  title: string;
  /** The page's name for screen readers, where the title is empty or shortened. */
  name?: string;
  /** A picture or a carousel. */
  cover: ReactNode;
  coverHeight?: number;
  /** Stands on the cover's lower edge, in white; taps go through to the cover. */
  caption?: ReactNode;
  /** `IconButton`s at the right, round while they lie on the cover. */
  actions?: ReactNode;
  /** Stays at the bottom of the page while the content scrolls. */
  footer?: ReactNode;
  onRefresh?: () => Promise<unknown>;
  /** The content below the cover. `Tabs` with `inScroller` stay at the top, below the bar. */
  children: ReactNode;
}

/** The page of a business, a group, an event or an offer: its cover collapses into the bar as one scrolls. */
export function CoverPage(props: CoverPageProps) {
  const { title, name, cover, coverHeight = 240, caption, actions, footer, onRefresh, children } = props;
  const end = useRef<HTMLDivElement>(null);
  const [isCollapsed, setCollapsed] = useState(false);
  const onTop = useOnTop();
  useEffect(() => {
    // On a covered page nothing is in view: the cover would count as scrolled out.
    if (!onTop) return;
    const scroller = end.current!.closest('main')!;
    const bar = scroller.querySelector('header')!;
    const observer = new IntersectionObserver((seen) => setCollapsed(!seen.at(-1)!.isIntersecting), {
      root: scroller,
      // Without the extra pixel, a cover that only touches the bar would still count as seen.
      rootMargin: `-${bar.offsetHeight + 1}px 0px 100000px`,
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
  }, [onTop]);

  return (
    <Screen footer={footer}>
      <div className={styles.page} style={{ '--cover-height': `${coverHeight}px` } as CSSProperties}>
        <AppBar
          className={isCollapsed ? styles.bar : styles.barOnCover}
          title={title}
          name={name}
          start={<BackButton />}
          end={actions}
        />
        {onRefresh && <PullToRefresh onRefresh={onRefresh} />}
        <div className={styles.cover} inert={isCollapsed}>
          {cover}
          {caption && <div className={styles.caption}>{caption}</div>}
        </div>
        <div ref={end} />
        {children}
      </div>
    </Screen>
  );
}
