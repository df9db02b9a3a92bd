import { useLayoutEffect, useRef } from 'react';
import { Spinner } from '@/components/Spinner';
import { messages } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { rootStack } from '@/navigation/PageStack';
import styles from './MessageView.module.css';

const CONTROLS = 'input, textarea, select, button[type=submit], footer';

function coversField(message: Element): boolean {
  const { left, right, top, bottom } = message.getBoundingClientRect();
  const inUse = document.activeElement!;
  const field = inUse.getBoundingClientRect();
  if (inUse.matches(CONTROLS) && field.top < bottom && field.bottom > top) return true;
  const points = [left + 8, (left + right) / 2, right - 8].flatMap((x) => [top, bottom].map((y) => [x, y] as const));
  return points.some(([x, y]) => document.elementsFromPoint(x, y).some((one) => one.matches(CONTROLS)));
}

/**
 * The toast or snack bar in force. It stands at the lower edge, but over a dialog, a sheet or a field it goes to
 * the upper one, where it hides nothing that the member is busy with.
 */
export function MessageView() {
  const [current] = useObservable(messages);
  const entries = useObservable(rootStack.entries);
  const place = useRef<HTMLDivElement>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the place depends on what is open when
  useLayoutEffect(() => {
    const frame = place.current!;
    const findPlace = () => {
      frame.className = styles.low!;
      const [shown] = frame.children;
      const isInTheWay = shown && (rootStack.top?.kind !== 'page' || coversField(shown));
      if (isInTheWay) frame.className = styles.high!;
    };
    findPlace();
    // The keyboard that opens for a field moves everything up.
    const observer = new ResizeObserver(findPlace);
    observer.observe(frame.offsetParent ?? document.documentElement);
    return () => observer.disconnect();
  }, [current, entries]);

  return (
    <div ref={place} role="status" aria-live="polite">
      {current && (
        <div key={current.id} className={styles[current.kind]}>
          <span>{current.text}</span>
          {current.loading && <Spinner size={20} />}
        </div>
      )}
    </div>
  );
}
