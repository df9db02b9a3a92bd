import { AlertDialog } from './AlertDialog';
import { CommonDialog, InfoDialog, UpdateUserProfileDialog } from './commonDialogs';
import { DialogWithTextfield } from './DialogWithTextfield';
import { SocialAlertDialog } from './SocialAlertDialog';
import { UserNotVerifyDialog, UserProfileDialog, UserUnderVerificationDialog } from './verificationDialogs';

const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));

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
  UserNotVerifyDialog: () => <UserNotVerifyDialog verification="post" />,
  UserUnderVerificationDialog: () => <UserUnderVerificationDialog verification="group" />,
  UserProfileDialog: () => <UserProfileDialog />,
};
