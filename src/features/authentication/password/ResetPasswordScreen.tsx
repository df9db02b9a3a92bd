import { useState } from 'react';
import { PasswordTextField } from '../../../components/fields';
import { SocialButton } from '../../../components/SocialButton';
import { useCubit } from '../../../core/Cubit';
import { label } from '../../../core/LanguageLabels';
import { MyApp, withLoading } from '../../../core/MyApp';
import { Validations } from '../../../core/Validations';
import { useStack } from '../../../navigation/hooks';
import { RouteGenerator } from '../../../navigation/RouteGenerator';
import { LoginScreen } from '..';
import { AuthForm, AuthPage } from '../AuthPage';
import type { RegisterBody } from '../RegisterBody';
import styles from '../signIn.module.css';
import { ResetPassCubit } from './ResetPassCubit';

/** Asks for the new password, once the code has been confirmed. */
export function ResetPasswordScreen({ body }: { body: RegisterBody }) {
  const stack = useStack();
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [cubit] = useCubit(() => new ResetPassCubit(), react);

  function react(state: ResetPassCubit['state']): void {
    if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
    if (state.name !== 'ResetPassSuccessState') return;
    MyApp.showSnackBar(state.message);
    RouteGenerator.newPageReplacement(stack, <LoginScreen />);
  }

  function submit(): void {
    const isValid =
      Validations.validateSignupPassword(password) &&
      Validations.validateSignupConfPassword(repeated) &&
      Validations.validateBothPassword(password, repeated);
    if (isValid) void withLoading(cubit.resetPassword(body.otp, password, body.phone, body.countryCode));
  }

  return (
    <AuthPage title={label('app_str_change_password', 'Change password')}>
      <AuthForm onSubmit={submit}>
        <div className={styles.fields}>
          <PasswordTextField
            hint={label('app_str_password', 'Password')}
            value={password}
            onChange={setPassword}
            autoComplete="new-password"
            autoFocus
          />
          <PasswordTextField
            hint={label('app_str_confirm_password', 'Confirm password')}
            value={repeated}
            onChange={setRepeated}
            autoComplete="new-password"
          />
        </div>
        <SocialButton type="submit" text={label('app_str_verify_otp', 'Verify')} />
      </AuthForm>
    </AuthPage>
  );
}
