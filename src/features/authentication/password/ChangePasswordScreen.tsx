import { useState } from 'react';
import { PasswordTextField } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { TextButton } from '@/components/TextButton';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useClose } from '@/navigation/hooks';
import { AuthForm } from '../AuthPage';
import styles from '../signIn.module.css';
import { ChangePassCubit } from './ChangePassCubit';
import { NewPasswordFields } from './NewPassword';

/** Asks for a new password; Skip closes it without a change. */
export function ChangePasswordScreen() {
  const close = useClose();
  const [cubit] = useState(() => new ChangePassCubit());
  const [current, setCurrent] = useState('');
  const [next, setNext] = useState('');

  const submit = () =>
    act(async () => {
      const { message } = orFail(await cubit.changePassword(current, next));
      MyApp.showSuccess(message);
      close();
    });

  return (
    <AuthForm
      title={label('app_str_change_password', 'Change password')}
      onSubmit={submit}
      buttons={<SocialButton type="submit" text={label('app_str_change_password', 'Change password')} />}
    >
      <TextButton className={styles.link} onClick={() => close()}>
        {label('app_str_skip', 'Skip')}
      </TextButton>
      <div className={styles.fields}>
        <PasswordTextField
          hint={label('app_str_current_password', 'Current password')}
          value={current}
          onChange={setCurrent}
          customValidator={(text) =>
            Validations.validateEmptyField.problem(text, 'app_str_change_pass_empty_current_password_error')
          }
          autoComplete="current-password"
          enterKeyHint="next"
        />
        <NewPasswordFields
          value={next}
          onChange={setNext}
          customValidator={(text) =>
            Validations.validateChangePassPassword.problem(text) ??
            Validations.validateOldAndNewPassword.problem(current, text)
          }
          hint={label('app_str_new_password', 'New password')}
          repeatedHint={label('app_str_confirm_new_password', 'Confirm password')}
        />
      </div>
    </AuthForm>
  );
}
