import { Eye, EyeOff, KeyRound } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { IconButton } from '../IconButton';
import { CheckedField } from './Checked';
import { type FieldProps, TextInput } from './TextInput';
import styles from './underlined.module.css';

interface RowProps {
  field: FieldProps;
  icon?: ReactNode;
  /** Leaves out the margins at the sides, for forms that have their own. */
  flush?: boolean;
  children: ReactNode;
}

function Underlined({ field, icon, flush, children }: RowProps) {
  return (
    <CheckedField field={field}>
      <div className={flush ? styles.flush : styles.underlined}>
        {icon && <span className={styles.icon}>{icon}</span>}
        {children}
      </div>
    </CheckedField>
  );
}

/** The field of the sign-in and sign-up forms, with an icon before its text. */
export function CommonTextField({ icon, ...props }: FieldProps & { icon: ReactNode }) {
  const { customValidator, maxLength = 32, ...field } = props;
  return (
    <Underlined field={props} icon={icon}>
      <TextInput {...field} maxLength={maxLength} />
    </Underlined>
  );
}

/** A field for a password, with a button that shows it. */
export function PasswordTextField(props: FieldProps) {
  const { customValidator, autoComplete = 'off', ...field } = props;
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
    <Underlined field={props} icon={<KeyRound size={20} />}>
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
export function ProfileTextField(props: FieldProps) {
  const { customValidator, maxLength = 32, ...field } = props;
  return (
    <Underlined field={props} flush>
      <TextInput {...field} maxLength={maxLength} />
    </Underlined>
  );
}
