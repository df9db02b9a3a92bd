import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import styles from './Checked.module.css';

/** What is wrong with a value, for the member; nothing for a right one. */
export type Problem = string | false | null | undefined;

interface CheckedProps {
  problem: Problem;
  /** Whether the value can't be left empty. */
  isRequired?: boolean;
  className?: string;
  /** Has to hold an input, a textarea or a select. */
  children: ReactNode;
}

/** Returns the control to check: the text, if a list stands beside it, as a country beside a phone number. */
const controlIn = (frame: HTMLElement) =>
  frame.querySelector<HTMLInputElement>('input, textarea') ?? frame.querySelector('select');

/**
 * Takes a field into the check of the `Form` around it. Once the form has been checked, the problem shows under the
 * field until it is solved.
 */
export function Checked({ problem, isRequired = false, className = '', children }: CheckedProps) {
  const id = useId();
  const frame = useRef<HTMLDivElement>(null);
  const [wasAsked, setWasAsked] = useState(false);
  const message = problem || '';
  const isShown = wasAsked && message !== '';

  // A layout effect, since a tap on the main button may come right after a change.
  useLayoutEffect(() => {
    const control = controlIn(frame.current!);
    control?.setCustomValidity(message);
    // Browsers tell screen readers that a field with a message is wrong, even in a form that has just opened.
    control?.setAttribute('aria-invalid', String(isShown));
    if (isShown) control?.setAttribute('aria-describedby', id);
    else control?.removeAttribute('aria-describedby');
  }, [message, isShown, id]);
  useLayoutEffect(() => {
    const control = controlIn(frame.current!);
    if (isRequired) control?.setAttribute('aria-required', 'true');
    else control?.removeAttribute('aria-required');
  }, [isRequired]);

  useEffect(() => {
    const show = (event: Event) => {
      // Keeps the browser's own bubble away, which covers the form.
      event.preventDefault();
      setWasAsked(true);
    };
    // `invalid` doesn't bubble up from the field, so it is caught on its way down.
    const element = frame.current!;
    element.addEventListener('invalid', show, true);
    return () => element.removeEventListener('invalid', show, true);
  }, []);

  return (
    <div ref={frame} className={`${className} ${isShown ? styles.wrong : ''}`}>
      {children}
      {isShown && (
        <p id={id} className={styles.problem}>
          {message}
        </p>
      )}
    </div>
  );
}

interface CheckedValue {
  value: string;
  customValidator?: (value: string) => Problem;
}

/**
 * Runs a field's `customValidator`, for `Checked`. If that refuses an empty text, the field is required, and blanks alone
 * don't fill it.
 */
export function checkOf({ value, customValidator }: CheckedValue) {
  const problemIfEmpty = customValidator?.('');
  return {
    problem: customValidator?.(value) || (value.trim() === '' && problemIfEmpty),
    isRequired: Boolean(problemIfEmpty),
  };
}

/** Takes a text field into the form's check, if it has a `customValidator`. */
export const CheckedField = ({ field, children }: { field: CheckedValue; children: ReactNode }) =>
  field.customValidator ? <Checked {...checkOf(field)}>{children}</Checked> : children;
