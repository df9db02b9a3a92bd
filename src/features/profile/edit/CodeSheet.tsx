/*
 * Sends the typed code with the phone number to the back end and reports back through `onVerified`
 * once it is accepted. The button and the keyboard's done key both submit the same form, so the
 * validator and `verify` serve both ways. After a failure the sheet stays open for another try.
 */
import { useId, useRef, useState } from 'react';
import { verifyUserPhone } from '@/api/accounts';
import { ask } from '@/api/ask';
import { Form, submitForm } from '@/components/Form';
import { TextBorderFields } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { Sheet } from '@/components/sheets';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useClose } from '@/navigation/hooks';
import styles from './edit.module.css';

interface CodeSheetProps {
  phone: string;
  countryCode: string;
  /**
   * Called only after the back end has accepted the code, and before the sheet closes.
   */
  onVerified: () => void;
}

/** Asks for the code that was sent to the member's new number. */
export function CodeSheet({ phone, countryCode, onVerified }: CodeSheetProps) {
  // Links the form with `submitForm`, which the field calls when the member finishes typing on the
  // keyboard.
  const form = useId();
  const close = useClose();
  const [otp, setOtp] = useState('');
  // Counts as unsaved from the first character typed.
  useUnsavedChanges(otp !== '');
  const field = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  const title = label('app_str_verify_otp_label', 'Verify your number');

  const verify = async () => {
    const isRight = await act(async () => {
      // A rejected request throws here, which skips the callback, the closing and the success
      // message together.
      const { message } = await ask(verifyUserPhone, { phone, country_code: countryCode, otp });
      onVerified();
      close();
      MyApp.showSuccess(message, 'toast');
    });
    // Selects a wrong code, so that typing replaces it.
    if (!isRight) field.current?.select();
  };

  return (
    <Sheet isTitled label={title}>
      <Form id={form} className={styles.code} onSubmit={verify}>
        <p>{label('app_str_otp_sent', 'OTP has been sent successfully to your mobile ') + countryCode + phone}</p>
        <TextBorderFields
          ref={field}
          autoFocus
          restrictSpecialChars
          maxLength={6}
          autoComplete="one-time-code"
          enterKeyHint="done"
          hint={label('app_str_empty_otp_error', 'Please enter the code')}
          value={otp}
          onChange={setOtp}
          onSubmitted={() => submitForm(form)}
          customValidator={Validations.validateOtp.problem}
        />
        <SocialButton type="submit" text={title} />
      </Form>
    </Sheet>
  );
}
