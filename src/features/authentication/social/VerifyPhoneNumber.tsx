import { useEffect, useRef, useState } from 'react';
import { useCubit } from '@/core/Cubit';
import { MyApp, withLoading } from '@/core/MyApp';
import { nextPages } from '../nextPages';
import { CodeForm, useCountdown, VerificationCubit } from '../phone/shared';
import type { NewUserDetails } from '../RegisterBody';
import { type SocialAccount, sendSocialLogin } from './account';
import { takeInWithPhone } from './outcome';

interface VerifyPhoneNumberProps {
  account: SocialAccount;
  details: NewUserDetails;
  phone: string;
  countryCode: string;
}

/** Proves the number of a provider's new member by a code, and then signs them up. */
export function VerifyPhoneNumber({ account, details, phone, countryCode }: VerifyPhoneNumberProps) {
  const countdown = useCountdown();
  const [isSent, setIsSent] = useState(false);
  const isProven = useRef(false);
  const [cubit] = useCubit(() => new VerificationCubit(), react);

  function react(state: VerificationCubit['state']): void {
    if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
    if (state.name === 'SendOtpSuccessState') {
      MyApp.showSnackBar(state.message);
      setIsSent(true);
      countdown.restart();
    }
    if (state.name === 'VerifyOtpSuccessState') {
      MyApp.showSnackBar(state.message);
      isProven.current = true;
      void signUp();
    }
  }

  async function signUp(): Promise<void> {
    const reply = await sendSocialLogin(account, { phone, country_code: countryCode }, details);
    if (reply && (await takeInWithPhone(reply, account.social_type, true))) nextPages.dashboard();
  }

  function verify(code: string): void {
    // A code works once; after a sign-up that failed only that is left to do.
    if (isProven.current) return void signUp();
    const { email, social_type, social_id, token } = account;
    void withLoading(cubit.verifyOTP(phone, countryCode, code, { email, social_type, social_id, social_token: token }));
  }

  async function send(): Promise<void> {
    await cubit.sendOTP(phone, countryCode);
    if (cubit.state.name === 'ErrorState') countdown.finish();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first code goes out once
  useEffect(() => {
    void send();
  }, []);

  return (
    <CodeForm
      sentTo={isSent ? countryCode + phone : null}
      secondsLeft={countdown.left}
      onVerify={verify}
      onResend={() => void withLoading(send())}
    />
  );
}
