import { UserRound } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { CommonTextField } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { useCubit } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import { MyApp, withLoading } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator, showSheet } from '@/navigation/RouteGenerator';
import { isIOS } from '@/platform/device';
import { LoginScreen, MoreAboutYouDialog, OtpVerificationScreen } from '..';
import { AuthForm, AuthPage } from '../AuthPage';
import { LoginNowLine, TermsLine } from '../lines';
import { NewPasswordFields, useNewPassword } from '../password/NewPassword';
import { PhoneRow, usePhone } from '../phone/shared';
import type { NewUserDetails, RegisterBody } from '../RegisterBody';
import styles from '../signIn.module.css';
import { SignupCubit } from './SignupCubit';

/** The sign-up by mobile number and password. The account is made once the number's code is right. */
export function SignupMobileScreen() {
  const stack = useStack();
  const phone = usePhone();
  const [name, setName] = useState('');
  const password = useNewPassword();
  const [isTicked, setIsTicked] = useState(true);
  const body = useRef<RegisterBody>(null);
  const [cubit] = useCubit(() => new SignupCubit(), react);

  function react(state: SignupCubit['state']): void {
    if (state.name === 'CountryCodeSuccessState') phone.offer(state.countries);
    if (state.name === 'ErrorState') MyApp.showToast(state.errorMsg);
    if (state.name !== 'SignupSuccessState' || !body.current) return;
    MyApp.showToast(state.message);
    RouteGenerator.newPageWithouName(stack, <OtpVerificationScreen body={body.current} />);
  }

  useEffect(() => {
    void withLoading(cubit.getCountryCode());
    new LocData().getLocationData().catch(() => {});
  }, [cubit]);

  function submit(): void {
    const isValid =
      Validations.validateEmptyField(name, 'app_str_sign_up_empty_user_error') &&
      Validations.validateSignupPhone(phone.number, phone.countryCode) &&
      password.isValid() &&
      Validations.validateCheckboxTermsCondition(isTicked);
    if (!isValid) return;
    // What lies under the sheet can't change, so the entries may be taken as they are now.
    showSheet(<MoreAboutYouDialog countryCode={phone.countryCode} onProceed={sendCode} />, { dismissible: false });
  }

  function sendCode({ isVarnak, gender, ...address }: NewUserDetails): Promise<void> {
    const { number, countryCode } = phone;
    body.current = {
      countryCode,
      phone: number,
      isForgotPassword: false,
      otp: '',
      isVerifiedPhone: '1',
      deviceType: isIOS ? '2' : '1',
      name,
      password: password.text,
      isVarnak,
      gender: String(gender),
      address,
    };
    return withLoading(cubit.singup(number, countryCode));
  }

  return (
    <AuthPage
      title={label('app_str_sign_up', 'Sign up')}
      subtitle={label('app_str_pls_sign_up_continue', 'Please sign up to continue.')}
      foot={
        <>
          <LoginNowLine onClick={() => RouteGenerator.newPageWithouName(stack, <LoginScreen />)} />
          <TermsLine isTicked={isTicked} onTick={setIsTicked} />
        </>
      }
    >
      <AuthForm onSubmit={submit}>
        <div className={styles.fields}>
          <CommonTextField
            hint={label('app_str_full_name', 'Full name')}
            icon={<UserRound size={20} />}
            value={name}
            onChange={setName}
            autoComplete="name"
            autoCapitalize="words"
            enterKeyHint="next"
          />
          <PhoneRow phone={phone} />
          <NewPasswordFields password={password} />
        </div>
        <SocialButton type="submit" text={label('app_str_button_sign_up', 'Sign up')} />
      </AuthForm>
    </AuthPage>
  );
}
