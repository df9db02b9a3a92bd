import type { ReactNode } from 'react';
import { Checked, type Problem } from '@/components/fields';
import styles from './form.module.css';

interface SectionProps {
  title: string;
  note?: string;
  /** What is wrong with what was chosen, if anything. */
  problem: Problem;
  /** Buttons; the first one gets the focus where something is wrong. */
  children: ReactNode;
}

/** A part of the form whose contents are chosen, not typed. */
export function Section({ title, note, problem, children }: SectionProps) {
  return (
    <Checked problem={problem} className={styles.section}>
      <h2>{title} *</h2>
      {note && <p className={styles.note}>{note}</p>}
      <div className={styles.content}>{children}</div>
      {/* Browsers check no plain buttons; this stands in for them, and hands on the focus. */}
      <input
        type="checkbox"
        className="visually-hidden"
        aria-hidden="true"
        tabIndex={-1}
        onFocus={({ target }) => target.parentElement!.querySelector('button')!.focus()}
      />
    </Checked>
  );
}
