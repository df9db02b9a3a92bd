import { Pencil } from 'lucide-react';
import { useEffect, useMemo, useState } from 'react';
import { Apis } from '@/api/Apis';
import { succeeded } from '@/api/operation';
import { getProfile, saveProfilePicture } from '@/api/profile';
import { Picture } from '@/components/Picture';
import { SocialButton } from '@/components/SocialButton';
import { Spinner } from '@/components/Spinner';
import { AssetPath } from '@/core/AssetPath';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { takePhoto } from '@/platform/photos';
import { AuthPage } from '../AuthPage';
import { nextPages } from '../nextPages';
import { somethingWentWrong } from '../StepCubit';
import { keepProfile } from '../session';
import styles from './UploadProfilePictureScreen.module.css';

/** The address of the picture that the member has already; a failure is told and counts as none. */
async function presentPicture(): Promise<string> {
  try {
    const { data } = await Apis.getApiClient().send(getProfile);
    return textOf(data?.profile_url) || textOf(data?.profile_pic_original);
  } catch (error) {
    MyApp.showSnackBar(failureText(error));
    return '';
  }
}

async function save(file: File): Promise<void> {
  try {
    const reply = await Apis.getApiClient().send(saveProfilePicture, { profile_pic: file });
    if (!succeeded(reply)) return MyApp.showSnackBar(textOf(reply.message) || somethingWentWrong());
    if (reply.data) await keepProfile(reply.data);
    nextPages.dashboard();
  } catch (error) {
    MyApp.showSnackBar(failureText(error));
  }
}

/** Offers a new member to show themselves. */
export function UploadProfilePictureScreen() {
  const [present, setPresent] = useState<string | null>(null);
  const [file, setFile] = useState<File | null>(null);
  // Nobody is held up by a picture that can't be saved.
  const [hasTried, setHasTried] = useState(false);
  const chosen = useMemo(() => file && URL.createObjectURL(file), [file]);
  useEffect(() => () => void (chosen && URL.revokeObjectURL(chosen)), [chosen]);
  useEffect(() => {
    void presentPicture().then(setPresent);
  }, []);

  async function choose(): Promise<void> {
    try {
      const photo = await takePhoto('gallery');
      if (photo) setFile(photo);
    } catch {
      MyApp.showSnackBar(label('app_str_photo_not_opened', 'The picture could not be opened.'));
    }
  }

  if (present === null) {
    return (
      <main className={styles.loading}>
        <Spinner />
      </main>
    );
  }
  return (
    <AuthPage title={label('app_str_upload_your_picture', 'Profile picture')}>
      <button
        type="button"
        className={styles.picture}
        aria-label={label('app_str_choose_picture', 'Choose a picture')}
        onClick={choose}
      >
        <Picture src={chosen ?? present} fallback={AssetPath.dummy_profile} />
        <span className={styles.edit}>
          <Pencil size={16} />
        </span>
      </button>
      {file && (
        <SocialButton
          text={label('app_str_save', 'Save')}
          onClick={() => withLoading(save(file)).finally(() => setHasTried(true))}
        />
      )}
      {(!file || hasTried) && <SocialButton text={label('app_str_skip', 'Skip')} onClick={nextPages.dashboard} />}
    </AuthPage>
  );
}
