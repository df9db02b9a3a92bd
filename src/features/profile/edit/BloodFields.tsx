/*
 * Edits two linked values of the profile draft: a blood group, picked on a page of its own, and
 * the donor switch. Both are drawn from `draft` and changed through `change`, so nothing is kept
 * here.
 */
import { BLOOD_GROUPS } from '@/api/bloodDonors';
import { PickerField, SwitchRow } from '@/components/fields';
import { entriesOf, ListSelection } from '@/components/ListSelection';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';
import type { EditedProfile } from './profileDraft';

/**
 * The picker marks its choice by id, while the draft holds the name.
 */
const bloodGroups = entriesOf(BLOOD_GROUPS);

/** The fields for the member's blood group, and for whether they donate blood. */
export function BloodFields({ draft, change }: EditedProfile) {
  const openPage = useOpenPage();
  const bloodGroup = textOf(draft.blood_group);

  // The name in the draft is translated back to an id for the picker. If none matches, `selected`
  // is undefined and no entry is marked.
  function choose(): void {
    const page = (
      <ListSelection
        title={label('app_str_select_blood_group', 'Select blood group')}
        items={bloodGroups}
        selected={bloodGroups.find(({ name }) => name === bloodGroup)?.id}
        onSelect={({ name }) => change({ blood_group: name })}
      />
    );
    openPage(page);
  }

  function turnDonor(isOn: boolean): void {
    // The draft stores 1 for on and 0 for off. Without a blood group it isn't changed, and since
    // the switch is drawn from the draft, it stays as it was while the toast explains why.
    if (bloodGroup !== '') change({ is_blood_donor: Number(isOn) });
    else MyApp.showToast(label('app_str_blood_group_first', 'Please Select your blood group'));
  }

  return (
    <>
      <PickerField
        labelText={label('app_str_blood_group', 'Blood Group')}
        hint={label('app_str_not_selected', 'Not selected')}
        value={bloodGroup}
        onChoose={choose}
      />
      <SwitchRow
        isOn={draft.is_blood_donor === 1}
        text={label('app_str_willing_to_donate_blood', 'Willing to donate blood!')}
        note={label(
          'app_str_donors_are_seen',
          'While this is on, other members find you among the blood donors and see your phone number and e-mail address, even if your profile hides them.',
        )}
        onChange={turnDonor}
      />
    </>
  );
}
