import { Pencil } from 'lucide-react';
import { useEffect, useMemo, useState } from 'react';
import { ask } from '@/api/ask';
import { getProfile, saveProfilePicture } from '@/api/profile';
import { Picture } from '@/components/Picture';
import { pickPhoto } from '@/components/picking/pick';
import { SocialButton } from '@/components/SocialButton';
import { useLoad } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { AuthPage } from '../AuthPage';
import { nextPages } from '../nextPages';
import styles from './UploadProfilePictureScreen.module.css';

/** Asks new members for a picture of themselves. */
export function UploadProfilePictureScreen() {
  // Shows the picture that the member may have already. Without a reply, the page works all the same.
  const { data: profile } = useLoad(null, async () => (await ask(getProfile)).data);
  const [file, setFile] = useState<File | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const chosen = useMemo(() => file && URL.createObjectURL(file), [file]);
  useEffect(() => () => void (chosen && URL.revokeObjectURL(chosen)), [chosen]);

  async function choose(): Promise<void> {
    const photo = await pickPhoto();
    if (photo) setFile(photo);
  }

  async function save(profile_pic: File): Promise<void> {
    const isSaved = await act(() => ask(saveProfilePicture, { profile_pic }), { backCancels: true });
    if (isSaved) nextPages.dashboard();
    else setHasFailed(true);
  }

  return (
    <AuthPage title={label('app_str_upload_your_picture', 'Profile picture')}>
      <button
        type="button"
        className={styles.picture}
        aria-label={label('app_str_choose_picture', 'Choose a picture')}
        onClick={choose}
      >
        <Picture
          src={chosen ?? (textOf(profile?.profile_url) || textOf(profile?.profile_pic_original))}
          fallback={AssetPath.dummy_profile}
        />
        <span className={styles.edit}>
          <Pencil size={16} />
        </span>
      </button>
      {file && <SocialButton text={label('app_str_save', 'Save')} onClick={() => save(file)} />}
      {(!file || hasFailed) && <SocialButton text={label('app_str_skip', 'Skip')} onClick={nextPages.dashboard} />}
    </AuthPage>
  );
}
