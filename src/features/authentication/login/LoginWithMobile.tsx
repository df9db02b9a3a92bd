/*
 * Signs a member in by mobile number and password, and can begin with the number of a known
 * account. The form calls `submit` once its fields are right. This adds the device to the
 * credentials, awaits the cubit's outcome, accepts the session and only then opens the next pages.
 * A lost reply is remembered from one try to the next, as it can change which pages those are.
 */
import { useRef, useState } from 'react';
import { isLost } from '@/api/transport';
import { PasswordTextField } from '@/components/fields';
import { offerOf } from '@/components/fields/CountryPicker';
import { SocialButton } from '@/components/SocialButton';
import { TextButton } from '@/components/TextButton';
import { orFail } from '@/core/Cubit';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { ErrorState } from '@/core/states';
import { Validations } from '@/core/Validations';
import { useOpenPage } from '@/navigation/hooks';
import { ForgotPassScreen } from '..';
import { AuthForm } from '../AuthPage';
import { SignUpLine, TermsLine } from '../lines';
import { nextPages } from '../nextPages';
import { PhoneRow, usePhone } from '../phone/PhoneRow';
import type { RegisterBody } from '../RegisterBody';
import { acceptSession, presentDevice } from '../session';
import styles from '../signIn.module.css';
import { LoginCubit } from './LoginCubit';

interface LoginWithMobileProps {
  countries: CountryData[];
  /** The account whose number the form begins with. */
  account?: Pick<RegisterBody, 'phone' | 'countryCode'>;
}

/** The sign-in by mobile number and password. */
export function LoginWithMobile({ countries, account }: LoginWithMobileProps) {
  const openPage = useOpenPage();
  // The initializer runs once, so the phone row and each submit share one cubit.
  const [cubit] = useState(() => new LoginCubit());
  // Undefined without an account; otherwise the account's country code is looked up among the
  // countries offered.
  const known = account && { number: account.phone, country: offerOf(countries, account.countryCode).country };
  const phone = usePhone(cubit, countries, known);
  const [password, setPassword] = useState('');
  /** Whether a lost reply may have said that this is the first sign-in. The back end says so only once. */
  const mayBeFirst = useRef(false);

  const submit = () =>
    act(async () => {
      const { number: username, countryCode: country_code } = phone;
      // Asked for anew at each try, so a second submit sends the device as it is then.
      const credentials = { username, password, country_code, ...(await presentDevice()) };
      const outcome = await cubit.login(credentials);
      // Has to come before `orFail`, which leaves the function on an `ErrorState`. The note stays
      // for as long as the form is open.
      if (outcome instanceof ErrorState && isLost(outcome.cause)) mayBeFirst.current = true;
      const { data: user } = orFail(outcome).model;
      // Awaited before any page opens: if it fails, the member stays on the form.
      await acceptSession(user);
      // Whoever made the account knows its first password, so its owner is asked for one of their own.
      const isFirst = textOf(user?.created_by) !== '' && (user?.first_login === 1 || mayBeFirst.current);
      // Say the first reply was lost and the second has `first_login` 0: with `created_by` "7" the
      // password page still comes along. With an empty `created_by` it doesn't, whatever was lost.
      if (isFirst) nextPages.dashboardAndPassword();
      else nextPages.dashboard();
    });

  return (
    <AuthForm
      title={label('app_str_sign_in', 'Sign In')}
      subtitle={label('app_str_pls_sign_in_continue', 'Please sign in to continue.')}
      onSubmit={submit}
      buttons={<SocialButton type="submit" text={label('app_str_login', 'Login')} />}
      foot={
        <>
          <SignUpLine />
          <TermsLine />
        </>
      }
    >
      <div className={styles.fields}>
        <PhoneRow
          phone={phone}
          customValidator={Validations.validatePhone.problem}
          autoComplete="username"
          enterKeyHint="next"
        />
        <PasswordTextField
          hint={label('app_str_password', 'Password')}
          value={password}
          onChange={setPassword}
          customValidator={Validations.validateLoginPassword.problem}
          autoComplete="current-password"
        />
      </div>
      <TextButton className={styles.link} onClick={() => openPage(<ForgotPassScreen typed={phone} />)}>
        {label('app_str_forgot_password', 'Forgot password?')}
      </TextButton>
    </AuthForm>
  );
}
