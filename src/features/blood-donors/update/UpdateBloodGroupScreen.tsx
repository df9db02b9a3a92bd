/*
 * Lets the member pick their blood group and switch on or off whether they give blood. The screen
 * first loads the profile, then hands it to a form that collects the edits in a draft. Saving
 * loads the profile once more, lays the edits on top, sends the whole of it and closes the screen.
 */
import { ask } from '@/api/ask';
import { BLOOD_GROUPS } from '@/api/bloodDonors';
import { getProfile, saveProfile, type UserProfileData } from '@/api/profile';
import { Fields, FormScreen } from '@/components/Form';
import { optionsOf, RadioGroup, SwitchRow } from '@/components/fields';
import { LoadedPage } from '@/components/LoadedPage';
import { Bar, Circle, CustomShimmer, Gap, Row } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { useEdits } from '@/components/useEdits';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { dayIn } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { bit, isOn, textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';

/**
 * Shared by the loading page and the form, so the heading stays the same when one replaces the
 * other.
 */
const title = () => label('app_str_update_blood_group', 'Update Blood Group');

/** Loads the member's profile in the form in which it is saved: a missing date of birth is "", not zeros. */
async function loadProfile(): Promise<UserProfileData> {
  const { data } = await ask(getProfile);
  const { dob, blood_group, is_blood_donor } = data;
  // The order matters: `...data` comes first so that the three converted fields replace their raw
  // values, while all other fields go back to the server as they came.
  return { ...data, dob: dayIn(dob), blood_group: textOf(blood_group), is_blood_donor: bit(isOn(is_blood_donor)) };
}

/** The member's own blood group, and whether they give blood. */
export function UpdateBloodGroupScreen() {
  // The key is a constant because there is just one profile to load here, the member's own.
  const page = useLoad(null, loadProfile);
  if (page.data) return <BloodGroupForm profile={page.data} />;
  return (
    <Screen title={title()}>
      <LoadedPage page={page} placeholder={<LoadChoices />} />
    </Screen>
  );
}

const LoadChoices = () => (
  <CustomShimmer padding="16px 25px">
    <Row height={26}>
      <Bar width={140} height={16} />
    </Row>
    {BLOOD_GROUPS.map((group) => (
      <Row key={group} height={44}>
        <Circle size={20} />
        <Gap size={12} />
        <Bar width={30} height={16} />
      </Row>
    ))}
  </CustomShimmer>
);

/**
 * Rendered only once the profile is there, so `useEdits` starts from real values and never from an
 * empty draft.
 */
function BloodGroupForm({ profile }: { profile: UserProfileData }) {
  const close = useClose();
  const { draft, change, hasChanges, onTopOf } = useEdits(profile);
  // Tied to `hasChanges`, so a form that was opened but not edited counts as having nothing to
  // lose.
  useUnsavedChanges(hasChanges);

  // Switching on needs a blood group in the draft, though not yet a saved one. Without it a toast
  // appears and the draft is left alone, so the switch stays off. Switching off works in either
  // case.
  function changeWilling(isWilling: boolean): void {
    if (isWilling && draft.blood_group === '') {
      MyApp.showToast(label('app_str_blood_group_first', 'Please Select your blood group'));
    } else change({ is_blood_donor: bit(isWilling) });
  }
  const save = () =>
    act(async () => {
      // Loads afresh instead of sending the profile from when the form opened, so that fields
      // changed elsewhere in the meantime aren't overwritten with old values. If either request
      // fails, the lines below don't run and the form stays open with its draft.
      const { message } = await ask(saveProfile, onTopOf(await loadProfile()));
      MyApp.showSuccess(message);
      close();
    });

  return (
    <FormScreen title={title()} submitText={label('app_str_save', 'Save').toUpperCase()} onSubmit={save}>
      <Fields>
        <RadioGroup
          labelText={label('app_str_select_blood_group', 'Select blood group')}
          options={optionsOf(BLOOD_GROUPS)}
          value={textOf(draft.blood_group)}
          onChange={(blood_group) => change({ blood_group })}
        />
        <SwitchRow
          text={label('app_str_willing_to_donate_blood', 'Willing to donate blood!')}
          note={label(
            'app_str_donors_are_seen',
            'While this is on, other members find you among the blood donors and see your phone number and e-mail address, even if your profile hides them.',
          )}
          isOn={isOn(draft.is_blood_donor)}
          onChange={changeWilling}
        />
      </Fields>
    </FormScreen>
  );
}
