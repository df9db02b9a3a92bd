import type { ReactNode } from 'react';
import { starred } from '@/core/starred';
import { Checked, type Problem } from './Checked';
import styles from './ChosenField.module.css';

interface CheckedChoiceProps {
  /** What is wrong with what was chosen, if anything: asked when the form around it is checked. */
  problem?: Problem;
  /** The id of the form, where this stands outside it. */
  form?: string;
  className?: string;
  /** An editor, or buttons; the first one gets the focus where something is wrong. */
  children: ReactNode;
}

/** Takes into a form's check what isn't one of the browser's own fields. */
export const CheckedChoice = ({ problem, form, className = '', children }: CheckedChoiceProps) => (
  <Checked problem={problem} className={`${styles.field} ${className}`}>
    {/* Browsers check no plain buttons; this stands in for them, and hands on the focus. */}
    <input
      type="checkbox"
      className="visually-hidden"
      aria-hidden="true"
      tabIndex={-1}
      form={form}
      onFocus={({ target }) => {
        const field = target.parentElement!;
        (field.querySelector<HTMLElement>('[contenteditable="true"]') ?? field.querySelector('button')!).focus();
      }}
    />
    {children}
  </Checked>
);

export interface ChosenFieldProps extends Omit<CheckedChoiceProps, 'className'> {
  title: string;
  note?: string;
}

/** A part of a form whose contents are chosen, not typed. */
export const ChosenField = ({ title, note, children, ...checked }: ChosenFieldProps) => (
  <CheckedChoice {...checked}>
    <h2>{starred(title)}</h2>
    {note && <p className={styles.note}>{note}</p>}
    <div className={styles.content}>{children}</div>
  </CheckedChoice>
);
