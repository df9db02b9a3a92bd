import { useEffect, useState } from 'react';
import { PasswordTextField } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { useCubit } from '@/core/Cubit';
import type { CountryData } from '@/core/countries';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import type { LoginData } from '@/core/LoginData';
import { MyApp, withLoading } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { Validations } from '@/core/Validations';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { ForgotPassScreen } from '..';
import { AuthForm, AuthPage } from '../AuthPage';
import { SignUpLine, TermsLine } from '../lines';
import { nextPages } from '../nextPages';
import { PhoneRow, usePhone } from '../phone/shared';
import { acceptSession } from '../session';
import styles from '../signIn.module.css';
import { LoginCubit } from './LoginCubit';

async function enter(user: LoginData | null): Promise<void> {
  if (!user || !(await acceptSession(user))) return;
  // Whoever made the account knows its first password, so its owner is asked for one of their own.
  const isFirst = textOf(user.created_by) !== '' && user.first_login === 1;
  if (isFirst) nextPages.dashboardAndPassword();
  else nextPages.dashboard();
}

/** The sign-in by mobile number and password. */
export function LoginWithMobile({ countries }: { countries: CountryData[] }) {
  const stack = useStack();
  const phone = usePhone(countries);
  const [password, setPassword] = useState('');
  const [cubit] = useCubit(
    () => new LoginCubit(),
    (state) => {
      if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
      if (state.name === 'CountryCodeSuccessState') phone.offer(state.countries);
      if (state.name === 'LoginSuccessState') void enter(state.model.data);
    },
  );

  // Whoever was quicker than the list on the page before gets it here.
  const isListMissing = countries.length === 0;
  useEffect(() => {
    if (isListMissing) void cubit.getCountryCode();
  }, [isListMissing, cubit]);

  function submit(): void {
    const { number: username, countryCode: country_code } = phone;
    if (!Validations.validatePhone(username) || !Validations.validateLoginPassword(password)) return;
    const { device_type, device_token, device_id } = globals;
    void withLoading(cubit.login({ username, password, country_code, device_type, device_token, device_id }));
  }

  return (
    <AuthPage
      title={label('app_str_sign_in', 'Sign In')}
      subtitle={label('app_str_pls_sign_in_continue', 'Please sign in to continue.')}
      foot={
        <>
          <SignUpLine />
          <TermsLine />
        </>
      }
    >
      <AuthForm onSubmit={submit}>
        <div className={styles.fields}>
          <PhoneRow phone={phone} autoComplete="username" />
          <PasswordTextField
            hint={label('app_str_password', 'Password')}
            value={password}
            onChange={setPassword}
            autoComplete="current-password"
          />
        </div>
        <button
          type="button"
          className={styles.link}
          onClick={() => RouteGenerator.newPageWithouName(stack, <ForgotPassScreen />)}
        >
          {label('app_str_forgot_password', 'Forgot password?')}
        </button>
        <SocialButton type="submit" text={label('app_str_login', 'Login')} topMargin={8} />
      </AuthForm>
    </AuthPage>
  );
}
