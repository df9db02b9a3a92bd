import { Move } from 'lucide-react';
import { type ComponentProps, type KeyboardEvent, type PointerEvent, useRef } from 'react';
import { label } from '@/core/LanguageLabels';
import type { Place } from './draft';
import styles from './Movable.module.css';

interface MovableProps extends ComponentProps<'div'> {
  /** What can be moved, for screen readers. */
  name: string;
  /** Where the member has put it. Before that, its styles place it. */
  place: Place | null | undefined;
  onMove: (place: Place) => void;
}

interface Point {
  x: number;
  y: number;
}

/** Pixels that a finger may tremble before it moves something. */
const SLOP = 6;
/** Pixels that an arrow key moves something. */
const STEP = 8;
const ARROWS: Record<string, Point> = {
  ArrowLeft: { x: -STEP, y: 0 },
  ArrowRight: { x: STEP, y: 0 },
  ArrowUp: { x: 0, y: -STEP },
  ArrowDown: { x: 0, y: STEP },
};

/**
 * Returns a position in hundredths of the room. The middle of what is moved stays inside, so that it can be fetched
 * back.
 */
const within = (at: number, size: number, room: number): number =>
  (Math.min(room - size / 2, Math.max(-size / 2, at)) / room) * 100;

/** A part of the picture that can be moved with a finger, the mouse or, by its handle, the arrow keys. */
export function Movable({ name, place, onMove, className = '', style, children, ...props }: MovableProps) {
  const box = useRef<HTMLDivElement>(null);
  const hasMoved = useRef(false);

  function boxNow(): Point {
    const { left, top } = box.current!.getBoundingClientRect();
    const around = box.current!.offsetParent!.getBoundingClientRect();
    return { x: left - around.left, y: top - around.top };
  }
  function moveFrom({ x, y }: Point, by: Point): void {
    const { offsetWidth, offsetHeight, offsetParent } = box.current!;
    const { clientWidth, clientHeight } = offsetParent!;
    onMove({ x: within(x + by.x, offsetWidth, clientWidth), y: within(y + by.y, offsetHeight, clientHeight) });
  }

  function take({ isPrimary, pointerId, button, pointerType, target, clientX, clientY }: PointerEvent): void {
    hasMoved.current = false;
    // In a text that is being written, a mouse selects and moves nothing.
    const isSelecting = pointerType === 'mouse' && (target as Element).matches('textarea:focus');
    if (!isPrimary || button !== 0 || isSelecting) return;
    const start = boxNow();
    const end = new AbortController();
    const follow = (now: globalThis.PointerEvent) => {
      // A second finger moves nothing.
      if (now.pointerId !== pointerId) return;
      const by = { x: now.clientX - clientX, y: now.clientY - clientY };
      hasMoved.current ||= Math.hypot(by.x, by.y) >= SLOP;
      if (hasMoved.current && box.current) moveFrom(start, by);
    };
    // Listens to the whole page, since a quick mouse leaves the box before the box moves.
    const { signal } = end;
    document.addEventListener('pointermove', follow, { signal });
    const letGo = (now: globalThis.PointerEvent) => now.pointerId === pointerId && end.abort();
    document.addEventListener('pointerup', letGo, { signal });
    document.addEventListener('pointercancel', letGo, { signal });
  }
  function step(event: KeyboardEvent): void {
    const by = ARROWS[event.key];
    if (!by) return;
    event.preventDefault();
    moveFrom(boxNow(), by);
  }

  return (
    <div
      {...props}
      ref={box}
      className={`${styles.movable} ${className}`}
      style={place ? { ...style, position: 'absolute', left: `${place.x}%`, top: `${place.y}%` } : style}
      onPointerDown={take}
      // The click at the end of a move doesn't count as a tap.
      onClickCapture={(event) => hasMoved.current && event.detail > 0 && event.stopPropagation()}
    >
      {children}
      <button
        type="button"
        className={styles.handle}
        aria-label={label('app_str_move', 'Move')}
        aria-description={name}
        data-not-captured
        onKeyDown={step}
      >
        <Move size={16} />
      </button>
    </div>
  );
}
