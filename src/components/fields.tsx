import { Eye, EyeOff, KeyRound } from 'lucide-react';
import { type ReactNode, useId, useState } from 'react';
import { label } from '../core/LanguageLabels';
import styles from './fields.module.css';

/** What every field takes: its owner holds the text and gets each change of it. */
interface FieldProps {
  hint: string;
  value: string;
  onChange: (value: string) => void;
  maxLength?: number;
  autoComplete?: string;
}

interface UnderlinedProps {
  hint: string;
  icon?: ReactNode;
  action?: ReactNode;
  children: (id: string) => ReactNode;
}

/** An underlined row with an icon before the field; screen readers are told its hint. */
function Underlined({ hint, icon, action, children }: UnderlinedProps) {
  const id = useId();
  return (
    <div className={styles.underlined}>
      <label htmlFor={id} className="visually-hidden">
        {hint}
      </label>
      {icon && <span className={styles.icon}>{icon}</span>}
      {children(id)}
      {action}
    </div>
  );
}

/** A hidden text with a button that shows it. */
export function PasswordTextField({ hint, value, onChange, autoComplete }: FieldProps) {
  const [shown, setShown] = useState(false);
  const toggle = (
    <button
      type="button"
      className={styles.eye}
      aria-pressed={shown}
      aria-label={
        shown ? label('app_str_hide_password', 'Hide password') : label('app_str_show_password', 'Show password')
      }
      onClick={() => setShown(!shown)}
    >
      {shown ? <Eye size={20} /> : <EyeOff size={20} />}
    </button>
  );
  return (
    <Underlined hint={hint} icon={<KeyRound size={20} />} action={toggle}>
      {(id) => (
        <input
          id={id}
          className={styles.input}
          type={shown ? 'text' : 'password'}
          placeholder={hint}
          value={value}
          maxLength={32}
          autoComplete={autoComplete ?? 'off'}
          autoCapitalize="none"
          spellCheck={false}
          onChange={(event) => onChange(event.target.value)}
        />
      )}
    </Underlined>
  );
}

/** Digits only: whatever else is typed or pasted is dropped. */
export function PhoneNumberInputField({ hint, value, onChange, maxLength = 13, autoComplete }: FieldProps) {
  return (
    <input
      className={styles.input}
      aria-label={hint}
      placeholder={hint}
      value={value}
      inputMode="numeric"
      type="tel"
      autoComplete={autoComplete ?? 'tel-national'}
      onChange={(event) => onChange(event.target.value.replace(/\D/g, '').slice(0, maxLength))}
    />
  );
}
