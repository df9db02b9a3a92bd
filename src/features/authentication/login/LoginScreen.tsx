import { useEffect, useState } from 'react';
import { useCubit } from '@/core/Cubit';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import { MyApp } from '@/core/MyApp';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { LoginWithMobile } from '..';
import { AuthPage } from '../AuthPage';
import { SignUpLine, TermsLine } from '../lines';
import { loadSignInSettings, MobileLink, ProviderButtons } from '../social/shared';
import { LoginCubit } from './LoginCubit';

/** The ways to sign in. */
export function LoginScreen() {
  const stack = useStack();
  const [countries, setCountries] = useState<CountryData[]>([]);
  const [cubit] = useCubit(
    () => new LoginCubit(),
    (state) => {
      if (state.name === 'CountryCodeSuccessState') setCountries(state.countries);
      if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
    },
  );
  useEffect(() => {
    void cubit.getCountryCode();
    // Without these, a provider's button stays away and requests carry no position; signing in works.
    loadSignInSettings().catch(() => {});
    new LocData().getLocationData().catch(() => {});
  }, [cubit]);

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
      <MobileLink
        text={label('sign_in_with_mobile', 'Sign in with mobile')}
        onClick={() => RouteGenerator.newPageWithouName(stack, <LoginWithMobile countries={countries} />)}
      />
      <ProviderButtons />
    </AuthPage>
  );
}
