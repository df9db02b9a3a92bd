/*
 * Draws the link for going on by mobile number and the buttons of the sign-in providers. Which
 * buttons appear depends on the `providers` settings, the platform and an observable for
 * Truecaller, so the row can change while the page is open. Every provider button passes its click
 * to one `SocialLoginHandler`, which is given the navigation stack.
 */
import { ArrowRight, Phone } from 'lucide-react';
import { useState } from 'react';
import { ActionButton } from '@/components/ActionButton';
import { TextButton } from '@/components/TextButton';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { useStack } from '@/navigation/hooks';
import { isIOS } from '@/platform/device';
import styles from './ProviderButtons.module.css';
import { providers, truecallerVisible } from './providers';
import { SocialLoginHandler } from './SocialLoginHandler';

/** The button to go on by mobile number. It looks different from the providers' buttons. */
export function MobileLink({ text, onClick }: { text: string; onClick: () => void }) {
  return (
    <TextButton className={styles.mobile} onClick={onClick}>
      {text}
      <ArrowRight size={20} />
    </TextButton>
  );
}

/** The buttons of the sign-in providers that work on this device. They sign members in, and new ones up. */
export function ProviderButtons({ isSignUp = false }: { isSignUp?: boolean }) {
  // `isSignUp` affects Truecaller alone, in its text and in the call to the handler. Google and
  // Apple are started the same way from either page.
  const stack = useStack();
  // Created once per mount with the stack of the first render, so all the buttons share one
  // handler across redraws.
  const [handler] = useState(() => new SocialLoginHandler(stack));
  // The hook stands before `&&` so that it runs on every render, as React requires. On iOS the
  // result is false whatever the observable says.
  const hasTruecaller = useObservable(truecallerVisible) && !isIOS;

  return (
    <div className={styles.providers}>
      {providers.google && (
        <ActionButton className={styles.google} onClick={() => handler.signInWithGoogle()}>
          <img src={AssetPath.google} alt="" width={22} height={22} />
          Google
        </ActionButton>
      )}
      {hasTruecaller && (
        <ActionButton className={styles.truecaller} onClick={() => handler.askTruecaller({ isSignUp })}>
          <Phone size={20} />
          {isSignUp
            ? label('app_str_truecaller_signup', 'Sign up using Truecaller')
            : label('app_str_truecaller_login', 'Login using Truecaller')}
        </ActionButton>
      )}
      {isIOS && providers.apple && (
        <ActionButton className={styles.apple} onClick={() => handler.signinWithApple()}>
          <AppleLogo />
          Sign in with Apple
        </ActionButton>
      )}
    </div>
  );
}

/**
 * Takes the button's text colour through `currentColor` and is hidden from screen readers, since
 * the text beside it already names the provider. The 16 by 18 drawing is scaled evenly by the
 * smaller ratio, 20/18, so it fills the height and is about 17.8 wide.
 */
function AppleLogo() {
  return (
    <svg viewBox="4 2 16 18" width="18" height="20" fill="currentColor" aria-hidden="true">
      <path d="M12 7.2c-2.2-1.4-6-1-6.9 3-.9 4.2 2 9.5 4.6 9.5 1 0 1.5-.6 2.3-.6s1.3.6 2.3.6c1.8 0 3.6-2.5 4.3-4.7-2.7-1.2-3-5.1-.3-6.7-1.7-2.3-4.6-2.1-6.3-1.1z" />
      <path d="M12 6c0-2 1.4-3.5 3.2-3.8C15.4 4.2 13.9 6 12 6z" />
    </svg>
  );
}
