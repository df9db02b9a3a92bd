import { useEffect, useRef } from 'react';
import { SocialButton } from '@/components/SocialButton';
import { useCubit } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useClose } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { VerifyPhoneNumber } from '..';
import { AuthForm, AuthPage } from '../AuthPage';
import { nextPages } from '../nextPages';
import { CountryCubit, PhoneRow, usePhone } from '../phone/shared';
import type { NewUserDetails } from '../RegisterBody';
import styles from '../signIn.module.css';
import { type SocialAccount, sendSocialLogin } from './account';
import { takeInWithPhone } from './outcome';

interface SendOtpScreenProps {
  account: SocialAccount;
  details: NewUserDetails;
  /** Also when the next step has taken its place. */
  onClosed?: () => void;
}

/** Asks a provider's new member for a mobile number, which they may skip, and signs them up. */
export function SendOtpScreen({ account, details, onClosed }: SendOtpScreenProps) {
  const close = useClose();
  const phone = usePhone();
  const [cubit] = useCubit(
    () => new CountryCubit(),
    (state) => {
      if (state.name === 'CountryCodeSuccessState') phone.offer(state.countries);
      if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
    },
  );
  useEffect(() => {
    void withLoading(cubit.getCountryCode());
  }, [cubit]);
  const closed = useRef(onClosed);
  useEffect(() => () => closed.current?.(), []);

  async function signUp(number: string): Promise<void> {
    MyApp.hideKeyboard();
    const { countryCode } = phone;
    const reply = await sendSocialLogin(account, { phone: number, country_code: countryCode }, details);
    if (!reply) return;
    if (reply.status === 10) {
      const page = <VerifyPhoneNumber account={account} details={details} phone={number} countryCode={countryCode} />;
      RouteGenerator.newPageRemovingAll(page);
      return;
    }
    if (await takeInWithPhone(reply, account.social_type)) nextPages.picture();
  }

  function submit(): void {
    if (phone.number === '' || Validations.validatePhoneNumberRange(phone.number, '')) void signUp(phone.number);
  }

  function skip(): void {
    phone.setNumber('');
    void signUp('');
  }

  return (
    <AuthPage title={label('app_str_phone_number', 'Phone number')}>
      <button type="button" className={styles.skip} onClick={skip}>
        {label('app_str_skip', 'Skip')}
      </button>
      <AuthForm onSubmit={submit}>
        <div className={styles.fields}>
          <PhoneRow phone={phone} />
        </div>
        <div className={styles.pair}>
          <SocialButton text={label('app_str_close', 'Close')} onClick={() => close()} />
          <SocialButton type="submit" text={label('app_str_login', 'Login')} />
        </div>
      </AuthForm>
    </AuthPage>
  );
}
