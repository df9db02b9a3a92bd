/*
 * Edits what a member is in a group, as a controlled form. officeOf turns a loaded member into an
 * Office that the form can show; each field then hands a complete new Office to onChange, and the
 * form itself keeps nothing. The name comes from the member search page, the two selections from
 * the given choices. Which further fields appear depends on the chosen designation.
 */
import type { DesignationData, SiteMember, SiteRolesData } from '@/api/groupPage';
import { LabelledField, PickerField, SelectField } from '@/components/fields';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { useOpenPage } from '@/navigation/hooks';
import { GroupMemberSelectionScreen } from './GroupMemberSelectionScreen';

/** What a member is in a group. Role and designation are ids, empty for none. */
export interface Office {
  name: string;
  /**
   * Empty for none, '0' for a custom one, otherwise the id of an entry in Choices.
   */
  designation: string;
  /**
   * Emptied as soon as a designation other than '0' is selected.
   */
  customDesignation: string;
  /**
   * Its field appears only while the designation's name contains “parent”.
   */
  standard: string;
  role: string;
}
/**
 * Serves officeOf as the base for the fields it doesn't fill. It is shared, so copy it by
 * spreading and don't change it.
 */
export const unnamed: Office = { name: '', designation: '', customDesignation: '', standard: '', role: '' };

export interface Choices {
  /**
   * A role called “creator”, in whatever case, is listed in the form but can't be selected.
   */
  roles: readonly SiteRolesData[];
  designations: readonly DesignationData[];
}

/** The id that stands for a designation in the group's own words. */
const CUSTOM = '0';

/** Returns what a member is now, as far as the lists of roles and designations know it. */
export function officeOf(member: SiteMember, choices: Choices | null): Office {
  const { name, role_id, designation_id, group_designation_id } = member;
  // The custom id stands first because the search below runs from the end: a listed designation
  // wins over '0'. With the ids 3 and 7 listed, a member with designation_id '7' and
  // group_designation_id '0' gets '7'. Without choices only '0' can be recognised.
  const designations = [CUSTOM, ...(choices?.designations ?? []).map(({ id }) => id)];
  // An id that the lists don't contain becomes empty, so the selections fall back to their first
  // option.
  return {
    ...unnamed,
    name,
    role: choices?.roles.find(({ id }) => id === role_id)?.id ?? '',
    designation: designations.findLast((id) => id === designation_id || id === group_designation_id) ?? '',
  };
}

interface OfficeFormProps {
  siteId: string;
  choices: Choices;
  office: Office;
  onChange: (office: Office) => void;
}

export function OfficeForm({ siteId, choices, office, onChange }: OfficeFormProps) {
  const openPage = useOpenPage();
  // Builds on the office of the current render. Two fields that change together belong in one
  // call, as a second call would start from the old values again.
  const change = (changes: Partial<Office>) => onChange({ ...office, ...changes });
  const designation = choices.designations.find(({ id }) => id === office.designation);
  const isParent = designation?.name.toLowerCase().includes('parent');

  function pick(): void {
    // Empties the name before the search opens, so it stays empty if the page is left without a
    // pick.
    change({ name: '' });
    // Only the name is kept; the id of the picked member is ignored.
    const onPick = (_: string, name: string) => change({ name });
    openPage(<GroupMemberSelectionScreen siteId={siteId} onPick={onPick} />);
  }
  const designate = (id: string) =>
    change({ designation: id, customDesignation: id === CUSTOM ? office.customDesignation : '' });

  return (
    <>
      <PickerField
        labelText={label('app_str_member_name', 'Member Name')}
        hint={label('app_str_search_members', 'Search members..')}
        value={office.name}
        onChoose={pick}
      />
      <SelectField
        labelText={label('app_str_designation_name', 'Designation Name')}
        value={office.designation}
        onChange={designate}
        options={[
          { value: '', text: label('app_str_select_category', '--Select Category--') },
          { value: CUSTOM, text: label('app_str_custom_designation', 'Custom Designation') },
          ...choices.designations.map(({ id, name }) => ({ value: id, text: choiceText(name) })),
        ]}
      />
      {office.designation === CUSTOM && (
        <LabelledField
          labelText={label('app_str_custom_designation', 'Custom Designation')}
          hint={label('app_str_enter_designation', 'Enter designation name')}
          value={office.customDesignation}
          onChange={(customDesignation) => change({ customDesignation })}
        />
      )}
      {isParent && (
        <LabelledField
          restrictSpecialChars
          labelText={starred(label('app_str_standard', 'Class standard'))}
          hint={label('app_str_enter_standard', 'Enter class standard')}
          value={office.standard}
          onChange={(standard) => change({ standard })}
        />
      )}
      <SelectField
        labelText={label('app_str_roles', 'Roles')}
        value={office.role}
        onChange={(role) => change({ role })}
        options={[
          { value: '', text: label('app_str_select_roles', '--Select Roles--') },
          ...choices.roles.map(({ id, name }) => ({
            value: id,
            text: choiceText(name),
            isOff: name.toLowerCase() === 'creator',
          })),
        ]}
      />
    </>
  );
}
