import { type MouseEvent, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { label } from '@/core/LanguageLabels';
import styles from './ReadMore.module.css';
import { scrollerOf } from './scrollerOf';

interface ReadMoreProps {
  /** How many lines show before the text is unfolded. */
  lines: number;
  children: ReactNode;
}

/** A long text, folded until the member wants to read it. One that fits has no button. */
export function ReadMore({ lines, children }: ReadMoreProps) {
  const text = useRef<HTMLDivElement>(null);
  const [isFolded, setFolded] = useState(true);
  const [isLong, setLong] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another text can be longer in a box of the same size
  useLayoutEffect(() => {
    if (!isFolded) return;
    const measure = () => setLong(text.current!.scrollHeight > text.current!.clientHeight + 1);
    // Once a text is on view, it is measured and no longer watched: watching a long list of texts slows down scrolling.
    const observer = new ResizeObserver(() => {
      if (text.current!.clientHeight === 0) return;
      observer.disconnect();
      measure();
    });
    observer.observe(text.current!);
    window.addEventListener('resize', measure);
    // Another font can need more lines, or fewer, without changing the folded box.
    document.fonts.addEventListener('loadingdone', measure);
    return () => {
      observer.disconnect();
      window.removeEventListener('resize', measure);
      document.fonts.removeEventListener('loadingdone', measure);
    };
  }, [isFolded, children]);

  /** Folds the text, and scrolls so that the button stays where it was on the screen. */
  function fold({ currentTarget: button }: MouseEvent): void {
    const scroller = scrollerOf(button);
    const top = () => button.getBoundingClientRect().top;
    const before = top();
    flushSync(() => setFolded(true));
    // `+=` reads `scrollTop` only now, after the shorter page may have changed it.
    if (scroller) scroller.scrollTop += top() - before;
    // If the button is at the top of the screen, the text would be above it, out of sight.
    text.current!.scrollIntoView({ block: 'nearest', behavior: 'instant' });
  }

  return (
    <div className={styles.box}>
      <div ref={text} className={isFolded ? styles.folded : undefined} style={{ WebkitLineClamp: lines }}>
        {children}
      </div>
      {isLong && (
        <button
          type="button"
          className={isFolded ? styles.more : styles.less}
          aria-expanded={!isFolded}
          onClick={isFolded ? () => setFolded(false) : fold}
        >
          {isFolded ? label('app_str_read_more', 'Read more') : label('app_str_collapse', 'Read less')}
        </button>
      )}
    </div>
  );
}
