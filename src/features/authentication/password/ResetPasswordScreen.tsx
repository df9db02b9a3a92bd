import { useState } from 'react';
import { SocialButton } from '@/components/SocialButton';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { useReplace } from '@/navigation/hooks';
import { LoginScreen } from '..';
import { AuthForm } from '../AuthPage';
import type { RegisterBody } from '../RegisterBody';
import styles from '../signIn.module.css';
import { NewPasswordFields } from './NewPassword';
import { ResetPassCubit } from './ResetPassCubit';

/** Asks for the new password, once the code has been confirmed. */
export function ResetPasswordScreen({ body: { otp, phone, countryCode } }: { body: RegisterBody }) {
  const giveWayTo = useReplace();
  const [cubit] = useState(() => new ResetPassCubit());
  const [password, setPassword] = useState('');

  const submit = () =>
    act(async () => {
      const { message } = orFail(await cubit.resetPassword(otp, password, phone, countryCode));
      MyApp.showSuccess(message);
      giveWayTo(<LoginScreen account={{ phone, countryCode }} />);
    });

  return (
    <AuthForm
      title={label('app_str_change_password', 'Change password')}
      onSubmit={submit}
      buttons={<SocialButton type="submit" text={label('app_str_verify_otp', 'Verify')} />}
    >
      <div className={styles.fields}>
        <NewPasswordFields value={password} onChange={setPassword} autoFocus />
      </div>
    </AuthForm>
  );
}
