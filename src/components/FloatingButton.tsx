import type { LucideIcon } from 'lucide-react';
import { type RefObject, useRef } from 'react';
import { label } from '@/core/LanguageLabels';
import styles from './FloatingButton.module.css';
import { scrollerOf } from './scrollerOf';
import { useIsScrollingDown } from './useIsScrollingDown';

interface FloatingButtonProps {
  /** The element that scrolls under the button. */
  scroller: RefObject<HTMLElement | null>;
  Icon: LucideIcon;
  text: string;
  /** Makes the button grey, as for cancelling a request. */
  isQuiet?: boolean;
  /** Puts a dot on the icon, while the filter that the button opens is on. */
  isOn?: boolean;
  onClick: () => void;
}

/**
 * A button over the lower corner of a page, hidden while the member scrolls down. Put it after the page's `Screen`,
 * which then leaves room for it at its end.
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

/** As `FloatingButton`, but for a tab: put it after the rows, and it stays at the lower edge of what they scroll in. */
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
