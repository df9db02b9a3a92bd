import { useEffect } from 'react';
import { ask } from '@/api/ask';
import { saveProfilePicture } from '@/api/profile';
import { UpdateUserProfileDialog } from '@/components/dialogs/commonDialogs';
import { pickPhoto } from '@/components/picking/pick';
import { GivenUp } from '@/core/GivenUp';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { showDialog } from '@/navigation/RouteGenerator';

async function savePortrait(profile_pic: File): Promise<void> {
  const { message } = await ask(saveProfilePicture, { profile_pic });
  MyApp.showSuccess(message, 'toast');
}

function askForPortrait(): void {
  async function change(): Promise<void> {
    close();
    const photo = await pickPhoto();
    if (!photo) return;
    try {
      await withLoading(savePortrait(photo), { backCancels: true });
    } catch (error) {
      // A member who goes back only stops waiting: the upload goes on.
      if (error instanceof GivenUp) return;
      MyApp.showFailure(error);
      askForPortrait();
    }
  }
  const close = showDialog(
    <UpdateUserProfileDialog
      message={label('app_str_update_profile_picture', 'Please update your profile picture to show photo in quote')}
      positiveText={label('app_str_update_now', 'Update Now')}
      negativeText={label('app_str_cancel', 'Cancel')}
      onPositive={change}
    />,
  );
}

/** Asks members without a picture of themselves for one, which is to stand on their quotes. */
export function usePortraitCheck(): void {
  useEffect(() => {
    Pref.getUserData().then(
      ({ profile_url }) => {
        // For members without a picture, the back end draws one. Its address lacks the word "original".
        if (!textOf(profile_url).includes('original')) askForPortrait();
      },
      () => {},
    );
  }, []);
}
