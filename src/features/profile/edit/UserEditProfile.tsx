import { useId } from 'react';
import { ask } from '@/api/ask';
import { getProfile, type UserProfileData } from '@/api/profile';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { LoadedPage } from '@/components/LoadedPage';
import { Bar, Circle, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { ProfileForm } from './ProfileForm';
import { withPincode } from './profileDraft';
import { submitForm } from './submitForm';

/** The form of the member's own profile. Without a record it asks for it. */
export function UserEditProfile({ profile }: { profile?: UserProfileData }) {
  const form = useId();
  const page = useLoad(null, async () => withPincode(profile ?? (await ask(getProfile)).data));
  return (
    <Screen
      title={label('app_str_title_edit_profile', 'Edit Profile')}
      actions={
        page.data && <AppBarActionButton text={label('app_str_save', 'Save')} onClick={() => submitForm(form)} />
      }
    >
      <LoadedPage page={page} placeholder={<LoadProfileForm />}>
        {(record) => <ProfileForm id={form} profile={record} />}
      </LoadedPage>
    </Screen>
  );
}

const LoadProfileForm = () => (
  <CustomShimmer padding="24px">
    <div style={{ display: 'grid', justifyItems: 'center' }}>
      <Circle size={120} />
    </div>
    {repeat(7, (row) => (
      <div key={row} style={{ paddingTop: 24 }}>
        <Bar height={44} radius={8} />
      </div>
    ))}
  </CustomShimmer>
);
