import { MyApp } from '@/core/MyApp';
import { PageStack } from '@/navigation/PageStack';
import { AlertDialog } from './AlertDialog';
import { BecomeRepresentative } from './BecomeRepresentative';
import { ClaimBusiness } from './ClaimBusiness';
import { CommonDialog, InfoDialog, UpdateUserProfileDialog } from './commonDialogs';
import { DialogWithRatingBar } from './DialogWithRatingBar';
import { DialogWithTextfield } from './DialogWithTextfield';
import { InfoFreeBusinessListingDialog } from './InfoFreeBusinessListingDialog';
import { LaguageSelectionDialog } from './LaguageSelectionDialog';
import { PaymentDialog } from './PaymentDialog';
import { ShareRewardsDialogPage } from './ShareRewardsDialogPage';
import { SocialAlertDialog } from './SocialAlertDialog';
import { AppUpdateDialog, ForceUpdateDialog, NoInternetDialog } from './startDialogs';
import { UserNotVerifyDialog, UserProfileDialog, UserUnderVerificationDialog } from './verificationDialogs';

const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));
const update = {
  title: 'Update available',
  message: 'A new version is ready for you. Would you like to update now?',
  updateText: 'Update',
  onUpdate: wait,
};

export const dialogs = {
  CommonDialog: () => (
    <CommonDialog title="Survey" message="Do you want to delete this survey?" positiveText="Delete" onPositive={wait} />
  ),
  InfoDialog: () => <InfoDialog message="Your request has been sent to the group's admins." buttonText="Ok" />,
  UpdateUserProfileDialog: () => (
    <UpdateUserProfileDialog
      message="Please update your profile picture to show photo in quote"
      positiveText="Update profile picture"
      onPositive={wait}
      negativeText="Cancel"
    />
  ),
  SocialAlertDialog: () => (
    <SocialAlertDialog
      title="Leave group"
      message="You will no longer see the posts and events of this group. You can join again at any time."
      first={{ text: 'Cancel', run: () => {} }}
      second={{ text: 'Leave', run: wait }}
    />
  ),
  NoInternetDialog: () => <NoInternetDialog onRetry={wait} />,
  AppUpdateDialog: () => <AppUpdateDialog {...update} laterText="Later" onLater={() => {}} />,
  ForceUpdateDialog: () => <ForceUpdateDialog {...update} />,
  'A long text': () => (
    <AlertDialog title="Terms" actions={[{ text: 'Ok', run: () => {} }]}>
      {'The members of the club keep to its rules. '.repeat(12)}
    </AlertDialog>
  ),
  DialogWithTextfield: () => (
    <DialogWithTextfield
      title="app_str_write_your_message"
      fieldLabel="app_str_message"
      buttonLabel="app_str_submit"
      quotedText="Your event starts tomorrow"
      onSubmit={wait}
    />
  ),
  DialogWithRatingBar: () => <DialogWithRatingBar onSubmit={wait} />,
  LaguageSelectionDialog: () => <LaguageSelectionDialog currentLanguage="en" />,
  UserNotVerifyDialog: () => <UserNotVerifyDialog verification="post" />,
  UserUnderVerificationDialog: () => <UserUnderVerificationDialog verification="group" />,
  UserProfileDialog: () => <UserProfileDialog />,
  PaymentDialog: () => <PaymentDialog onUpi={wait} onOther={wait} />,
  InfoFreeBusinessListingDialog: () => (
    <InfoFreeBusinessListingDialog
      message="Your business has been registered. The club will check it soon. Questions? Write to"
      email="support@example.com"
      buttonText="Later"
      stack={new PageStack()}
    />
  ),
  ClaimBusiness: () => <ClaimBusiness entityId="7" onResult={(_status, message) => MyApp.showSnackBar(message)} />,
  BecomeRepresentative: () => <BecomeRepresentative />,
  ShareRewardsDialogPage: () => <ShareRewardsDialogPage shareText="I got a free coffee!" />,
};
