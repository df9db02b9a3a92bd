/*
 * Lists the forms of this feature for the tests, keyed by path within the feature's folder. An
 * entry is either an object that says how to open the form, or a text that gives the reason why
 * there are no steps for it.
 */
import type { Forms } from '@/testing/forms';
import { nothingTold } from './RegisterBody';
import { MoreAboutYouDialog } from './signup/MoreAboutYouDialog';
import { SignupMobileScreen } from './signup/SignupMobileScreen';

/** The answers so far. They outlive the form, which gets them again when it is opened once more. */
const told = { current: nothingTold };

export const forms: Forms = {
  'signup/MoreAboutYouDialog.tsx': {
    // `told` begins as `nothingTold`, with `isVarnak` 1 and `gender` 0. The changes expected below
    // start from these values, so they have to change along with it.
    open: (handOn) => <MoreAboutYouDialog told={told} onProceed={handOn} />,
    steps: [
      {
        fill: { Pincode: '380001' },
        turn: { 'Are you from the community?': 'isVarnak: 1 → 0', Gender: 'gender: 0 → 1' },
        press: 'Proceed',
      },
    ],
  },
  'signup/SignupMobileScreen.tsx': {
    open: () => <SignupMobileScreen />,
    unsent: 'the code that it asks for goes to the chosen country, and the terms have to be accepted',
  },
  'AuthPage.tsx': 'the frame of forms',
  'login/LoginWithMobile.tsx': 'a number and a password are soon typed again',
  'password/ChangePasswordScreen.tsx': 'a password is soon typed again',
  'password/NewPassword.tsx': 'a password is soon typed again',
  'phone/CodeForm.tsx': 'a code is soon typed again',
  'phone/PhoneRow.tsx': 'a part of the forms that ask for a number',
  'social/SendOtpScreen.tsx': 'a number is soon typed again',
};
