import { TextButton } from '@/components/TextButton';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { openOutside } from '@/platform/links';
import { SignupScreen } from '.';
import styles from './signIn.module.css';

/** "Don't have an account? Sign up" */
export function SignUpLine() {
  const openPage = useOpenPage();
  return (
    <p className={styles.line}>
      {label('app_str_don_t_have_an_account', "Don't have an account?")}
      <TextButton onClick={() => openPage(<SignupScreen />)}>{label('app_str_sign_up', 'Sign up')}</TextButton>
    </p>
  );
}

/** "Already a member? Login now" */
export function LoginNowLine({ onClick }: { onClick: () => void }) {
  return (
    <p className={styles.line}>
      {label('app_str_already_member', 'Already a member?')}
      <TextButton onClick={onClick}>{label('app_str_login_now', 'Login now')}</TextButton>
    </p>
  );
}

interface TermsLineProps {
  /** Whether the box beside the terms is ticked. It only shows with `onTick`, on the sign-up pages. */
  isTicked?: boolean;
  onTick?: (ticked: boolean) => void;
}

/** "By signing in you agree to our Terms & Conditions", which a tap opens. */
export function TermsLine({ isTicked, onTick }: TermsLineProps) {
  const text = label('app_str_login_terms_string', 'By signing in you agree to our');
  return (
    <p className={styles.line}>
      {onTick ? (
        <label className={styles.tick}>
          <input type="checkbox" checked={isTicked} onChange={(event) => onTick(event.target.checked)} />
          {text}
        </label>
      ) : (
        text
      )}
      <TextButton onClick={() => openOutside(globals.term_condition_url)}>
        {label('app_str_terms_and_condition', 'Terms & Conditions')}
      </TextButton>
    </p>
  );
}
