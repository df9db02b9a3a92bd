import { useState } from 'react';
import { SocialButton } from '@/components/SocialButton';
import { orFail } from '@/core/Cubit';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useClose, useReplace } from '@/navigation/hooks';
import { OtpVerificationScreen } from '..';
import { AuthForm } from '../AuthPage';
import { PhoneRow, usePhone } from '../phone/PhoneRow';
import { forgottenBody } from '../RegisterBody';
import styles from '../signIn.module.css';
import { ForgotPassCubit } from './ForgotPassCubit';

/**
 * Asks for the phone number of a forgotten password, and has a code sent there. Begins with the number typed at the
 * sign-in.
 */
export function ForgotPassScreen({ typed }: { typed?: { number: string; country: CountryData } }) {
  const close = useClose();
  const giveWayTo = useReplace();
  const [cubit] = useState(() => new ForgotPassCubit());
  const phone = usePhone(cubit, [], typed);

  const submit = () =>
    act(async () => {
      orFail(await cubit.resetPasswordOTP(phone.number, phone.countryCode));
      giveWayTo(<OtpVerificationScreen body={forgottenBody(phone.number, phone.countryCode)} />);
    });

  return (
    <AuthForm
      title={label('app_str_forgot_password_label', 'Forgot password')}
      subtitle={label('app_str_forgot_password_hint', 'We will send a code to your mobile number.')}
      onSubmit={submit}
      buttons={
        <>
          <SocialButton text={label('app_str_close', 'Close')} onClick={() => close()} />
          <SocialButton type="submit" text={label('app_str_send_otp', 'Send code')} />
        </>
      }
    >
      <div className={styles.fields}>
        <PhoneRow phone={phone} customValidator={Validations.validatePhone.problem} autoComplete="username" />
      </div>
    </AuthForm>
  );
}
