import { Apis } from '@/api/Apis';
import { requestVerification } from '@/api/accounts';
import { succeeded } from '@/api/operation';
import type { UserProfileData } from '@/api/profile';
import { UserProfileDialog } from '@/components/dialogs/verificationDialogs';
import { ConformationBottomsheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { UserEditProfile } from '@/features/profile';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator, showDialog } from '@/navigation/RouteGenerator';
import { DashboardScreen } from '.';

type Question = { title: string; message: string; yes: string; onYes: () => void };

let lastQuestion = 0;

/** A sheet whose left answer is "Later"; there is one at a time. */
function ask({ title, message, yes, onYes }: Question): void {
  if (rootStack.isOpen(lastQuestion)) return;
  const close = () => rootStack.close(lastQuestion);
  lastQuestion = rootStack.open(
    'sheet',
    <ConformationBottomsheet
      title={title}
      message={message}
      leftText={label('app_str_later', 'Later')}
      rightText={yes}
      onLeft={close}
      onRight={() => {
        close();
        onYes();
      }}
    />,
  );
}

/** Offers a member who isn't verified yet to ask the club for it. */
export function offerVerification(profile: UserProfileData): void {
  ask({
    title: label('app_str_req_for_verification', 'Request for verification'),
    message: label(
      'app_str_not_verified_message',
      'Your profile is not verified. Please request verification to access all features of application.',
    ),
    yes: label('app_str_verify', 'Verify'),
    onYes() {
      if (textOf(profile.is_verified_phone) === '0') showDialog(<UserProfileDialog />);
      else withLoading(request(profile)).catch(() => {});
    },
  });
}

async function request(profile: UserProfileData): Promise<void> {
  const { phone, pincode } = profile;
  const reply = await Apis.getApiClient().send(requestVerification, { phone, pincode });
  const message = textOf(reply.message);
  if (succeeded(reply)) {
    MyApp.showSnackBar(message);
    await Pref.setString(Pref.isUserVerified, '1');
    RouteGenerator.newPageRemovingAll(<DashboardScreen isFromRegistration={false} />);
    return;
  }
  ask({
    title: label('app_str_upadate_your_profile', 'Update your profile'),
    message,
    yes: label('app_str_update_now', 'Update Now'),
    onYes: () => RouteGenerator.newPageWithouName(rootStack, <UserEditProfile profile={profile} />),
  });
}
