import { useEffect } from 'react';
import { ask } from '@/api/ask';
import { saveProfilePicture } from '@/api/profile';
import { UpdateUserProfileDialog } from '@/components/dialogs/commonDialogs';
import { pickPhoto } from '@/components/picking/pick';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { keepProfile } from '@/features/authentication/shared';
import { showDialog } from '@/navigation/RouteGenerator';

async function changePortrait(): Promise<void> {
  const profile_pic = await pickPhoto();
  if (!profile_pic) return;
  await act(
    async () => {
      const { data, message } = await ask(saveProfilePicture, { profile_pic });
      await keepProfile(data);
      MyApp.showDone(message, 'toast');
    },
    { mayLeave: true },
  );
}

/** Members without a picture are asked for one, as it is to be on their quotes. */
export function usePortraitCheck(): void {
  useEffect(() => {
    let isWanted = true;
    function check({ profile_url }: { profile_url: unknown }): void {
      // The back end draws a picture for those who have none, which isn't called an original.
      if (!isWanted || textOf(profile_url).includes('original')) return;
      const close = showDialog(
        <UpdateUserProfileDialog
          message={label('app_str_update_profile_picture', 'Please update your profile picture to show photo in quote')}
          positiveText={label('app_str_update_now', 'Update Now')}
          negativeText={label('app_str_cancel', 'Cancel')}
          onPositive={() => {
            close();
            return changePortrait();
          }}
        />,
      );
    }
    Pref.getUserData().then(check, () => {});
    return () => {
      isWanted = false;
    };
  }, []);
}
