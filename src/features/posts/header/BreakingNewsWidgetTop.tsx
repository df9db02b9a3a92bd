import { useEffect, useRef, useState } from 'react';
import { getNewsContents } from '@/components/rows/newsContents';
import { label } from '@/core/LanguageLabels';
import type { Loose } from '@/core/record';
import styles from './BreakingNewsWidgetTop.module.css';

const PIXELS_PER_SECOND = 70;
/** Pixels between the end of the text and its next start. */
const GAP = 20;

interface BreakingNewsWidgetTopProps {
  news?: readonly { name: Loose }[] | null;
  onClick: () => void;
}

/** The titles of the breaking news, which run through a strip without end. */
export function BreakingNewsWidgetTop({ news, onClick }: BreakingNewsWidgetTopProps) {
  const text = getNewsContents(news);
  const name = label('app_str_breaking_news', 'Breaking news');
  return (
    <button type="button" className={styles.strip} onClick={onClick} aria-label={text ? undefined : name}>
      <span className={styles.window}>{text && <RunningLine key={text} text={text} />}</span>
    </button>
  );
}

function RunningLine({ text }: { text: string }) {
  const line = useRef<HTMLSpanElement>(null);
  const [copies, setCopies] = useState(1);

  useEffect(() => {
    const runner = line.current!;
    const first = runner.firstElementChild!;
    let run: Animation | undefined;
    // Runs when the page is laid out, and again when the font comes late or the phone is turned.
    const observer = new ResizeObserver(() => {
      const round = first.getBoundingClientRect().width + GAP;
      // The text is repeated so often that the strip stays full while the first copy leaves it.
      setCopies(Math.ceil(runner.parentElement!.clientWidth / round) + 1);
      if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
      const time = run?.currentTime ?? 0;
      run?.cancel();
      run = runner.animate(
        { transform: ['none', `translateX(${-round}px)`] },
        { duration: (round / PIXELS_PER_SECOND) * 1000, iterations: Number.POSITIVE_INFINITY },
      );
      run.currentTime = time;
    });
    observer.observe(first);
    observer.observe(runner.parentElement!);
    return () => observer.disconnect();
  }, []);

  return (
    <span ref={line} className={styles.line} style={{ gap: GAP }}>
      {Array.from({ length: copies }, (_, copy) => (
        <span key={String(copy)} aria-hidden={copy > 0}>
          {text}
        </span>
      ))}
    </span>
  );
}
