import type { LucideIcon } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import styles from './FloatingButton.module.css';

interface FloatingButtonProps {
  Icon: LucideIcon;
  text: string;
  onClick: () => void;
}

/**
 * Floats over the lower corner of a page, and makes way while that is scrolled down. It stands behind the page's
 * `Screen`, which leaves room for it at its end.
 */
export function FloatingButton({ Icon, text, onClick }: FloatingButtonProps) {
  const button = useRef<HTMLButtonElement>(null);
  const [isAway, setAway] = useState(false);
  useEffect(() => {
    const scroller = button.current!.parentElement!.querySelector(':scope > main')!;
    let last = scroller.scrollTop;
    const follow = () => {
      const { scrollTop, clientHeight, scrollHeight } = scroller;
      const isAtEnd = scrollTop + clientHeight >= scrollHeight - 1;
      if (scrollTop !== last) setAway(!isAtEnd && scrollTop > Math.max(0, last));
      last = scrollTop;
    };
    scroller.addEventListener('scroll', follow, { passive: true });
    return () => scroller.removeEventListener('scroll', follow);
  }, []);
  return (
    <button ref={button} type="button" className={styles.button} data-away={isAway} onClick={onClick}>
      <Icon size={20} aria-hidden="true" />
      {text}
    </button>
  );
}
