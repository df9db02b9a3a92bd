/*
 * Gives the screens of signing in and up to the rest of the app, each loaded by a dynamic import
 * when it is needed. Screens open one another through this index, as the login screen does with
 * the mobile form. The dynamic imports keep that from becoming a circle of static ones.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

/**
 * The second argument names the export to take from the loaded module, so renaming a screen means
 * changing it here in both the constant and the text.
 */
export const ChooseLanguageScreen = lazyScreen(() => import('./language/ChooseLanguageScreen'), 'ChooseLanguageScreen');

export const LoginScreen = lazyScreen(() => import('./login/LoginScreen'), 'LoginScreen');
export const LoginWithMobile = lazyScreen(() => import('./login/LoginWithMobile'), 'LoginWithMobile');

export const SignupScreen = lazyScreen(() => import('./signup/SignupScreen'), 'SignupScreen');
export const SignupMobileScreen = lazyScreen(() => import('./signup/SignupMobileScreen'), 'SignupMobileScreen');
export const MoreAboutYouDialog = lazyScreen(() => import('./signup/MoreAboutYouDialog'), 'MoreAboutYouDialog');
export const OtpVerificationScreen = lazyScreen(() => import('./phone/OtpVerificationScreen'), 'OtpVerificationScreen');
export const UploadProfilePictureScreen = lazyScreen(
  () => import('./picture/UploadProfilePictureScreen'),
  'UploadProfilePictureScreen',
);

export const SendOtpScreen = lazyScreen(() => import('./social/SendOtpScreen'), 'SendOtpScreen');
export const VerifyPhoneNumber = lazyScreen(() => import('./social/VerifyPhoneNumber'), 'VerifyPhoneNumber');

export const ForgotPassScreen = lazyScreen(() => import('./password/ForgotPassScreen'), 'ForgotPassScreen');
export const ResetPasswordScreen = lazyScreen(() => import('./password/ResetPasswordScreen'), 'ResetPasswordScreen');
export const ChangePasswordScreen = lazyScreen(() => import('./password/ChangePasswordScreen'), 'ChangePasswordScreen');
