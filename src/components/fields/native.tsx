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
  /** Shows if the `customValidator` finds nothing wrong. */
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

/** The first year that counts: while 2026 is being typed, the field passes through the year 0002. */
const EARLIEST = '1000';

/** Says that a day is too early or too late. The browser would say so in its own language, and not at the field. */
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

/** A field for a day. `onChange` gets the day once it is complete. */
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
  /** Shows the option, but nobody can choose it. */
  isOff?: boolean;
}

/** Makes options that are sent in English, and shown in the member's language. */
export const choicesOf = (sent: readonly string[]): Option[] =>
  sent.map((value) => ({ value, text: choiceText(value) }));

/** Makes options that are shown as they are sent. */
export const optionsOf = (texts: readonly string[]): Option[] => texts.map((text) => ({ value: text, text }));

interface SelectFieldProps extends NativeFieldProps {
  options: readonly Option[];
  /** Shown while nothing is chosen. */
  hint?: string;
}

/** A field to choose one of several options, from the system's own list. */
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

/** A choice of one of a few options, which are all in sight. */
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
  /** Explains the switch in a second line. */
  note?: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  isEnabled?: boolean;
}

/** A row with a switch. */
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
