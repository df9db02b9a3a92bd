import type { ReactNode } from 'react';
import { starred } from '@/core/starred';
import { Checked, type Problem } from './Checked';
import styles from './ChosenField.module.css';

export interface ChosenFieldProps {
  title: string;
  note?: string;
  /** What is wrong with what was chosen, if anything: asked when the form around it is checked. */
  problem?: Problem;
  /** Buttons; the first one gets the focus where something is wrong. */
  children: ReactNode;
}

/** A part of a form whose contents are chosen, not typed. */
export function ChosenField({ title, note, problem, children }: ChosenFieldProps) {
  return (
    <Checked problem={problem} className={styles.field}>
      <h2>{starred(title)}</h2>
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
