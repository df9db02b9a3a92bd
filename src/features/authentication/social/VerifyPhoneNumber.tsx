import { useEffect, useRef, useState } from 'react';
import { isLost } from '@/api/transport';
import { orFail } from '@/core/Cubit';
import { act, MyApp } from '@/core/MyApp';
import { nextPages } from '../nextPages';
import { CodeForm } from '../phone/CodeForm';
import { useCountdown } from '../phone/useCountdown';
import { VerificationCubit } from '../phone/VerificationCubit';
import type { NewUserDetails } from '../RegisterBody';
import { type SocialAccount, sendSocialLogin, UNPROVEN } from './account';
import { takeInWithPhone } from './outcome';

interface VerifyPhoneNumberProps {
  account: SocialAccount;
  details: NewUserDetails;
  phone: string;
  countryCode: string;
}

/** Asks a provider's new member for the code sent to their number, and then signs them up. */
export function VerifyPhoneNumber({ account, details, phone, countryCode }: VerifyPhoneNumberProps) {
  const countdown = useCountdown();
  const [cubit] = useState(() => new VerificationCubit());
  const [isSent, setIsSent] = useState(false);
  /**
   * Whether the code has been used, or may have been if its reply got lost. It works only once, so the next try begins
   * with the sign-up, which tells whether the number is proven.
   */
  const isSpent = useRef(false);

  async function prove(code: string): Promise<void> {
    const { email, social_type, social_id, token } = account;
    const social = { email, social_type, social_id, social_token: token };
    try {
      const { message } = orFail(await cubit.verifyOTP(phone, countryCode, code, social));
      MyApp.showSuccess(message);
    } catch (failure) {
      if (!isLost(failure)) throw failure;
    }
    isSpent.current = true;
  }

  const signUp = () => sendSocialLogin(account, { phone, country_code: countryCode }, details);

  const verify = (code: string) =>
    act(async () => {
      let reply = isSpent.current ? await signUp() : null;
      if (!reply || reply.status === UNPROVEN) {
        await prove(code);
        reply = await signUp();
      }
      if (await takeInWithPhone(reply, account.social_type)) nextPages.dashboard();
    });

  async function send(): Promise<void> {
    try {
      const { message } = orFail(await cubit.sendOTP(phone, countryCode));
      MyApp.showSnackBar(message);
      setIsSent(true);
      countdown.restart();
    } catch (error) {
      countdown.finish();
      throw error;
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first code goes out once
  useEffect(() => {
    send().catch(MyApp.showFailure);
  }, []);

  return (
    <CodeForm
      sentTo={isSent ? countryCode + phone : null}
      secondsLeft={countdown.left}
      onVerify={verify}
      onResend={() => act(send)}
    />
  );
}
