import type { LucideIcon } from 'lucide-react';
import { type RefObject, useRef } from 'react';
import { label } from '@/core/LanguageLabels';
import styles from './FloatingButton.module.css';
import { scrollerOf } from './scrollerOf';
import { useIsScrollingDown } from './useIsScrollingDown';

interface FloatingButtonProps {
  /** What scrolls under it. */
  scroller: RefObject<HTMLElement | null>;
  Icon: LucideIcon;
  text: string;
  /** Grey, for what takes something back. */
  isQuiet?: boolean;
  /** What it opens narrows the page at present, as a filter does: a dot on the icon tells. */
  isOn?: boolean;
  onClick: () => void;
}

/**
 * Floats over the lower corner of a page, and makes way while that is scrolled down. It stands behind the page's
 * `Screen`, which leaves room for it at its end.
 */
export function FloatingButton({ scroller, Icon, text, isQuiet, isOn, onClick }: FloatingButtonProps) {
  const isAway = useIsScrollingDown(scroller);
  return (
    <button type="button" className={styles.button} data-away={isAway} data-quiet={isQuiet} onClick={onClick}>
      <span className={styles.icon} data-on={isOn}>
        <Icon size={20} aria-hidden="true" />
      </span>
      <span className={styles.text}>{text}</span>
      {isOn && <span className="visually-hidden">({label('app_str_filter_on', 'on')})</span>}
    </button>
  );
}

/** The same for a tab: it stands behind the rows, at the lower edge of whatever these scroll in. */
export function FloatingTabButton(props: Omit<FloatingButtonProps, 'scroller'>) {
  const scroller = useRef<HTMLElement>(null);
  const findScroller = (element: HTMLElement | null) => {
    scroller.current = element && scrollerOf(element);
  };
  return (
    <div ref={findScroller} className={styles.place}>
      <FloatingButton {...props} scroller={scroller} />
    </div>
  );
}
