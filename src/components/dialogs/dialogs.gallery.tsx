import { showDialog } from '../../navigation/RouteGenerator';
import { AlertDialog } from './AlertDialog';
import { CommonDialog, InfoDialog, UpdateUserProfileDialog } from './commonDialogs';
import { DialogWithTextfield } from './DialogWithTextfield';
import { SocialAlertDialog } from './SocialAlertDialog';
import { AppUpdateDialog, ForceUpdateDialog, NoInternetDialog } from './startDialogs';

const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));
const update = {
  title: 'Update available',
  message: 'A new version is ready for you. Would you like to update now?',
  updateText: 'Update',
  onUpdate: wait,
};

export const gallery = {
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
  'Open one': () => (
    <button
      type="button"
      onClick={() => {
        const close = showDialog(
          <DialogWithTextfield
            title="Write your message"
            fieldLabel="Message"
            buttonLabel="Send"
            quotedText="Your event starts tomorrow"
            onSubmit={async () => {
              await wait();
              close();
            }}
          />,
        );
      }}
    >
      DialogWithTextfield
    </button>
  ),
};
