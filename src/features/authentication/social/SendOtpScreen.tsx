import { useEffect, useRef, useState } from 'react';
import { SocialButton } from '@/components/SocialButton';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useClose } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { VerifyPhoneNumber } from '..';
import { AuthForm } from '../AuthPage';
import { nextPages } from '../nextPages';
import { CountryCubit, PhoneRow, usePhone } from '../phone/shared';
import type { NewUserDetails } from '../RegisterBody';
import styles from '../signIn.module.css';
import { type SocialAccount, sendSocialLogin, UNPROVEN } from './account';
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
  const [cubit] = useState(() => new CountryCubit());
  const phone = usePhone(cubit);
  const closed = useRef(onClosed);
  useEffect(() => () => closed.current?.(), []);

  const signUp = (number: string) =>
    act(async () => {
      const { countryCode } = phone;
      const reply = await sendSocialLogin(account, { phone: number, country_code: countryCode }, details);
      if (reply.status === UNPROVEN) {
        const page = <VerifyPhoneNumber account={account} details={details} phone={number} countryCode={countryCode} />;
        RouteGenerator.newPageRemovingAll(page);
      } else if (await takeInWithPhone(reply, account.social_type)) nextPages.picture();
    });

  function skip(): void {
    MyApp.hideKeyboard();
    phone.setNumber('');
    void signUp('');
  }

  return (
    <AuthForm
      title={label('app_str_phone_number', 'Phone number')}
      onSubmit={() => signUp(phone.number)}
      buttons={
        <>
          <SocialButton text={label('app_str_close', 'Close')} onClick={() => close()} />
          <SocialButton type="submit" text={label('app_str_login', 'Login')} />
        </>
      }
    >
      <button type="button" className={styles.link} onClick={skip}>
        {label('app_str_skip', 'Skip')}
      </button>
      <div className={styles.fields}>
        <PhoneRow
          phone={phone}
          customValidator={(number) => number !== '' && Validations.validatePhoneNumberRange.problem(number, '')}
        />
      </div>
    </AuthForm>
  );
}
