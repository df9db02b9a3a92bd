import { useState } from 'react';
import { PasswordTextField, type Problem } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import { Validations } from '@/core/Validations';

interface NewPasswordFieldsProps {
  value: string;
  onChange: (password: string) => void;
  customValidator?: (password: string) => Problem;
  hint?: string;
  repeatedHint?: string;
  autoFocus?: boolean;
}

/** Two fields for a new password. The second repeats the first, against typing mistakes. */
export function NewPasswordFields({
  customValidator = Validations.validateSignupPassword.problem,
  hint = label('app_str_password', 'Password'),
  repeatedHint = label('app_str_confirm_password', 'Confirm password'),
  ...password
}: NewPasswordFieldsProps) {
  const [repeated, setRepeated] = useState('');
  return (
    <>
      <PasswordTextField
        {...password}
        hint={hint}
        customValidator={customValidator}
        autoComplete="new-password"
        enterKeyHint="next"
      />
      <PasswordTextField
        hint={repeatedHint}
        value={repeated}
        onChange={setRepeated}
        // Only compares the two: the first field tells if the password is too short.
        customValidator={(text) =>
          text === ''
            ? Validations.validateSignupConfPassword.problem(text)
            : Validations.validateBothPassword.problem(password.value, text)
        }
        autoComplete="new-password"
      />
    </>
  );
}
