import { ChevronDown } from 'lucide-react';
import { type PointerEvent, type ReactNode, useEffect, useRef, useState } from 'react';
import { AssetPath } from '../../../core/AssetPath';
import { label } from '../../../core/LanguageLabels';
import { useObservable } from '../../../core/observable';
import { useBackGuard } from '../../../navigation/hooks';
import { hidepersistentTabControllerHome, isPanelOpen } from '../shared';
import styles from './SlidingPanel.module.css';

const CLOSED_AFTER = 1000;
/** A drag this long decides; a shorter one counts as a tap on the handle. */
const DECISIVE = 30;

/** A panel that lies over the lower edge of the Home tab and slides up by its handle. */
export function SlidingPanel({ children }: { children: ReactNode }) {
  const open = useObservable(isPanelOpen);
  const hidden = useObservable(hidepersistentTabControllerHome);
  const panel = useRef<HTMLElement>(null);
  const dragStart = useRef<number | null>(null);
  const dragged = useRef(false);
  const [seen, setSeen] = useState(false);
  if (open && !seen) setSeen(true);

  useEffect(() => {
    const timer = setTimeout(() => isPanelOpen.set(false), CLOSED_AFTER);
    return () => clearTimeout(timer);
  }, []);
  useBackGuard(() => {
    if (!isPanelOpen.value) return false;
    isPanelOpen.set(false);
    return true;
  });

  const move = (by: string) => panel.current?.style.setProperty('--dragged', by);
  function drag(event: PointerEvent): void {
    if (dragStart.current === null) return;
    const distance = event.clientY - dragStart.current;
    dragged.current ||= Math.abs(distance) > DECISIVE;
    move(`${open ? Math.max(0, distance) : Math.min(0, distance)}px`);
  }
  function drop(event: PointerEvent): void {
    if (dragStart.current === null) return;
    const distance = event.clientY - dragStart.current;
    dragStart.current = null;
    panel.current?.classList.remove(styles.held!);
    move('0px');
    if (dragged.current) isPanelOpen.set(distance < 0);
  }

  const name = open ? label('app_str_close', 'Close') : label('app_str_open_home_panel', 'More from the club');
  return (
    <section
      ref={panel}
      className={[styles.panel, open && styles.open, hidden && !open && styles.hidden].filter(Boolean).join(' ')}
    >
      <button
        type="button"
        className={styles.handle}
        aria-expanded={open}
        aria-label={name}
        onPointerDown={(event) => {
          dragStart.current = event.clientY;
          dragged.current = false;
          event.currentTarget.setPointerCapture(event.pointerId);
          panel.current?.classList.add(styles.held!);
        }}
        onPointerMove={drag}
        onPointerUp={drop}
        onPointerCancel={drop}
        // A drag ends with a click of its own, which has nothing left to say.
        onClick={() => dragged.current || isPanelOpen.set(!open)}
      >
        {open ? <ChevronDown size={24} /> : <img src={AssetPath.animated_slide_up_gif} alt="" height={28} />}
      </button>
      <div className={styles.content} inert={!open}>
        {seen && children}
      </div>
    </section>
  );
}
