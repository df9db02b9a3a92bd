import { useEffect, useRef, useState } from 'react';
import { SocialButton } from '@/components/SocialButton';
import { TextButton } from '@/components/TextButton';
import { useUnloadQuestion } from '@/components/useUnsavedChanges';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useBackGuard, useClose } from '@/navigation/hooks';
import { showPage } from '@/navigation/RouteGenerator';
import { putAside } from '@/platform/lifecycle';
import { VerifyPhoneNumber } from '..';
import { AuthForm } from '../AuthPage';
import { nextPages, startAt } from '../nextPages';
import { CountryCubit } from '../phone/CountryCubit';
import { PhoneRow, usePhone } from '../phone/PhoneRow';
import type { NewUserDetails } from '../RegisterBody';
import styles from '../signIn.module.css';
import { type SocialAccount, sendSocialLogin, UNPROVEN } from './account';
import { takeInWithPhone } from './outcome';

interface SendOtpScreenProps {
  account: SocialAccount;
  details: NewUserDetails;
  /** The number that a code was sent to already. With it, nobody can go back to the page before. */
  sent?: { number: string; country: CountryData };
  /** Called when this page closes, also when the next step takes its place. */
  onClosed?: () => void;
}

/** Asks a provider's new member for a mobile number, which they may skip, and signs them up. */
export function SendOtpScreen({ account, details, sent, onClosed }: SendOtpScreenProps) {
  const close = useClose();
  const [cubit] = useState(() => new CountryCubit());
  const phone = usePhone(cubit, [], sent);
  // Going back would end the app, or leave its page in a browser. The sign-up would be lost, and so would the pages
  // below.
  useBackGuard(() => sent !== undefined && putAside());
  useUnloadQuestion(sent !== undefined);
  const closed = useRef(onClosed);
  useEffect(() => () => closed.current?.(), []);

  const signUp = (number: string) =>
    act(async () => {
      const { countryCode } = phone;
      const reply = await sendSocialLogin(account, { phone: number, country_code: countryCode }, details);
      if (reply.status === UNPROVEN) {
        const typed = { number, country: phone.country };
        startAt(<SendOtpScreen account={account} details={details} sent={typed} />);
        const page = <VerifyPhoneNumber account={account} details={details} phone={number} countryCode={countryCode} />;
        showPage(page);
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
          {!sent && <SocialButton text={label('app_str_close', 'Close')} onClick={() => close()} />}
          <SocialButton type="submit" text={label('app_str_login', 'Login')} />
        </>
      }
    >
      <TextButton className={styles.link} onClick={skip}>
        {label('app_str_skip', 'Skip')}
      </TextButton>
      <div className={styles.fields}>
        <PhoneRow
          phone={phone}
          customValidator={(number) => number !== '' && Validations.validatePhoneNumberRange.problem(number, '')}
        />
      </div>
    </AuthForm>
  );
}
