import { ChevronDown } from 'lucide-react';
import { type PointerEvent, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { useBackGuard, useEscape, useOnTop } from '@/navigation/hooks';
import { hidepersistentTabControllerHome, homePageFailure, loadHomePage } from '../shared';
import styles from './SlidingPanel.module.css';

/** Pixels from which a drag of the handle opens or closes the panel. A shorter one counts as a tap. */
const DECISIVE = 30;
/** Pixels by which a finger has to pull the content down to close the panel, with nothing left to scroll. */
const PULL = 80;
/** Milliseconds after the start at which an open panel closes again: the app starts with its feed. */
const START = 1000;

interface SlidingPanelProps {
  /** Called when the panel opens or closes. */
  onTurn?: (isOpen: boolean) => void;
  children: ReactNode;
}

/** A panel that lies over the lower edge of the Home tab and slides up by its handle. */
export function SlidingPanel({ onTurn, children }: SlidingPanelProps) {
  const [open, setOpen] = useState(false);
  const [seen, setSeen] = useState(false);
  if (open && !seen) setSeen(true);
  const hidden = useObservable(hidepersistentTabControllerHome);
  const panel = useRef<HTMLElement>(null);
  const handle = useRef<HTMLButtonElement>(null);
  const start = useRef(0);
  const dragged = useRef(false);
  const pullStart = useRef<number | null>(null);

  function close(): void {
    setOpen(false);
    // What is hidden can't keep the focus.
    handle.current!.focus({ preventScroll: true });
  }
  const showFeed = useEffectEvent(() => open && close());
  useEffect(() => {
    const timer = setTimeout(() => showFeed(), START);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => onTurn?.(open), [open, onTurn]);
  useEffect(() => {
    if (open && homePageFailure.value !== null) loadHomePage().catch(() => {});
  }, [open]);
  useEscape(useOnTop() && open, close);
  useBackGuard(() => {
    if (open) close();
    return open;
  });

  function hold(event: PointerEvent<HTMLElement>): void {
    start.current = event.clientY;
    dragged.current = false;
    event.currentTarget.setPointerCapture(event.pointerId);
  }
  function drag(event: PointerEvent<HTMLElement>): void {
    if (!event.currentTarget.hasPointerCapture(event.pointerId)) return;
    const distance = event.clientY - start.current;
    dragged.current ||= Math.abs(distance) > DECISIVE;
    const shown = open ? Math.max(0, distance) : Math.min(0, distance);
    panel.current!.style.cssText = `--dragged: ${shown}px; transition: none`;
  }

  return (
    <section
      ref={panel}
      className={[styles.panel, open && styles.open, hidden && !open && styles.hidden].filter(Boolean).join(' ')}
    >
      <button
        ref={handle}
        type="button"
        className={styles.handle}
        aria-expanded={open}
        aria-label={label('app_str_open_home_panel', 'More from the club')}
        onPointerDown={hold}
        onPointerMove={drag}
        onPointerUp={({ clientY }) => dragged.current && setOpen(clientY < start.current)}
        onPointerCancel={() => {
          dragged.current = false;
        }}
        onLostPointerCapture={() => {
          panel.current!.style.cssText = '';
        }}
        onClick={() => {
          // A drag ends with a click, which must not turn the panel again.
          if (!dragged.current) setOpen(!open);
          dragged.current = false;
        }}
      >
        {open ? (
          <ChevronDown size={24} />
        ) : (
          <img className={styles.hint} src={AssetPath.animated_slide_up_gif} alt="" height={28} />
        )}
      </button>
      <div
        className={styles.content}
        inert={!open}
        onTouchStart={({ currentTarget, touches }) => {
          pullStart.current = currentTarget.scrollTop <= 0 ? touches[0]!.clientY : null;
        }}
        onTouchEnd={({ changedTouches }) => {
          if (pullStart.current !== null && changedTouches[0]!.clientY - pullStart.current > PULL) close();
        }}
      >
        {seen && children}
      </div>
    </section>
  );
}
