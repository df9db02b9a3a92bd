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
      // Those who went back only don't wait for it.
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

/** Members without a picture are asked for one, as it is to be on their quotes. */
export function usePortraitCheck(): void {
  useEffect(() => {
    Pref.getUserData().then(
      ({ profile_url }) => {
        // What the back end draws for those who have none isn't called an original.
        if (!textOf(profile_url).includes('original')) askForPortrait();
      },
      () => {},
    );
  }, []);
}
