import { useEffect, useState } from 'react';
import { isAccountGone } from '@/api/accounts';
import { orFail } from '@/core/Cubit';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import { MyApp } from '@/core/MyApp';
import { useBackGuard, useOpenPage } from '@/navigation/hooks';
import { putAside } from '@/platform/lifecycle';
import { LoginWithMobile } from '..';
import { AuthPage } from '../AuthPage';
import { SignUpLine, TermsLine } from '../lines';
import type { RegisterBody } from '../RegisterBody';
import styles from '../signIn.module.css';
import { MobileLink, ProviderButtons } from '../social/ProviderButtons';
import { loadSignInSettings } from '../social/providers';
import { LoginCubit } from './LoginCubit';

interface LoginScreenProps {
  /** Whether the back end has ended the session. The screen then tells the member so. */
  hasSessionEnded?: boolean;
  /** The account whose password was just reset. The sign-in begins with its number. */
  account?: Pick<RegisterBody, 'phone' | 'countryCode'>;
}

/** The ways to sign in. */
export function LoginScreen({ hasSessionEnded = false, account }: LoginScreenProps) {
  const openPage = useOpenPage();
  const [countries, setCountries] = useState<CountryData[]>([]);
  const [isNumberUnknown, setIsNumberUnknown] = useState(false);
  // On a phone, going back would end the app, and with it the member's open pages below.
  useBackGuard(() => hasSessionEnded && putAside());
  useEffect(() => {
    // Signing in works without these, so failures are ignored: the countries, the providers' buttons, the position.
    new LoginCubit()
      .getCountryCode()
      .then((outcome) => setCountries(orFail(outcome).countries))
      .catch(MyApp.showFailure);
    loadSignInSettings().catch(() => {});
    new LocData().getLocationData().catch(() => {});
  }, []);
  useEffect(() => {
    // If the back end doesn't know the number any more, another phone has deleted the account or changed its number.
    if (hasSessionEnded) void isAccountGone().then(setIsNumberUnknown);
  }, [hasSessionEnded]);

  return (
    <AuthPage
      title={label('app_str_sign_in', 'Sign In')}
      subtitle={
        hasSessionEnded ? (
          <strong className={styles.reason} role="alert">
            {isNumberUnknown
              ? label(
                  'app_str_number_without_account',
                  'Your session has ended, and no account has your mobile number any more. If you have changed it, please sign in with the new one.',
                )
              : label('app_str_session_ended', 'Your session has ended. Please sign in again.')}
          </strong>
        ) : (
          label('app_str_pls_sign_in_continue', 'Please sign in to continue.')
        )
      }
      foot={
        <>
          <SignUpLine />
          <TermsLine />
        </>
      }
    >
      <MobileLink
        text={label('sign_in_with_mobile', 'Sign in with mobile')}
        onClick={() => openPage(<LoginWithMobile countries={countries} account={account} />)}
      />
      <ProviderButtons />
    </AuthPage>
  );
}
