import { useRef, useState } from 'react';
import { orFail } from '@/core/Cubit';
import { act, MyApp } from '@/core/MyApp';
import { useReplace } from '@/navigation/hooks';
import { ResetPasswordScreen } from '..';
import { nextPages } from '../nextPages';
import type { RegisterBody } from '../RegisterBody';
import { acceptSession } from '../session';
import { CodeForm } from './CodeForm';
import { useCountdown } from './useCountdown';
import { VerificationCubit } from './VerificationCubit';

/** Asks for the code of a sign-up or of a forgotten password. The code has been sent already. */
export function OtpVerificationScreen({ body }: { body: RegisterBody }) {
  const { phone, countryCode, isForgotPassword } = body;
  const giveWayTo = useReplace();
  const countdown = useCountdown();
  const [cubit] = useState(() => new VerificationCubit());
  const typed = useRef(body.otp);

  const register = (isVerifiedPhone: '0' | '1') =>
    act(async () => {
      const { model } = orFail(await cubit.register({ ...body, otp: typed.current, isVerifiedPhone }));
      await acceptSession(model.data);
      MyApp.showSuccess(model.message);
      nextPages.welcome({ isOfCommunity: model.data?.isVarnak === 1 || model.data?.isVarnak === null });
    });

  const confirm = (otp: string) =>
    act(async () => {
      const { message } = orFail(await cubit.resetpasswordrequestconfirm(otp, phone, countryCode));
      MyApp.showSuccess(message);
      giveWayTo(<ResetPasswordScreen body={{ ...body, otp }} />);
    });

  function verify(code: string): Promise<boolean> {
    typed.current = code;
    return isForgotPassword ? confirm(code) : register('1');
  }

  const resend = () =>
    act(async () => {
      const request = isForgotPassword
        ? cubit.resendForgotPassOtp(phone, countryCode)
        : cubit.resendRegisterOtp(phone, countryCode);
      MyApp.showSuccess(orFail(await request).message);
      countdown.restart();
    });

  return (
    <CodeForm
      sentTo={countryCode + phone}
      secondsLeft={countdown.left}
      onVerify={verify}
      onResend={resend}
      onGuest={isForgotPassword ? undefined : () => register('0')}
    />
  );
}
