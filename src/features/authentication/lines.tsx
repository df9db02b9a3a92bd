import type { CountryData } from '../../core/countries';
import { globals } from '../../core/globals';
import { label } from '../../core/LanguageLabels';
import { useStack } from '../../navigation/hooks';
import { RouteGenerator } from '../../navigation/RouteGenerator';
import { openOutside } from '../../platform/links';
import { SignupScreen } from '.';
import styles from './signIn.module.css';

/** "Don't have an account? Sign up" */
export function SignUpLine({ countries }: { countries: CountryData[] }) {
  const stack = useStack();
  return (
    <p className={styles.line}>
      {label('app_str_don_t_have_an_account', "Don't have an account?")}{' '}
      <button
        type="button"
        onClick={() => RouteGenerator.newPageWithouName(stack, <SignupScreen countries={countries} />)}
      >
        {label('app_str_sign_up', 'Sign up')}
      </button>
    </p>
  );
}

/** What signing in agrees to, with the flavour's terms behind it. */
export function TermsLine() {
  return (
    <p className={styles.line}>
      {label('app_str_login_terms_string', 'By signing in you agree to our')}{' '}
      <button type="button" onClick={() => openOutside(globals.term_condition_url)}>
        {label('app_str_terms_and_condition', 'Terms & Conditions')}
      </button>
    </p>
  );
}
