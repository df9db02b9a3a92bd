/*
 * Offers sign-up by mobile number or through a provider. The mobile link opens
 * `SignupMobileScreen` as a further page, while the provider buttons do their work from here.
 * Choosing to log in opens nothing: it closes this page with a result and leaves the next step to
 * the opener.
 */
import { useEffect, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { SignupMobileScreen } from '..';
import { AuthPage } from '../AuthPage';
import { LoginNowLine, TermsLine } from '../lines';
import { MobileLink, ProviderButtons } from '../social/ProviderButtons';

/** The ways to sign up. Closes with `true` if the member has an account already. */
export function SignupScreen() {
  const openPage = useOpenPage();
  // The type allows no result but `true`, so an opener need not tell `false` from a plain close.
  const close = useClose<true>();
  const [isTicked, setIsTicked] = useState(true);
  // Fetches once on opening. A failure is ignored, as nothing on this page uses the result.
  useEffect(() => {
    new LocData().getLocationData().catch(() => {});
  }, []);

  return (
    <AuthPage
      title={label('app_str_sign_up', 'Sign up')}
      subtitle={label('app_str_pls_sign_up_continue', 'Please sign up to continue.')}
      foot={
        <>
          <LoginNowLine onClick={() => close(true)} />
          <TermsLine isTicked={isTicked} onTick={setIsTicked} />
        </>
      }
    >
      <MobileLink
        text={label('sign_up_with_mobile', 'Sign up with mobile')}
        onClick={() => openPage(<SignupMobileScreen />)}
      />
      <ProviderButtons isSignUp />
    </AuthPage>
  );
}
