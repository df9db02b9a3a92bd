import { useState } from 'react';
import { PasswordTextField } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import { Validations } from '@/core/Validations';

/** A new password being typed, and once more against slips. */
export function useNewPassword() {
  const [text, setText] = useState('');
  const [repeated, setRepeated] = useState('');
  return {
    text,
    setText,
    repeated,
    setRepeated,
    /** The member is told what is wrong. */
    isValid: (checkText = Validations.validateSignupPassword): boolean =>
      checkText(text) &&
      Validations.validateSignupConfPassword(repeated) &&
      Validations.validateBothPassword(text, repeated),
  };
}

interface NewPasswordFieldsProps {
  password: ReturnType<typeof useNewPassword>;
  hint?: string;
  repeatedHint?: string;
  autoFocus?: boolean;
}

export function NewPasswordFields({
  password: { text, setText, repeated, setRepeated },
  hint = label('app_str_password', 'Password'),
  repeatedHint = label('app_str_confirm_password', 'Confirm password'),
  autoFocus,
}: NewPasswordFieldsProps) {
  return (
    <>
      <PasswordTextField
        hint={hint}
        value={text}
        onChange={setText}
        autoComplete="new-password"
        autoFocus={autoFocus}
      />
      <PasswordTextField hint={repeatedHint} value={repeated} onChange={setRepeated} autoComplete="new-password" />
    </>
  );
}
