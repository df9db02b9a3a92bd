import { useRef } from 'react';
import type { Register } from '@/api/accounts';
import { useCubit } from '@/core/Cubit';
import { MyApp, withLoading } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { ResetPasswordScreen } from '..';
import { nextPages } from '../nextPages';
import type { RegisterBody } from '../RegisterBody';
import { somethingWentWrong } from '../StepCubit';
import { acceptSession } from '../session';
import { CodeForm } from './CodeForm';
import { useCountdown } from './useCountdown';
import { VerificationCubit } from './VerificationCubit';

async function enter({ data, message }: Register): Promise<void> {
  if (!(await acceptSession(data))) return MyApp.showSnackBar(somethingWentWrong());
  MyApp.showSnackBar(textOf(message));
  nextPages.welcome({ isOfCommunity: data?.isVarnak === 1 || data?.isVarnak === null });
}

/** The code of a sign-up or of a forgotten password, which has been sent already. */
export function OtpVerificationScreen({ body }: { body: RegisterBody }) {
  const { phone, countryCode, isForgotPassword } = body;
  const stack = useStack();
  const countdown = useCountdown();
  const typed = useRef(body.otp);
  const [cubit] = useCubit(() => new VerificationCubit(), react);

  function react(state: VerificationCubit['state']): void {
    switch (state.name) {
      case 'RegistrationVerificationSuccessState':
        void enter(state.model);
        break;
      case 'ForgotPassVerificationSuccessState':
        MyApp.showSnackBar(state.message);
        RouteGenerator.newPageReplacement(stack, <ResetPasswordScreen body={{ ...body, otp: typed.current }} />);
        break;
      case 'ResendRegisterOtpSuccessState':
      case 'ResendForgotPassOtpSuccessState':
        MyApp.showSnackBar(state.message);
        countdown.restart();
        break;
      case 'ErrorState':
        MyApp.showSnackBar(state.errorMsg);
    }
  }

  function register(isVerifiedPhone: '0' | '1'): void {
    void withLoading(cubit.register({ ...body, otp: typed.current, isVerifiedPhone }));
  }

  function verify(code: string): void {
    typed.current = code;
    if (isForgotPassword) void withLoading(cubit.resetpasswordrequestconfirm(code, phone, countryCode));
    else register('1');
  }

  function resend(): void {
    const request = isForgotPassword
      ? cubit.resendForgotPassOtp(phone, countryCode)
      : cubit.resendRegisterOtp(phone, countryCode);
    void withLoading(request);
  }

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
