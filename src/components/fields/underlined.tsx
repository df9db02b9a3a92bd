import { Eye, EyeOff, KeyRound } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { IconButton } from '../IconButton';
import { type FieldProps, TextInput } from './TextInput';
import styles from './underlined.module.css';

interface RowProps {
  icon?: ReactNode;
  /** As wide as what holds it, for forms that have margins of their own. */
  flush?: boolean;
  children: ReactNode;
}

function Underlined({ icon, flush, children }: RowProps) {
  return (
    <div className={flush ? styles.flush : styles.underlined}>
      {icon && <span className={styles.icon}>{icon}</span>}
      {children}
    </div>
  );
}

/** The field of the sign-in and sign-up forms, with an icon before its text. */
export function CommonTextField({ icon, maxLength = 32, ...field }: FieldProps & { icon: ReactNode }) {
  return (
    <Underlined icon={icon}>
      <TextInput {...field} maxLength={maxLength} />
    </Underlined>
  );
}

/** A hidden text with a button that shows it. */
export function PasswordTextField({ autoComplete = 'off', ...field }: FieldProps) {
  const [shown, setShown] = useState(false);
  const toggle = (
    <IconButton
      className={styles.eye}
      name={shown ? label('app_str_hide_password', 'Hide password') : label('app_str_show_password', 'Show password')}
      onClick={() => setShown(!shown)}
    >
      {shown ? <Eye size={20} /> : <EyeOff size={20} />}
    </IconButton>
  );
  return (
    <Underlined icon={<KeyRound size={20} />}>
      <TextInput
        {...field}
        type={shown ? 'text' : 'password'}
        maxLength={32}
        autoComplete={autoComplete}
        autoCapitalize="none"
        end={toggle}
      />
    </Underlined>
  );
}

/** The field of the profile and product forms. */
export function ProfileTextField({ maxLength = 32, ...field }: FieldProps) {
  return (
    <Underlined flush>
      <TextInput {...field} maxLength={maxLength} />
    </Underlined>
  );
}
