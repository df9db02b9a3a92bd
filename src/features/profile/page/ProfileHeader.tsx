/*
 * Draws the top of a profile and lets its owner replace the picture. `isOwn` and the switches
 * together decide what can be seen or opened, and where the owner gets a mark. A picked photo goes
 * through the cubit, and the saved profile leaves through `onChange`. The component keeps no copy
 * of the profile, so a new picture appears once the parent passes the new record down.
 */
import { Pencil } from 'lucide-react';
import { useState } from 'react';
import type { SettingData, UserProfileData } from '@/api/profile';
import { IconButton } from '@/components/IconButton';
import { Picture } from '@/components/Picture';
import { pickPhoto } from '@/components/picking/pick';
import { showPictures } from '@/components/pictures/showPictures';
import { AssetPath } from '@/core/AssetPath';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { getVisibilityOfField, pictureStaysText } from '../record/privacy';
import { UserProfileCubit } from '../record/UserProfileCubit';
import { HiddenMark } from './HiddenMark';
import { isShownElsewhere } from './isShownElsewhere';
import styles from './ProfileHeader.module.css';

interface ProfileHeaderProps {
  profile: UserProfileData;
  switches: readonly SettingData[];
  isOwn: boolean;
  /** Called with the profile once it has a new picture. */
  onChange: (profile: UserProfileData) => void;
}

/** The member's picture, name and place. */
export function ProfileHeader({ profile, switches, isOwn, onChange }: ProfileHeaderProps) {
  // The initializer keeps one cubit across renders; a plain `new` in the body would make another
  // at each render.
  const [cubit] = useState(() => new UserProfileCubit());
  // This decides whether others can enlarge the picture. The small one is drawn either way, hence
  // the mark's own text.
  const isPictureShown = getVisibilityOfField(switches, 'profile_picture');
  const isPlaceShown = getVisibilityOfField(switches, 'location');
  const small = textOf(profile.profile_url);
  // Empty if the record has neither picture; the fallback is then drawn without a button around
  // it.
  const large = small || textOf(profile.profile_pic_original);
  const picture = <Picture src={small} fallback={AssetPath.dummy_profile} />;

  async function changePicture(): Promise<void> {
    const file = await pickPhoto();
    if (!file) return;
    await act(
      async () => {
        // The flag and the parent follow the save, so neither tells of a picture before it is
        // stored.
        const { model } = orFail(await cubit.saveProfilePicture(file));
        await Pref.setBool(Pref.is_profile_picture_empty, false);
        onChange(model.data);
      },
      { backCancels: true },
    );
  }

  // The owner sees the place even with its switch off, and then with a mark, unless others can
  // read it elsewhere.
  return (
    <header className={styles.header}>
      <div className={styles.picture}>
        {large && (isOwn || isPictureShown) ? (
          <button
            type="button"
            aria-label={label('app_str_view_picture', 'View picture')}
            onClick={({ currentTarget }) => showPictures([large], 0, { canSave: false, from: currentTarget })}
          >
            {picture}
          </button>
        ) : (
          picture
        )}
        {isOwn && !isPictureShown && <HiddenMark className={styles.hidden} text={pictureStaysText()} />}
        {isOwn && (
          <IconButton
            name={label('app_str_choose_picture', 'Choose a picture')}
            className={styles.change}
            onClick={changePicture}
          >
            <Pencil size={14} />
          </IconButton>
        )}
      </div>
      <div className={styles.texts}>
        <h2>{textOf(profile.name)}</h2>
        <p>
          {label('app_str_profile_id', 'Profile ID')}: {textOf(profile.id)}
        </p>
        {(isOwn || isPlaceShown) && (
          <p className={styles.address}>
            {addressText(profile)}
            {isOwn && !isPlaceShown && !isShownElsewhere(profile, 'location') && <HiddenMark />}
          </p>
        )}
      </div>
    </header>
  );
}

function addressText({ pincode, city, district, state, country }: UserProfileData): string {
  const code = textOf(pincode);
  // A code of `0` leaves out the whole address, even if a city or a country is filled in.
  if (code === '0') return '';
  const line = (first: string, between: string, second: string) => (first || second) && first + between + second;
  // Pune, Pune, Maharashtra, 411001 and India give three lines: `Pune, Pune`, `Maharashtra -
  // 411001` and `India`. Lines without any part are filtered out, so no blank one remains.
  const lines = [line(textOf(city), ', ', textOf(district)), line(textOf(state), ' - ', code), textOf(country)];
  return lines.filter(Boolean).join('\n');
}
