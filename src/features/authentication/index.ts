import { placeholder } from '../../components/ComingSoon';
import type { CountryData } from '../../core/countries';
import { door } from '../../navigation/door';

export const ChooseLanguageScreen = door(() => import('./ChooseLanguageScreen'), 'ChooseLanguageScreen');
export const LoginScreen = door(() => import('./LoginScreen'), 'LoginScreen');
export const LoginWithMobile = door(() => import('./LoginWithMobile'), 'LoginWithMobile');
export const ChangePasswordScreen = door(() => import('./ChangePasswordScreen'), 'ChangePasswordScreen');
export const SignupScreen = placeholder<{ countries: CountryData[] }>('Sign up');
export const ForgotPassScreen = placeholder('Forgot password');
