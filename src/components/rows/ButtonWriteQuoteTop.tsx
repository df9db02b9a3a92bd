import { type CSSProperties, useEffect, useRef } from 'react';
import styles from './ButtonWriteQuoteTop.module.css';

const SWEEP_PER_CHARACTER = 200;
const PAUSE = 1000;
const SWEEPS = 3;

interface ButtonWriteQuoteTopProps {
  text: string;
  /** The colours that sweep over the text. Without any, it stays white. */
  colors: string[];
  onClick: () => void;
}

/** A red tile whose text catches the eye with three sweeps of colour. It fills the room that its row gives it. */
export function ButtonWriteQuoteTop({ text, colors, onClick }: ButtonWriteQuoteTopProps) {
  const label = useRef<HTMLSpanElement>(null);

  useEffect(() => {
    if (colors.length === 0 || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const sweep = text.length * SWEEP_PER_CHARACTER;
    const run = label.current!.animate(
      [
        { backgroundPosition: '100% 0' },
        { backgroundPosition: '0 0', offset: sweep / (sweep + PAUSE) },
        { backgroundPosition: '0 0' },
      ],
      { duration: sweep + PAUSE, iterations: SWEEPS },
    );
    return () => run.cancel();
  }, [text, colors.length]);

  const look = {
    '--sweep': ['#fff', ...colors, '#fff'].join(', '),
    '--characters': text.length,
  } as CSSProperties;
  return (
    <button type="button" className={styles.tile} onClick={onClick}>
      <span ref={label} className={styles.text} style={look}>
        {text}
      </span>
    </button>
  );
}
