import { useId } from 'react';
import { LoadedPage } from '@/components/LoadedPage';
import { SaveButton } from '@/components/SaveButton';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { LoadProfileForm } from './LoadProfileForm';
import { ProfileForm } from './ProfileForm';
import { loadProfile } from './profileDraft';

/** The form of the member's own profile. Loads it anew, since any copy may be older than a change on another device. */
export function UserEditProfile() {
  const form = useId();
  const page = useLoad(null, loadProfile);
  return (
    <Screen
      title={label('app_str_title_edit_profile', 'Edit Profile')}
      actions={page.data && <SaveButton form={form} text={label('app_str_save', 'Save')} />}
    >
      <LoadedPage page={page} placeholder={<LoadProfileForm />}>
        {(record) => <ProfileForm id={form} profile={record} />}
      </LoadedPage>
    </Screen>
  );
}
