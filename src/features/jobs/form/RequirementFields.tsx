import { ChosenTexts, chosenDegrees, DegreeSelectionScreen, getEducation, showSkills } from '@/components/career';
import { LabelledField, LinkField } from '@/components/fields';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { linkProblem } from '@/core/linkProblem';
import { useOpenPage } from '@/navigation/hooks';
import type { DraftProps } from './AboutFields';
import { yearsProblem } from './jobDraft';

/** The fields for what the job asks for, and for a web page that tells more. */
export function RequirementFields({ value, onChange }: DraftProps) {
  const openPage = useOpenPage();
  const { skills, degrees } = value;

  const addSkill = () => showSkills({ skills, onChange: (changed) => onChange({ skills: changed }) });
  const addDegree = () =>
    openPage(
      <DegreeSelectionScreen
        degreeList={getEducation(degrees)}
        callback={(list) => onChange({ degrees: chosenDegrees(list) })}
      />,
    );

  return (
    <>
      <ChosenTexts
        title={label('app_str_add_job_skills', 'Add skills')}
        note={label(
          'app_str_add_skill_info',
          'Add skill keywords to make your job more visible to the right candidate (Select up to 10)',
        )}
        problem={skills.length === 0 && label('app_str_select_skill', 'Please select at least one skill')}
        addText={label('app_str_add_skills', 'Add Skill')}
        onAdd={addSkill}
        texts={skills}
        onRemove={(skill) => onChange({ skills: skills.filter((one) => one !== skill) })}
      />
      <ChosenTexts
        title={label('app_str_education_qualification_you_require', 'Education Qualification')}
        problem={
          degrees.length === 0 && label('app_str_add_education', 'Please select at least one education qualification')
        }
        addText={label('app_str_add_job_education', 'Add Education')}
        onAdd={addDegree}
        texts={degrees}
        read={choiceText}
        onRemove={(degree) => onChange({ degrees: degrees.filter((one) => one !== degree) })}
      />
      <LabelledField
        labelText={label('app_str_experience_needed', 'Experience Needed')}
        hint={label('app_str_write_minimum_experience_in_years', 'Write Minimum experience in Years')}
        value={value.experience}
        onChange={(experience) => onChange({ experience })}
        inputMode="decimal"
        maxLength={3}
        customValidator={yearsProblem}
      />
      <LinkField
        labelText={label('app_str_external_link', 'External Link')}
        hint={label('app_str_job_link_hint', 'Write URL Eg. https://example.com')}
        value={value.external_link}
        onChange={(external_link) => onChange({ external_link })}
        customValidator={(link) => linkProblem(link, label('app_str_invalid_job_url', 'Invalid URL'))}
      />
    </>
  );
}
