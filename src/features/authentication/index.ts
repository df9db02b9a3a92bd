import { door } from '@/navigation/door';

export const ChooseLanguageScreen = door(() => import('./language/ChooseLanguageScreen'), 'ChooseLanguageScreen');

export const LoginScreen = door(() => import('./login/LoginScreen'), 'LoginScreen');
export const LoginWithMobile = door(() => import('./login/LoginWithMobile'), 'LoginWithMobile');

export const SignupScreen = door(() => import('./signup/SignupScreen'), 'SignupScreen');
export const SignupMobileScreen = door(() => import('./signup/SignupMobileScreen'), 'SignupMobileScreen');
export const MoreAboutYouDialog = door(() => import('./signup/MoreAboutYouDialog'), 'MoreAboutYouDialog');
export const OtpVerificationScreen = door(() => import('./phone/OtpVerificationScreen'), 'OtpVerificationScreen');
export const UploadProfilePictureScreen = door(
  () => import('./picture/UploadProfilePictureScreen'),
  'UploadProfilePictureScreen',
);

export const SendOtpScreen = door(() => import('./social/SendOtpScreen'), 'SendOtpScreen');
export const VerifyPhoneNumber = door(() => import('./social/VerifyPhoneNumber'), 'VerifyPhoneNumber');

export const ForgotPassScreen = door(() => import('./password/ForgotPassScreen'), 'ForgotPassScreen');
export const ResetPasswordScreen = door(() => import('./password/ResetPasswordScreen'), 'ResetPasswordScreen');
export const ChangePasswordScreen = door(() => import('./password/ChangePasswordScreen'), 'ChangePasswordScreen');
