/*
 * Shows the start of the sign-in and fetches the countries ahead of the form that needs them. The
 * cubit's states arrive in the listener, which stores the list or shows the error. The list then
 * goes as a prop to the mobile form and to the sign-up line.
 */
import { ArrowRight } from 'lucide-react';
import { useEffect, useState } from 'react';
import { AssetPath } from '../../core/AssetPath';
import { useCubit } from '../../core/Cubit';
import type { CountryData } from '../../core/countries';
import { globals } from '../../core/globals';
import { label } from '../../core/LanguageLabels';
import { LocData } from '../../core/LocData';
import { MyApp } from '../../core/MyApp';
import { useStack } from '../../navigation/hooks';
import { RouteGenerator } from '../../navigation/RouteGenerator';
import { LoginWithMobile } from '.';
import { LoginCubit, type LoginState } from './LoginCubit';
import { SignUpLine, TermsLine } from './lines';
import styles from './signIn.module.css';

/** The ways to sign in. */
export function LoginScreen() {
  const stack = useStack();
  // Empty until the cubit answers. A tap before that opens the mobile form with an empty list,
  // since the page's element takes the list as it is at the tap.
  const [countries, setCountries] = useState<CountryData[]>([]);
  const [cubit] = useCubit<LoginState, LoginCubit>(
    () => new LoginCubit(),
    (state) => {
      if (state.name === 'CountryCodeSuccessState') setCountries(state.model.data ?? []);
      // A failed request for the countries shows up here too, though the member hasn't asked for
      // anything yet.
      if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
    },
  );
  // Tied to the cubit, so that storing the countries, which renders the screen again, doesn't ask
  // for them again.
  useEffect(() => {
    void cubit.getCountryCode();
    // The position goes along with requests; signing in works without it.
    new LocData().getLocationData().catch(() => {});
  }, [cubit]);

  return (
    <main className={styles.page}>
      <img src={AssetPath.login_logo} alt={globals.app_name} className={styles.logo} />
      <h1 className={styles.title}>{label('app_str_sign_in', 'Sign In')}</h1>
      <p className={styles.subtitle}>{label('app_str_pls_sign_in_continue', 'Please sign in to continue.')}</p>
      <button
        type="button"
        className={styles.mobile}
        onClick={() => RouteGenerator.newPageWithouName(stack, <LoginWithMobile countries={countries} />)}
      >
        {label('sign_in_with_mobile', 'Sign in with mobile')}
        <ArrowRight size={20} />
      </button>
      <div className={styles.foot}>
        <SignUpLine countries={countries} />
        <TermsLine />
      </div>
    </main>
  );
}
