import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { beginWait } from '@/core/spoken';
import { useOnTop } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { KeyButton } from './KeyButton';
import styles from './PullToRefresh.module.css';
import { Spinner } from './Spinner';
import { scrollerOf } from './scrollerOf';

/** Pixels that a finger has to pull before letting go refreshes the page. */
const ENOUGH = 90;
const MOST = 140;

/**
 * Calls `onRefresh` when a finger pulls down the page or the list around it. For keyboards there is a button, which
 * shows while it has the focus. Put this at the top of what it refreshes.
 */
export function PullToRefresh({ onRefresh }: { onRefresh: () => Promise<unknown> }) {
  const mark = useRef<HTMLDivElement>(null);
  // Tabs may share a scroller, so only the one on view may refresh.
  const onTop = useOnTop();
  const [pulled, setPulled] = useState(0);
  const [isRefreshing, setRefreshing] = useState(false);

  async function refresh(): Promise<void> {
    setRefreshing(true);
    await onRefresh();
    setRefreshing(false);
  }
  useEffect(() => (isRefreshing ? beginWait() : undefined), [isRefreshing]);
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance < ENOUGH || isRefreshing || !onTop) return;
    void lightHaptic();
    void refresh();
  });

  useEffect(() => {
    const scroller = scrollerOf(mark.current!);
    if (!scroller) return;
    let start: number | null = null;
    let distance = 0;
    const listeners = {
      touchstart({ touches }: TouchEvent) {
        start = touches.length === 1 && scroller.scrollTop <= 0 ? touches[0]!.clientY : null;
        distance = 0;
      },
      touchmove({ touches }: TouchEvent) {
        if (start === null) return;
        // Once the page scrolls, the finger is scrolling, not pulling.
        if (scroller.scrollTop > 0) start = null;
        distance = start === null ? 0 : Math.min(MOST, Math.max(0, touches[0]!.clientY - start));
        setPulled(distance);
      },
      touchend: () => release(distance),
      touchcancel: () => release(0),
    };
    for (const [name, listener] of Object.entries(listeners)) {
      scroller.addEventListener(name, listener as EventListener, { passive: true });
    }
    return () => {
      for (const [name, listener] of Object.entries(listeners)) {
        scroller.removeEventListener(name, listener as EventListener);
      }
    };
  }, []);

  const isShown = isRefreshing || pulled > 0;
  return (
    <div ref={mark} className={styles.place}>
      <KeyButton onClick={refresh}>{label('app_str_refresh', 'Refresh')}</KeyButton>
      {isShown && (
        <div
          className={styles.sign}
          role="progressbar"
          aria-label={label('app_str_loading', 'Loading')}
          aria-hidden={!isRefreshing}
          style={{ translate: `0 ${isRefreshing ? 48 : pulled / 2}px`, opacity: isRefreshing ? 1 : pulled / ENOUGH }}
        >
          <Spinner size={24} />
        </div>
      )}
    </div>
  );
}
