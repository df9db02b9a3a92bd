import type { ReactNode } from 'react';
import styles from './sheets.module.css';

/** The white panel of every sheet; it grows with its content and scrolls when that is long. */
export function Sheet({ children, label }: { children: ReactNode; label?: string }) {
  return (
    <section className={styles.sheet} aria-label={label}>
      {children}
    </section>
  );
}

interface ConformationBottomsheetProps {
  title: string;
  message: string;
  leftText: string;
  rightText: string;
  onLeft: () => void;
  onRight: () => void;
}

/** A question with two answers. The caller's actions close it. */
export function ConformationBottomsheet(props: ConformationBottomsheetProps) {
  const { title, message, leftText, rightText, onLeft, onRight } = props;
  return (
    <Sheet label={title}>
      <div className={styles.question}>
        <h2>{title}</h2>
        <p>{message}</p>
        <div className={styles.answers}>
          <button type="button" onClick={onLeft}>
            {leftText}
          </button>
          <button type="button" className={styles.main} onClick={onRight} data-autofocus>
            {rightText}
          </button>
        </div>
      </div>
    </Sheet>
  );
}
