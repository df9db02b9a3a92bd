import { useState } from 'react';
import { ask } from '@/api/ask';
import { BLOOD_GROUPS } from '@/api/bloodDonors';
import { getProfile, saveProfile, type UserProfileData } from '@/api/profile';
import { Fields, FormScreen } from '@/components/Form';
import { optionsOf, RadioGroup, SwitchRow } from '@/components/fields';
import { LoadedPage } from '@/components/LoadedPage';
import { Bar, Circle, CustomShimmer, Gap, Row } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { dayIn } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { bit, isOn, textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';

const title = () => label('app_str_update_blood_group', 'Update Blood Group');

/** The member's own blood group, and whether they give blood. The whole profile is saved, so it has to be there first. */
export function UpdateBloodGroupScreen() {
  const page = useLoad(null, async () => (await ask(getProfile)).data);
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

function BloodGroupForm({ profile }: { profile: UserProfileData }) {
  const close = useClose();
  const before = { bloodGroup: textOf(profile.blood_group), isWilling: isOn(profile.is_blood_donor) };
  const [bloodGroup, setBloodGroup] = useState(before.bloodGroup);
  const [isWilling, setWilling] = useState(before.isWilling);
  useUnsavedChanges(bloodGroup !== before.bloodGroup || isWilling !== before.isWilling);

  function changeWilling(willing: boolean): void {
    if (willing && bloodGroup === '')
      MyApp.showToast(label('app_str_blood_group_first', 'Please Select your blood group'));
    else setWilling(willing);
  }
  const save = () =>
    act(async () => {
      const { message } = await ask(saveProfile, {
        ...profile,
        // The back end doesn't take back the zeros that it has for a missing one.
        dob: dayIn(profile.dob),
        blood_group: bloodGroup,
        is_blood_donor: bit(isWilling),
      });
      MyApp.showDone(message);
      close();
    });

  return (
    <FormScreen title={title()} submitText={label('app_str_save', 'Save').toUpperCase()} onSubmit={save}>
      <Fields>
        <RadioGroup
          labelText={label('app_str_select_blood_group', 'Select blood group')}
          options={optionsOf(BLOOD_GROUPS)}
          value={bloodGroup}
          onChange={setBloodGroup}
        />
        <SwitchRow
          text={label('app_str_willing_to_donate_blood', 'Willing to donate blood!')}
          isOn={isWilling}
          onChange={changeWilling}
        />
      </Fields>
    </FormScreen>
  );
}
