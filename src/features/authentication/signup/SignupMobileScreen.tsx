/*
 * Takes a new member from the sign-up form to the page that asks for the code. Submitting the form
 * sends nothing yet: it opens the `MoreAboutYouDialog` sheet, whose `onProceed` is `sendCode`.
 * That step requests the code through the cubit, shows the server's message, and opens the OTP
 * page with a body built from both the form and the sheet. Nothing is registered here, so the body
 * has to carry all the answers onward.
 */
import { UserRound } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { Checked, CommonTextField } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import { act, MyApp } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useOpenPage } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import { isIOS } from '@/platform/device';
import { LoginScreen, MoreAboutYouDialog, OtpVerificationScreen } from '..';
import { AuthForm } from '../AuthPage';
import { LoginNowLine, TermsLine } from '../lines';
import { NewPasswordFields } from '../password/NewPassword';
import { PhoneRow, usePhone } from '../phone/PhoneRow';
import { type NewUserDetails, nothingTold } from '../RegisterBody';
import styles from '../signIn.module.css';
import { SignupCubit } from './SignupCubit';

/** The sign-up by mobile number and password. The account is made once the number's code is right. */
export function SignupMobileScreen() {
  const openPage = useOpenPage();
  // The initialiser function keeps one cubit for the life of the screen. `usePhone` and `sendCode`
  // both work with it.
  const [cubit] = useState(() => new SignupCubit());
  const phone = usePhone(cubit);
  const [name, setName] = useState('');
  const [password, setPassword] = useState('');
  // Only the name and the number count as unsaved input. A password alone, or answers given in the
  // sheet, do not.
  useUnsavedChanges(name !== '' || phone.number !== '');
  const [isTicked, setIsTicked] = useState(true);
  // Lives here and not in the sheet, so the answers outlast it. As a ref, it can change with every
  // tap in the sheet without redrawing this form.
  const told = useRef(nothingTold);
  // Runs once, when the screen opens. The form does not wait for the result, and a failure is
  // swallowed because signing up does not depend on it here.
  useEffect(() => {
    new LocData().getLocationData().catch(() => {});
  }, []);

  // The sheet covers the form, so the number, name and password stay as they are now.
  function askDetails(): void {
    showSheet(<MoreAboutYouDialog countryCode={phone.countryCode} told={told} onProceed={sendCode} />, {
      dismissible: false,
    });
  }

  // Splits the answers the same way as the sheet does: all but `isVarnak` and `gender` is sent as
  // the nested `address`.
  const sendCode = ({ isVarnak, gender, ...address }: NewUserDetails) =>
    act(async () => {
      const { number, countryCode } = phone;
      // The toast and the next page come after this line, so an error thrown here leaves the
      // member on the sheet with the answers intact.
      const { message } = orFail(await cubit.singup(number, countryCode));
      MyApp.showSuccess(message, 'toast');
      const body = {
        countryCode,
        phone: number,
        isForgotPassword: false,
        otp: '',
        isVerifiedPhone: '1',
        deviceType: isIOS ? '2' : '1',
        name: name.trim(),
        password,
        isVarnak,
        gender: String(gender),
        address,
      };
      // The body leaves with an empty `otp`. The name is trimmed, so " Asha " becomes "Asha", but
      // the password goes exactly as typed. Gender becomes text, so 0 is sent as "0", while
      // `isVarnak` keeps its type.
      openPage(<OtpVerificationScreen body={body} />);
    });

  return (
    <AuthForm
      title={label('app_str_sign_up', 'Sign up')}
      subtitle={label('app_str_pls_sign_up_continue', 'Please sign up to continue.')}
      onSubmit={askDetails}
      buttons={<SocialButton type="submit" text={label('app_str_button_sign_up', 'Sign up')} />}
      foot={
        <>
          <LoginNowLine onClick={() => openPage(<LoginScreen />)} />
          <Checked isRequired problem={Validations.validateCheckboxTermsCondition.problem(isTicked)}>
            <TermsLine isTicked={isTicked} onTick={setIsTicked} />
          </Checked>
        </>
      }
    >
      <div className={styles.fields}>
        <CommonTextField
          hint={label('app_str_full_name', 'Full name')}
          icon={<UserRound size={20} />}
          value={name}
          onChange={setName}
          customValidator={(text) => Validations.validateEmptyField.problem(text, 'app_str_sign_up_empty_user_error')}
          autoComplete="name"
          autoCapitalize="words"
          enterKeyHint="next"
        />
        <PhoneRow phone={phone} customValidator={Validations.validateSignupPhone.problem} enterKeyHint="next" />
        <NewPasswordFields value={password} onChange={setPassword} />
      </div>
    </AuthForm>
  );
}
