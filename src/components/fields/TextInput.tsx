import {
  type ComponentProps,
  type CSSProperties,
  type KeyboardEvent,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import { latinDigits } from '@/core/latinDigits';
import type { Problem } from './Checked';
import styles from './TextInput.module.css';
import { useCutNotice } from './useCutNotice';

type Native = Pick<
  ComponentProps<'input'>,
  'id' | 'inputMode' | 'enterKeyHint' | 'autoComplete' | 'autoCapitalize' | 'onClick' | 'onFocus' | 'onBlur'
>;

/** The props of every field. The parent holds the text, and gets each change of it. */
export interface FieldProps extends Native {
  /** Shown while the field is empty, and its name for screen readers. */
  hint: string;
  value: string;
  /** With `digitsOnly`, `written` is what stood in the field before anything was dropped. */
  onChange?: (value: string, written?: string) => void;
  isEnabled?: boolean;
  /** The most characters that the field takes. */
  maxLength?: number;
  /** Drops everything but digits. */
  digitsOnly?: boolean;
  /** More than one makes a field that grows with its text and then scrolls. */
  maxLines?: number;
  minLines?: number;
  autoFocus?: boolean;
  /** Stands after the text: an icon or a button. */
  end?: ReactNode;
  /** Gets the text when the keyboard's action key is pressed. */
  onSubmitted?: (value: string) => void;
  onKeyDown?: (event: KeyboardEvent) => void;
  /** What is wrong with a text, if anything: asked when the form around the field is checked. */
  customValidator?: (value: string) => Problem;
  ref?: Ref<HTMLInputElement & HTMLTextAreaElement>;
}

interface TextInputProps extends Omit<FieldProps, 'customValidator'> {
  type?: 'text' | 'password' | 'tel';
  className?: string;
}

/**
 * Returns the digits of a field's text. If they are too many, those that were just typed or pasted are cut, not the
 * last ones: browsers do the same.
 */
function keepDigits(input: HTMLInputElement | HTMLTextAreaElement, maxLength = Number.POSITIVE_INFINITY): string {
  const caret = input.selectionStart ?? input.value.length;
  const digits = (text: string) => latinDigits(text).replace(/\D/g, '');
  const after = digits(input.value.slice(caret));
  const before = digits(input.value.slice(0, caret)).slice(0, Math.max(0, maxLength - after.length));
  const kept = (before + after).slice(0, maxLength);
  // If the text isn't the one that was typed, React puts the caret at its end.
  if (kept !== input.value) queueMicrotask(() => input.setSelectionRange(before.length, before.length));
  return kept;
}

/** The bare input inside every field: one line, or several that grow. */
export function TextInput(props: TextInputProps) {
  const { hint, value, onChange, isEnabled = true, digitsOnly, onSubmitted, ref, className = '', ...rest } = props;
  const { minLines = 1, maxLines = minLines, maxLength, type, autoFocus, end, onKeyDown, ...native } = rest;
  const element = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  useImperativeHandle(ref, () => element.current!);

  useEffect(() => {
    // Later than the page stack, which first notes the element that gets the focus back.
    if (autoFocus) queueMicrotask(() => element.current?.focus({ preventScroll: true }));
  }, [autoFocus]);

  useCutNotice(element, maxLength, digitsOnly);

  const isAddress = native.inputMode === 'url' || native.inputMode === 'email';
  const isNumber =
    ['numeric', 'decimal', 'tel'].includes(native.inputMode ?? '') || native.autoComplete === 'postal-code';
  /** Returns a text as the field takes it: addresses without the blank that phones add, numbers in 0 to 9. */
  const taken = (text: string) => (isAddress ? text.trim() : isNumber ? latinDigits(text) : text);
  const input = {
    ...native,
    ref: element,
    value,
    disabled: !isEnabled,
    'data-autofocus': autoFocus || undefined,
    placeholder: hint,
    'aria-label': native.id ? undefined : hint,
    // `keepDigits` cuts the text instead: the browser would count the blanks of a pasted number, and cut off digits.
    maxLength: digitsOnly ? undefined : maxLength,
    inputMode: digitsOnly ? 'numeric' : native.inputMode,
    autoCapitalize: native.autoCapitalize ?? (isAddress ? 'none' : undefined),
    onChange: ({ target }: { target: HTMLInputElement | HTMLTextAreaElement }) => {
      if (digitsOnly) onChange?.(keepDigits(target, maxLength), target.value);
      else {
        const text = taken(target.value);
        // If the text isn't the one that was typed, React puts the caret at its end.
        if (text !== target.value) {
          const caret = taken(target.value.slice(0, target.selectionStart ?? undefined)).length;
          queueMicrotask(() => target.setSelectionRange(caret, caret));
        }
        onChange?.(text);
      }
    },
    onKeyDown: (event: KeyboardEvent) => {
      onKeyDown?.(event);
      if (!onSubmitted || event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return;
      event.preventDefault();
      onSubmitted(value);
    },
  } as const;

  const lines = { '--min-lines': minLines, '--max-lines': maxLines } as CSSProperties;
  return (
    <>
      {maxLines === 1 ? (
        <input {...input} type={type} className={`${styles.input} ${className}`} />
      ) : (
        <span className={`${styles.growing} ${className}`} style={lines} data-hint={hint}>
          <span aria-hidden="true">{value} </span>
          <textarea {...(input as ComponentProps<'textarea'>)} rows={1} />
        </span>
      )}
      {end && <span className={styles.end}>{end}</span>}
    </>
  );
}
