import { useLayoutEffect, useRef } from 'react';
import { Spinner } from '@/components/Spinner';
import { messages } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { rootStack } from '@/navigation/PageStack';
import styles from './MessageView.module.css';

const CONTROLS = 'input, textarea, select, button';

/** The button pressed last, which Safari doesn't focus. */
let pressed: Element | null = null;
document.addEventListener('click', ({ target }) => (pressed = (target as Element).closest('button')), true);

/** Whether the message would cover the field in use or the button pressed last. */
function coversField(message: Element): boolean {
  const { top, bottom } = message.getBoundingClientRect();
  return [document.activeElement, pressed].some((inUse) => {
    if (!inUse?.matches(CONTROLS) || inUse.closest('[inert]')) return false;
    const field = inUse.getBoundingClientRect();
    return field.top < bottom && field.bottom > top;
  });
}

/** Returns how many pixels the page's main button or the tabs reach up from the lower edge. */
function floorOf(frame: HTMLElement): number {
  const { bottom } = frame.offsetParent!.getBoundingClientRect();
  const bars = [...document.querySelectorAll('[data-floor]')].filter((one) => !one.closest('[inert]'));
  return Math.max(0, ...bars.map((bar) => bottom - bar.getBoundingClientRect().top));
}

/**
 * The current message. It stands above the page's main button. Over a dialog, a sheet or the field in use, it moves up
 * to below the title bar, so that it covers neither.
 */
export function MessageView() {
  const [current] = useObservable(messages);
  const entries = useObservable(rootStack.entries);
  const place = useRef<HTMLDivElement>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the place depends on what is open when
  useLayoutEffect(() => {
    // Without a message nothing is measured: that lays out the page once more, for each page that opens.
    if (!current) return;
    const frame = place.current!;
    const findPlace = () => {
      frame.className = styles.low!;
      frame.style.setProperty('--floor', `${floorOf(frame)}px`);
      const [shown] = frame.children;
      const isInTheWay = shown && (rootStack.top?.kind !== 'page' || coversField(shown));
      if (isInTheWay) frame.className = styles.high!;
    };
    findPlace();
    // The keyboard moves everything up when it opens.
    const observer = new ResizeObserver(findPlace);
    observer.observe(frame.offsetParent ?? document.documentElement);
    return () => observer.disconnect();
  }, [current, entries]);

  return (
    <div ref={place} role="status" aria-live="polite">
      {current && (
        <div key={current.id} className={styles[current.kind]} aria-hidden={current.isHeard || undefined}>
          <span>{current.text}</span>
          {current.loading && <Spinner size={20} />}
        </div>
      )}
    </div>
  );
}
