import type { ReactNode } from 'react';
import styles from './TitleValue.module.css';

/** One fact of a survey. If a tap opens more about it, it is a button in the colour of links. */
export function TitleValue({ title, value, onClick }: { title: string; value: ReactNode; onClick?: () => void }) {
  const content = (
    <>
      <b>{title}</b> <span>{value}</span>
    </>
  );
  if (!onClick) return <p className={styles.row}>{content}</p>;
  return (
    <button type="button" className={styles.row} onClick={onClick}>
      {content}
    </button>
  );
}
