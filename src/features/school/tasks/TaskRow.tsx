import type { ReactNode } from 'react';
import styles from './TaskRow.module.css';

interface TaskRowProps {
  title: string;
  /** The lines below the title. Empty ones are left out. */
  lines: string[];
  /** Stands at the end of the row. */
  end?: ReactNode;
  onClick?: () => void;
}

/** A row about one task. */
export function TaskRow({ title, lines, end, onClick }: TaskRowProps) {
  const content = (
    <>
      <span className={styles.texts}>
        <strong>{title}</strong>
        {lines.filter(Boolean).map((line) => (
          <span key={line}>{line}</span>
        ))}
      </span>
      {end}
    </>
  );
  if (!onClick) return <div className={styles.row}>{content}</div>;
  return (
    <button type="button" className={styles.row} onClick={onClick}>
      {content}
    </button>
  );
}
