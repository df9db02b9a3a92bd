import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import styles from './Checked.module.css';

/** What is wrong with a value, for the member; nothing for a right one. */
export type Problem = string | false | null | undefined;

interface CheckedProps {
  problem: Problem;
  /** Whether it can't be left empty. */
  isRequired?: boolean;
  className?: string;
  /** Holds one of the browser's own controls. */
  children: ReactNode;
}

/** Where a field has a list beside its text, as a phone number has its country, the text is what is checked. */
const controlIn = (frame: HTMLElement) =>
  frame.querySelector<HTMLInputElement>('input, textarea') ?? frame.querySelector('select');

/**
 * Takes a field into the check of the `Form` around it. Once the form has been checked, what is wrong stands
 * under the field until it is right.
 */
export function Checked({ problem, isRequired = false, className = '', children }: CheckedProps) {
  const id = useId();
  const frame = useRef<HTMLDivElement>(null);
  const [wasAsked, setWasAsked] = useState(false);
  const message = problem || '';
  const isShown = wasAsked && message !== '';

  // At once: a tap right after a change has to find what is wrong by then.
  useLayoutEffect(() => {
    const control = controlIn(frame.current!);
    control?.setCustomValidity(message);
    // Browsers call a field wrong as soon as it has a message, which a form that just opened has in each empty one.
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
      // In place of the browser's own bubble, which covers the form.
      event.preventDefault();
      setWasAsked(true);
    };
    // The event doesn't bubble, but it comes down to its field.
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

/** What a field's own check has to say. One that refuses an empty text tells that the field is required. */
export const checkOf = ({ value, customValidator }: CheckedValue) => ({
  problem: customValidator?.(value),
  isRequired: Boolean(customValidator?.('')),
});

/** The same for a text field, whose caller may have given it a check. */
export const CheckedField = ({ field, children }: { field: CheckedValue; children: ReactNode }) =>
  field.customValidator ? <Checked {...checkOf(field)}>{children}</Checked> : children;
