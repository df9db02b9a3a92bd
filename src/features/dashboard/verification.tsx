import { requestVerification } from '@/api/accounts';
import { ask, Refused } from '@/api/ask';
import {
  UserNotVerifyDialog,
  UserProfileDialog,
  UserUnderVerificationDialog,
  type Verification,
} from '@/components/dialogs/verificationDialogs';
import { ConformationBottomsheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { Pref, storedText } from '@/core/Pref';
import { textOf } from '@/core/record';
import { UserEditProfile } from '@/features/profile';
import { rootStack } from '@/navigation/PageStack';
import { showDialog, showPage } from '@/navigation/RouteGenerator';
import { loadOwnProfile } from './refreshBusiness';

/** Whether the club has checked who the member is. Some things are only open to verified members. */
export const verification = {
  /** Whether the club wants to verify its members. */
  isRequired: memberValue(false),
  /** "0" or "": not verified. "1": asked for. "2": verified. "3": refused. */
  state: memberValue(''),
};

async function keepState(state: string): Promise<void> {
  verification.state.set(state);
  await Pref.setString(Pref.isUserVerified, state);
}

/** Reads the stored state, then the profile's unless the member is verified. Returns whether they may ask for that. */
export async function checkUserVerification(): Promise<boolean> {
  verification.isRequired.set(!['', '0'].includes(await storedText(Pref.user_approval_required)));
  verification.state.set(await storedText(Pref.isUserVerified));
  if (!verification.isRequired.value || verification.state.value === '2') return false;
  const { data } = await loadOwnProfile();
  await keepState(textOf(data.is_user_verified));
  return ['0', '3'].includes(verification.state.value);
}

/** Whether the member has to be verified first; a dialog then tells them. False while the state isn't known. */
export function isHeldBack(purpose: Verification): boolean {
  const state = verification.state.value;
  if (!verification.isRequired.value || state === '' || state === '2') return false;
  const Answer = state === '1' ? UserUnderVerificationDialog : UserNotVerifyDialog;
  showDialog(<Answer verification={purpose} />, { dismissible: purpose === 'post' });
  return true;
}

/** Offers a member who isn't verified to ask the club for it. */
export function offerVerification(): void {
  askMember({
    title: label('app_str_req_for_verification', 'Request for verification'),
    message: label(
      'app_str_not_verified_message',
      'Your profile is not verified. Please request verification to access all features of application.',
    ),
    yes: label('app_str_verify', 'Verify'),
    onYes: request,
  });
}

async function request(): Promise<void> {
  if ((await Pref.getString(Pref.is_verified_phone)) === '0') return void showDialog(<UserProfileDialog />);
  const profile = { phone: await storedText(Pref.phone), pincode: await storedText(Pref.pincode) };
  await act(async () => {
    try {
      const { message } = await ask(requestVerification, profile);
      await keepState('1');
      MyApp.showSuccess(message);
    } catch (error) {
      // The refusal says what the profile lacks.
      if (error instanceof Refused && error.message) askForProfile(error.message);
      else throw error;
    }
  });
}

function askForProfile(message: string): void {
  askMember({
    title: label('app_str_upadate_your_profile', 'Update your profile'),
    message,
    yes: label('app_str_update_now', 'Update Now'),
    // Once the profile is saved, the request goes out again.
    onYes: () => showPage(<UserEditProfile />, { callback: (saved) => saved && void request() }),
  });
}

let lastQuestion = 0;

/** Asks a question in a sheet, whose other answer is "Later". Does nothing while it is on view. */
function askMember(question: { title: string; message: string; yes: string; onYes: () => unknown }): void {
  if (rootStack.top?.id === lastQuestion) return;
  const close = () => rootStack.close(lastQuestion);
  // The start may have opened one below the page of a link.
  close();
  lastQuestion = rootStack.open(
    'sheet',
    <ConformationBottomsheet
      title={question.title}
      message={question.message}
      leftText={label('app_str_later', 'Later')}
      rightText={question.yes}
      onLeft={close}
      onRight={() => {
        close();
        return question.onYes();
      }}
    />,
  );
}
