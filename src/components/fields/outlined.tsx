import { type FormEvent, useEffect, useId, useRef, useState } from 'react';
import styles from './outlined.module.css';
import { type FieldProps, TextInput } from './TextInput';

interface TextBorderFieldsProps extends FieldProps {
  /** What is wrong with a text, if anything: asked when the form around the field is checked. */
  customValidator?: (value: string) => string | false | null | undefined;
  /** Admits digits only. */
  restrictSpecialChars?: boolean;
}

/**
 * A box that grows with its text. Checking its form (a submit, or `form.checkValidity()`) runs the
 * validator; its message stays under the box until the text is right.
 */
export function TextBorderFields(props: TextBorderFieldsProps) {
  const { customValidator, restrictSpecialChars, maxLength = 200, minLines = 1, maxLines = 10, ...field } = props;
  const { enterKeyHint = minLines > 1 ? 'enter' : 'next' } = field;
  const id = useId();
  const frame = useRef<HTMLDivElement>(null);
  const [checked, setChecked] = useState(false);
  const problem = customValidator?.(field.value) || '';

  useEffect(() => {
    frame.current?.querySelector('textarea')?.setCustomValidity(problem);
  }, [problem]);

  function showProblem(event: FormEvent<HTMLInputElement>): void {
    // In place of the browser's own bubble, which covers the form.
    event.preventDefault();
    setChecked(true);
    const input = event.currentTarget;
    if (input.form?.querySelector(':is(input, textarea, select):invalid') === input) input.focus();
  }

  const shown = checked && problem;
  return (
    <div ref={frame}>
      <div className={shown ? styles.wrong : styles.outlined}>
        <TextInput
          {...field}
          digitsOnly={restrictSpecialChars}
          maxLength={maxLength}
          minLines={minLines}
          maxLines={Math.max(maxLines, 2)}
          enterKeyHint={enterKeyHint}
          onSubmitted={enterKeyHint === 'next' ? () => goOn(frame.current!) : field.onSubmitted}
          aria-invalid={Boolean(shown)}
          aria-describedby={shown ? id : undefined}
          onInvalid={showProblem}
        />
      </div>
      {shown && (
        <p id={id} className={styles.problem} role="alert">
          {shown}
        </p>
      )}
    </div>
  );
}

/** A title is one paragraph: its action key leads to the form's next field. */
function goOn(from: HTMLElement): void {
  const own = from.querySelector('textarea')!;
  const fields = [...(own.form?.querySelectorAll<HTMLElement>('input, textarea, select') ?? [])];
  const next = fields[fields.indexOf(own) + 1];
  if (next) next.focus();
  else own.blur();
}

/** The text field of the dialogs that ask for a longer text. It gives way where the screen is low. */
export function MultilineField(field: FieldProps) {
  return (
    <div className={`${styles.outlined} ${styles.yielding}`}>
      <TextInput minLines={3} maxLines={20} {...field} />
    </div>
  );
}
