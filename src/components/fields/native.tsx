import { type ReactNode, useId, useState } from 'react';
import { choiceText } from '@/core/choiceText';
import { dateText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { Checked, checkOf, type Problem } from './Checked';
import styles from './native.module.css';

interface NativeFieldProps {
  /** Stands above the field. */
  labelText: string;
  /** The date as "2026-12-31", the time as "18:30"; empty for none. */
  value: string;
  onChange: (value: string) => void;
  /** What is wrong with the value, if anything: asked when the form around the field is checked. */
  customValidator?: (value: string) => Problem;
  isEnabled?: boolean;
}

interface FrameProps extends Pick<NativeFieldProps, 'labelText' | 'value' | 'customValidator'> {
  id: string;
  /** What the app itself finds wrong, once the caller's check has found nothing. */
  problem?: Problem;
  children: ReactNode;
}

function Frame({ id, labelText, problem, children, ...field }: FrameProps) {
  const check = checkOf(field);
  return (
    <Checked {...check} problem={check.problem || problem}>
      <label className={styles.label} htmlFor={id}>
        {labelText}
      </label>
      <div className={styles.box}>{children}</div>
    </Checked>
  );
}

/** Typed digit by digit, the year 2026 passes through 0002: so early no date is handed on. */
const EARLIEST = '1000';

/** In place of the browser's own words, which are in its language, and don't stand at the field. */
function outOfRange(day: string, min = '', max = ''): Problem {
  if (dateText(day) === '') return false;
  if (day < min)
    return label('app_str_day_too_early', 'Please choose {day} or a later day').replace('{day}', dateText(min));
  if (max !== '' && day > max)
    return label('app_str_day_too_late', 'Please choose {day} or an earlier day').replace('{day}', dateText(max));
  return false;
}

interface DateFieldProps extends NativeFieldProps {
  /** The first and the last day on offer. */
  min?: string;
  max?: string;
}

/** A day of the calendar. It is handed on once it is whole. */
export function DateField({ isEnabled = true, min, max, ...field }: DateFieldProps) {
  const { value, onChange } = field;
  const id = useId();
  const [typed, setTyped] = useState<string | null>(null);
  return (
    <Frame id={id} {...field} problem={outOfRange(typed ?? value, min, max)}>
      <input
        id={id}
        type="date"
        enterKeyHint="next"
        min={min}
        max={max}
        disabled={!isEnabled}
        value={typed ?? value}
        onChange={({ target }) => {
          const isWhole = target.value === '' || target.value >= EARLIEST;
          setTyped(isWhole ? null : target.value);
          if (isWhole) onChange(target.value);
        }}
        onBlur={() => setTyped(null)}
      />
    </Frame>
  );
}

export function TimeField({ isEnabled = true, ...field }: NativeFieldProps) {
  const id = useId();
  return (
    <Frame id={id} {...field}>
      <input
        id={id}
        type="time"
        enterKeyHint="next"
        disabled={!isEnabled}
        value={field.value}
        onChange={({ target }) => field.onChange(target.value)}
      />
    </Frame>
  );
}

export interface Option {
  value: string;
  text: string;
  /** It is listed, but nobody can choose it. */
  isOff?: boolean;
}

/** For choices that are sent in English, and read in the member's language. */
export const choicesOf = (sent: readonly string[]): Option[] =>
  sent.map((value) => ({ value, text: choiceText(value) }));

/** Options that read as they are sent. */
export const optionsOf = (texts: readonly string[]): Option[] => texts.map((text) => ({ value: text, text }));

interface SelectFieldProps extends NativeFieldProps {
  options: readonly Option[];
  /** Shown while nothing is chosen. */
  hint?: string;
}

/** One of several options, in the system's own list. */
export function SelectField({ options, hint = '', isEnabled = true, ...field }: SelectFieldProps) {
  const id = useId();
  return (
    <Frame id={id} {...field}>
      <select
        id={id}
        disabled={!isEnabled}
        value={field.value}
        data-empty={field.value === '' || undefined}
        onChange={({ target }) => field.onChange(target.value)}
      >
        {!options.some(({ value }) => value === '') && (
          <option value="" disabled>
            {hint}
          </option>
        )}
        {options.map(({ value, text, isOff }) => (
          <option key={value} value={value} disabled={isOff}>
            {text}
          </option>
        ))}
      </select>
    </Frame>
  );
}

interface RadioGroupProps extends Omit<SelectFieldProps, 'hint'> {
  /** The options stand side by side where they fit. */
  isInRow?: boolean;
}

/** One of a few options, all in sight. */
export function RadioGroup(props: RadioGroupProps) {
  const { labelText, options, value, onChange, customValidator, isEnabled, isInRow } = props;
  const name = useId();
  return (
    <Checked problem={customValidator?.(value)}>
      <fieldset className={styles.group} data-row={isInRow || undefined} disabled={isEnabled === false}>
        <legend className={styles.label}>{labelText}</legend>
        {options.map((option) => (
          <label key={option.value} className={styles.choice}>
            <input type="radio" name={name} checked={option.value === value} onChange={() => onChange(option.value)} />
            {option.text}
          </label>
        ))}
      </fieldset>
    </Checked>
  );
}

interface SwitchRowProps {
  text: string;
  /** What it means, in a second line. */
  note?: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  isEnabled?: boolean;
}

/** A row that is switched on and off. */
export function SwitchRow({ text, note, isOn, onChange, isEnabled = true }: SwitchRowProps) {
  return (
    <label className={styles.switch}>
      <span>
        {text}
        {note && <small>{note}</small>}
      </span>
      <input
        type="checkbox"
        role="switch"
        aria-checked={isOn}
        disabled={!isEnabled}
        checked={isOn}
        onChange={({ target }) => onChange(target.checked)}
      />
    </label>
  );
}
