import { useEffect } from 'react';
import { SocialButton } from '@/components/SocialButton';
import { useCubit } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useClose, useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { OtpVerificationScreen } from '..';
import { AuthForm, AuthPage } from '../AuthPage';
import { PhoneRow, usePhone } from '../phone/shared';
import { forgottenBody } from '../RegisterBody';
import styles from '../signIn.module.css';
import { ForgotPassCubit } from './ForgotPassCubit';

/** Asks whose password was forgotten, and has a code sent there. */
export function ForgotPassScreen() {
  const stack = useStack();
  const close = useClose();
  const phone = usePhone();
  const [cubit] = useCubit(() => new ForgotPassCubit(), react);

  function react(state: ForgotPassCubit['state']): void {
    if (state.name === 'CountryCodeSuccessState') phone.offer(state.countries);
    if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
    if (state.name !== 'SentOtpSuccessState') return;
    const body = forgottenBody(phone.number, phone.countryCode);
    RouteGenerator.newPageReplacement(stack, <OtpVerificationScreen body={body} />);
  }

  useEffect(() => {
    void withLoading(cubit.getCountryCode());
  }, [cubit]);

  function submit(): void {
    if (!Validations.validatePhone(phone.number)) return;
    void withLoading(cubit.resetPasswordOTP(phone.number, phone.countryCode));
  }

  return (
    <AuthPage
      title={label('app_str_forgot_password_label', 'Forgot password')}
      subtitle={label('app_str_forgot_password_hint', 'We will send a code to your mobile number.')}
    >
      <AuthForm onSubmit={submit}>
        <div className={styles.fields}>
          <PhoneRow phone={phone} autoComplete="username" />
        </div>
        <div className={styles.pair}>
          <SocialButton text={label('app_str_close', 'Close')} onClick={() => close()} />
          <SocialButton type="submit" text={label('app_str_send_otp', 'Send code')} />
        </div>
      </AuthForm>
    </AuthPage>
  );
}
