import type { ReactNode } from 'react';
import { starred } from '@/core/starred';
import { Checked, type Problem } from './Checked';
import styles from './ChosenField.module.css';

interface CheckedChoiceProps {
  /** What is wrong with the choice, if anything. It shows once the form has been checked. */
  problem?: Problem;
  /** The id of the form, if the field stands outside it. */
  form?: string;
  className?: string;
  /** An editor, or buttons. If the choice is wrong, the editor or the first button gets the focus. */
  children: ReactNode;
}

/** Takes an editor, or a choice made by buttons, into the form's check. */
export const CheckedChoice = ({ problem, form, className = '', children }: CheckedChoiceProps) => (
  <Checked problem={problem} className={`${styles.field} ${className}`}>
    {/* Browsers don't check buttons. They check this hidden box instead, which passes the focus on. */}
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
