import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import styles from './Checked.module.css';

/** What is wrong with a value, for the member; nothing for a right one. */
export type Problem = string | false | null | undefined;

interface CheckedProps {
  problem: Problem;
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
export function Checked({ problem, className = '', children }: CheckedProps) {
  const id = useId();
  const frame = useRef<HTMLDivElement>(null);
  const [wasAsked, setWasAsked] = useState(false);
  const message = problem || '';
  const isShown = wasAsked && message !== '';

  // At once: a tap right after a change has to find what is wrong by then.
  useLayoutEffect(() => {
    const control = controlIn(frame.current!);
    control?.setCustomValidity(message);
    if (isShown) {
      control?.setAttribute('aria-invalid', 'true');
      control?.setAttribute('aria-describedby', id);
    } else {
      control?.removeAttribute('aria-invalid');
      control?.removeAttribute('aria-describedby');
    }
  }, [message, isShown, id]);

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
        <p id={id} className={styles.problem} role="alert">
          {message}
        </p>
      )}
    </div>
  );
}

interface CheckedFieldProps {
  field: { value: string; customValidator?: (value: string) => Problem };
  children: ReactNode;
}

/** The same for a text field, whose caller may have given it a check. */
export function CheckedField({ field: { value, customValidator }, children }: CheckedFieldProps) {
  return customValidator ? <Checked problem={customValidator(value)}>{children}</Checked> : children;
}
