/*
 * Signs a member in by mobile number and password. `submit` checks the fields and hands the
 * credentials to the cubit, whose states come back to the listener in the component. An error is
 * shown there, while a success goes on to `enter`, which accepts the session and replaces the open
 * pages.
 */
import { type FormEvent, useState } from 'react';
import { PasswordTextField, PhoneNumberInputField } from '../../components/fields';
import { BackButton } from '../../components/Screen';
import { SocialButton } from '../../components/SocialButton';
import { AssetPath } from '../../core/AssetPath';
import { useCubit } from '../../core/Cubit';
import type { CountryData } from '../../core/countries';
import { globals } from '../../core/globals';
import { label } from '../../core/LanguageLabels';
import type { LoginData } from '../../core/LoginData';
import { MyApp, withLoading } from '../../core/MyApp';
import { textOf } from '../../core/record';
import { Validations } from '../../core/Validations';
import { useStack } from '../../navigation/hooks';
import { rootStack } from '../../navigation/PageStack';
import { RouteGenerator } from '../../navigation/RouteGenerator';
import { DashboardScreen } from '../dashboard';
import { ChangePasswordScreen, ForgotPassScreen } from '.';
import { CountryPicker, countriesOr } from './CountryPicker';
import { LoginCubit, type LoginState } from './LoginCubit';
import { SignUpLine, TermsLine } from './lines';
import { acceptSession } from './session';
import styles from './signIn.module.css';

/**
 * Stands outside the component and so has no stack of its own from `useStack`; the password page
 * goes on `rootStack` instead.
 */
async function enter(user: LoginData): Promise<void> {
  // A session that isn't accepted leaves the member on the form.
  if (!(await acceptSession(user))) return;
  RouteGenerator.newPageRemovingAll(<DashboardScreen isFromRegistration={false} />);
  // Whoever made the account knows its first password, so its owner is asked for one of their own.
  const isFirst = textOf(user.created_by) !== '' && user.first_login === 1;
  // Has to follow the dashboard, as the call above removes the pages that are open. With
  // `created_by` "7" and `first_login` 1 the password page opens on top; with an empty
  // `created_by` the dashboard stays alone.
  if (isFirst) RouteGenerator.newPageWithouName(rootStack, <ChangePasswordScreen />);
}

/** The sign-in by mobile number and password. */
export function LoginWithMobile({ countries }: { countries: CountryData[] }) {
  const stack = useStack();
  // Worked out once, when the form opens. A later change of `countries` doesn't reach the picker,
  // so the chosen country stays one of those offered.
  const [offered] = useState(() => countriesOr(countries));
  // Relies on `countriesOr` giving at least one country, also for an empty list.
  const [country, setCountry] = useState(offered[0]!);
  const [number, setNumber] = useState('');
  const [password, setPassword] = useState('');
  const [cubit] = useCubit<LoginState, LoginCubit>(
    () => new LoginCubit(),
    (state) => {
      if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
      // Not awaited, as the listener only starts the change of pages.
      if (state.name === 'LoginSuccessState' && state.model.data) void enter(state.model.data);
    },
  );

  function submit(event: FormEvent): void {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault();
    MyApp.hideKeyboard();
    // The form is `noValidate`, so the browser's own checks don't run. The number is checked
    // first, and the password only once the number is right.
    if (!Validations.validatePhone(number) || !Validations.validateLoginPassword(password)) return;
    // Read at each submit and not when the form opens, so a device token that has come meanwhile
    // is sent.
    const { device_type, device_token, device_id } = globals;
    const country_code = textOf(country.country_code);
    // `login` turns a failed request into an `ErrorState`, so the promise ends after the outcome
    // has been emitted, in failure as in success.
    void withLoading(cubit.login({ username: number, password, country_code, device_type, device_token, device_id }));
  }

  return (
    <main className={styles.page}>
      <div className={styles.back}>
        <BackButton />
      </div>
      <img src={AssetPath.login_logo} alt={globals.app_name} className={styles.logo} />
      <h1 className={styles.title}>{label('app_str_sign_in', 'Sign In')}</h1>
      <p className={styles.subtitle}>{label('app_str_pls_sign_in_continue', 'Please sign in to continue.')}</p>
      <form className={styles.form} onSubmit={submit} noValidate>
        <div className={styles.phone}>
          <CountryPicker countries={offered} value={country} onChange={setCountry} />
          <PhoneNumberInputField
            hint={label('app_str_mobile_number', 'Mobile number')}
            value={number}
            onChange={setNumber}
            autoComplete="username"
          />
        </div>
        <PasswordTextField
          hint={label('app_str_password', 'Password')}
          value={password}
          onChange={setPassword}
          autoComplete="current-password"
        />
        <button
          type="button"
          className={styles.link}
          onClick={() => RouteGenerator.newPageWithouName(stack, <ForgotPassScreen />)}
        >
          {label('app_str_forgot_password', 'Forgot password?')}
        </button>
        <SocialButton type="submit" text={label('app_str_login', 'Login')} topMargin={8} />
      </form>
      <div className={styles.foot}>
        <SignUpLine countries={offered} />
        <TermsLine />
      </div>
    </main>
  );
}
