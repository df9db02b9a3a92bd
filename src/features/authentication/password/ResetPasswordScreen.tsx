import { SocialButton } from '@/components/SocialButton';
import { useCubit } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { LoginScreen } from '..';
import { AuthForm, AuthPage } from '../AuthPage';
import type { RegisterBody } from '../RegisterBody';
import styles from '../signIn.module.css';
import { NewPasswordFields, useNewPassword } from './NewPassword';
import { ResetPassCubit } from './ResetPassCubit';

/** Asks for the new password, once the code has been confirmed. */
export function ResetPasswordScreen({ body }: { body: RegisterBody }) {
  const stack = useStack();
  const password = useNewPassword();
  const [cubit] = useCubit(() => new ResetPassCubit(), react);

  function react(state: ResetPassCubit['state']): void {
    if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
    if (state.name !== 'ResetPassSuccessState') return;
    MyApp.showSnackBar(state.message);
    RouteGenerator.newPageReplacement(stack, <LoginScreen />);
  }

  function submit(): void {
    if (!password.isValid()) return;
    void withLoading(cubit.resetPassword(body.otp, password.text, body.phone, body.countryCode));
  }

  return (
    <AuthPage title={label('app_str_change_password', 'Change password')}>
      <AuthForm onSubmit={submit}>
        <div className={styles.fields}>
          <NewPasswordFields password={password} autoFocus />
        </div>
        <SocialButton type="submit" text={label('app_str_verify_otp', 'Verify')} />
      </AuthForm>
    </AuthPage>
  );
}
