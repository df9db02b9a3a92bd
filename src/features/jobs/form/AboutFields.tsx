import { employmentTypeList, workplaceTypeList } from '@/components/career';
import { choicesOf, LabelledField, SelectField } from '@/components/fields';
import { PlaceField } from '@/components/pincode/PlaceField';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import type { JobDraft } from './jobDraft';

export interface DraftProps {
  value: JobDraft;
  onChange: (changed: Partial<JobDraft>) => void;
}

const required = (text: string, message: string) => text.trim() === '' && message;

/** Returns the types to choose from. The job's own is among them, even if it isn't on offer any more. */
const typeOptions = (types: readonly string[], chosen: string) =>
  choicesOf(chosen === '' || types.includes(chosen) ? types : [...types, chosen]);

/** The fields for what the job is, and where. */
export function AboutFields({ value, onChange }: DraftProps) {
  return (
    <>
      <LabelledField
        labelText={starred(label('app_str_job_Title', 'Job Title'))}
        hint={label('app_str_write_job_title_here', 'Write Job title here')}
        value={value.title}
        onChange={(title) => onChange({ title })}
        autoCapitalize="sentences"
        customValidator={(text) => required(text, label('app_str_job_title_require', 'Job title is required'))}
      />
      <LabelledField
        labelText={starred(label('app_str_company_name', 'Company name'))}
        hint={label('app_str_write_company_name_here', 'Write Company name here')}
        value={value.company_name}
        onChange={(company_name) => onChange({ company_name })}
        autoCapitalize="words"
        customValidator={(text) => required(text, label('app_str_company_name_require', 'Company name is required'))}
      />
      <SelectField
        labelText={starred(label('app_str_workplace_type', 'Workplace Type *'))}
        hint={label('app_str_make_a_selection', 'Make a selection')}
        options={typeOptions(workplaceTypeList, value.workplace_type)}
        value={value.workplace_type}
        onChange={(workplace_type) => onChange({ workplace_type })}
        customValidator={(type) => required(type, label('app_str_workplace_required', 'Workplace Type is Required'))}
      />
      <PlaceField
        labelText={starred(label('app_str_job_Location', 'Job Location *'))}
        hint={label('app_str_empty_pincode', 'Please enter a pincode of 6 digits')}
        value={value.address}
        onSelect={(address, location_id) => onChange({ address, location_id })}
      />
      <SelectField
        labelText={starred(label('app_str_emp_type', 'Employment Type *'))}
        hint={label('app_str_make_a_selection', 'Make a selection')}
        options={typeOptions(employmentTypeList, value.employment_type)}
        value={value.employment_type}
        onChange={(employment_type) => onChange({ employment_type })}
        customValidator={(type) =>
          required(type, label('app_str_employee_type_required', 'Employment Type is Required'))
        }
      />
      <LabelledField
        labelText={starred(label('app_str_job_description', 'Description *'))}
        hint={label('app_str_type_here_your_message', 'Type here your message')}
        value={value.description}
        onChange={(description) => onChange({ description })}
        minLines={6}
        maxLength={5000}
        autoCapitalize="sentences"
        customValidator={(text) => required(text, label('app_str_description_require', 'Description is required'))}
      />
    </>
  );
}
