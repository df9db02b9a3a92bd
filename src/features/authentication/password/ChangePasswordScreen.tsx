import { useState } from 'react';
import { PasswordTextField } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { useCubit } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useClose } from '@/navigation/hooks';
import { AuthForm, AuthPage } from '../AuthPage';
import styles from '../signIn.module.css';
import { ChangePassCubit } from './ChangePassCubit';
import { NewPasswordFields, useNewPassword } from './NewPassword';

/** Asks for a new password; Skip closes it without a change. */
export function ChangePasswordScreen() {
  const close = useClose();
  const [current, setCurrent] = useState('');
  const next = useNewPassword();
  const [cubit] = useCubit(
    () => new ChangePassCubit(),
    (state) => {
      if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
      if (state.name !== 'ChangePassSuccessState') return;
      MyApp.showSnackBar(state.message);
      close();
    },
  );

  function submit(): void {
    const valid =
      Validations.validateEmptyField(current, 'app_str_change_pass_empty_current_password_error') &&
      next.isValid(Validations.validateChangePassPassword) &&
      Validations.validateOldAndNewPassword(current, next.text);
    if (valid) void withLoading(cubit.changePassword(current, next.text));
  }

  return (
    <AuthPage title={label('app_str_change_password', 'Change password')}>
      <button type="button" className={styles.skip} onClick={() => close()}>
        {label('app_str_skip', 'Skip')}
      </button>
      <AuthForm onSubmit={submit}>
        <div className={styles.fields}>
          <PasswordTextField
            hint={label('app_str_current_password', 'Current password')}
            value={current}
            onChange={setCurrent}
            autoComplete="current-password"
          />
          <NewPasswordFields
            password={next}
            hint={label('app_str_new_password', 'New password')}
            repeatedHint={label('app_str_confirm_new_password', 'Confirm new password')}
          />
        </div>
        <SocialButton type="submit" text={label('app_str_change_password', 'Change password')} />
      </AuthForm>
    </AuthPage>
  );
}
