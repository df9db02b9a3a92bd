/*
 * Shows the job details held by the caller and hands each edit back as a partial change. Skills,
 * locations and degrees are picked on other screens, whose results come in through `addSkills`,
 * `addLocation` and `tickDegrees`. The remaining fields report their new value directly. Nothing
 * is saved until the button calls `onSave`.
 */
import type { Ref } from 'react';
import {
  ChosenTexts,
  chosenDegrees,
  DegreeSelectionScreen,
  type Education,
  employmentTypeList,
  getEducation,
  showSkills,
  workplaceTypeList,
} from '@/components/career';
import { choicesOf, SelectField, TextBorderFields } from '@/components/fields';
import { SelectAddressFromPincode } from '@/components/pincode/SelectAddressFromPincode';
import { SocialButton } from '@/components/SocialButton';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { useOpenPage } from '@/navigation/hooks';
import styles from './edit.module.css';
import { type JobDetails, placeOf, withoutBrackets } from './jobDetails';

interface JobDetailsFieldsProps {
  /** The top of the fields, to scroll there. */
  ref: Ref<HTMLDivElement>;
  value: JobDetails;
  /**
   * Gets only the fields that changed, so the caller must merge them into the rest. A list among
   * them is always complete and replaces the former one.
   */
  onChange: (changed: Partial<JobDetails>) => void;
  onSave: () => void;
}

/** The fields for what a member who looks for work offers and wants. */
export function JobDetailsFields({ ref, value, onChange, onSave }: JobDetailsFieldsProps) {
  const openPage = useOpenPage();
  // Never altered in place: `filter`, `toSpliced` and the spread each make a new list, so the
  // caller's value stays intact until it accepts the change.
  const { skills, locations, degrees } = value;

  // Places of one district have the same text, so their ids tell them apart.
  const addLocation = (address: string, locationId: string) =>
    onChange({ locations: [...locations, placeOf(locationId, address)] });
  // `chosen` is the whole selection, since `showSkills` was given the present skills. It replaces
  // the list, whereas `addLocation` adds one place to the end.
  const addSkills = (chosen: string[]) => onChange({ skills: withoutBrackets(chosen) });
  // The degrees make a round trip: `getEducation` turns the texts into the list that the selection
  // screen works on, and `chosenDegrees` turns that list back into texts.
  const tickDegrees = (list: Education[]) => onChange({ degrees: withoutBrackets(chosenDegrees(list)) });

  // Skills and degrees are removed by their text, which takes out every equal one. Locations are
  // removed by position, because two of them can read the same: with two equal addresses, removing
  // place 1 leaves the one at place 0. Degrees are displayed through `choiceText`, but compared by
  // the text that is stored.
  return (
    <>
      <div ref={ref}>
        <ChosenTexts
          title={label('app_str_add_job_skills', 'Add skills')}
          note={label(
            'app_str_add_skill_keywords_to_make_your_job_more_visible_to_the_right_candidate_select_up_to_10)',
            'Add skills, so that we can recommend jobs that suit you (Select up to 10)',
          )}
          addText={label('app_str_add_skills', 'Add Skill')}
          onAdd={() => showSkills({ skills, onChange: addSkills })}
          texts={skills}
          onRemove={(skill) => onChange({ skills: skills.filter((one) => one !== skill) })}
        />
      </div>
      <ChosenTexts
        title={label('app_str_location_preferences', 'Location Preferences')}
        addText={label('app_str_select_location', 'Add Location')}
        onAdd={() => openPage(<SelectAddressFromPincode onSelect={addLocation} />)}
        texts={locations.map(({ address }) => address)}
        onRemove={(_, place) => onChange({ locations: locations.toSpliced(place, 1) })}
      />
      <ChosenTexts
        title={label('app_str_education_qualification_you_require', 'Education Qualification')}
        addText={label('app_str_add_job_education', 'Add Education')}
        onAdd={() => openPage(<DegreeSelectionScreen degreeList={getEducation(degrees)} callback={tickDegrees} />)}
        texts={degrees}
        read={choiceText}
        onRemove={(degree) => onChange({ degrees: degrees.filter((one) => one !== degree) })}
      />
      <div className={styles.experience}>
        <h2>{starred(label('app_str_experience', 'Experience'))}</h2>
        <TextBorderFields
          restrictSpecialChars
          maxLength={2}
          hint={label('app_str_write_minimum_experience_in_years', 'Write Minimum experience in Years')}
          value={value.experience}
          onChange={(experience) => onChange({ experience })}
        />
      </div>
      <SelectField
        labelText={starred(label('app_str_workplace_type_preference', 'Workplace Type Preference'))}
        hint={label('app_str_make_a_selection', 'Make a selection')}
        options={choicesOf(workplaceTypeList)}
        value={value.workplaceType}
        onChange={(workplaceType) => onChange({ workplaceType })}
      />
      <SelectField
        labelText={starred(label('app_str_employment_type_preference', 'Employment Type Preference'))}
        hint={label('app_str_make_a_selection', 'Make a selection')}
        options={choicesOf(employmentTypeList)}
        value={value.employmentType}
        onChange={(employmentType) => onChange({ employmentType })}
      />
      <SocialButton text={label('app_str_update_job_details', 'Update job details')} onClick={onSave} />
    </>
  );
}
