import { DateField } from '@/components/fields';
import { today } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { typedLength, withoutPrefix } from '@/core/mobileNumber';
import { starred } from '@/core/starred';
import { Validations } from '@/core/Validations';
import { DraftField, plainCode } from './DraftField';
import type { StepProps } from './draft';

/** The fields for the person who answers for the collection. */
export function PersonFields(step: StepProps) {
  const { value, onChange } = step;
  return (
    <>
      <DraftField
        {...step}
        name="authorized_person_fname"
        labelText={starred(label('app_str_authorized_person_fname', "Authorized Person's First Name"))}
        hint={label('app_str_type_here_fname', 'Type here first name')}
        missing={label('app_str_fname_required', 'First name is required')}
      />
      <DraftField
        {...step}
        name="authorized_person_lname"
        labelText={starred(label('app_str_authorized_person_lastname', "Authorized Person's Last Name"))}
        hint={label('app_str_type_here_lastname', 'Type here last name')}
        missing={label('app_str_lastname_required', 'Last name is required')}
      />
      <DraftField
        {...step}
        name="authorized_person_mobile"
        labelText={starred(label('app_str_authorized_person_mobile_number', "Authorized Person's Mobile Number"))}
        hint={label('app_str_type_here_mobile_number', 'Type here mobile number')}
        take={(typed) => withoutPrefix(typed)}
        maxLength={typedLength()}
        restrictSpecialChars
        missing={label('app_str_mobile_number_required', 'Mobile number is required')}
      />
      <DraftField
        {...step}
        name="authorized_person_email"
        labelText={starred(label('app_str_authorized_person_email', "Authorized Person's Email"))}
        hint={label('app_str_type_here_email', 'Type here email')}
        maxLength={254}
        inputMode="email"
        missing={label('app_str_email_address_required', 'Email Address is Required')}
        customValidator={(address) =>
          !Validations.emailValidation(address) &&
          label('app_str_enter_correct_email_address', 'Enter Correct Email Address')
        }
      />
      <DraftField
        {...step}
        name="authorized_person_aadhar"
        labelText={starred(label('app_str_authorized_person_aadhar_number', "Authorized Person's Aadhar Number"))}
        hint={label('app_str_type_here_aadhar_number', 'Type here aadhar number')}
        maxLength={12}
        restrictSpecialChars
        missing={label('app_str_aadhar_number_required', 'Aadhar number is required')}
        customValidator={({ length }) =>
          length < 12 && label('app_str_invalid_aadhar', 'Please enter 12 digit Aadhar number.')
        }
      />
      <DraftField
        {...step}
        name="authorized_person_panno"
        labelText={starred(label('app_str_authorized_person_pan_number', "Authorized Person's PAN Number"))}
        hint={label('app_str_type_here_pan_number', 'Type here PAN number')}
        take={plainCode}
        missing={label('app_str_pan_number_required', 'PAN number is required')}
        customValidator={({ length }) =>
          length !== 10 && label('app_str_invalid_pan', 'Please enter 10 digit PAN number.')
        }
      />
      <DraftField
        {...step}
        name="pan_holder_name"
        labelText={starred(label('app_str_authorized_person_pan_name', "Authorized Person's name on PAN card"))}
        hint={label('app_str_type_here_pan_name', 'Type here PAN name')}
        missing={label('app_str_pan_name_required', 'PAN name is required')}
      />
      <DateField
        labelText={starred(label('app_str_authorized_person_dob', "Authorized Person's Date of Birth"))}
        min="1800-01-01"
        max={today()}
        value={turned(value.dateofbirth, '/', '-')}
        onChange={(day) => onChange({ dateofbirth: turned(day, '-', '/') })}
        customValidator={(day) => day === '' && label('app_str_dob_required', 'Date of birth is required')}
      />
    </>
  );
}

/** Turns "07/05/1986", as the back end has it, into "1986-05-07", or back. Returns "" for any other text. */
function turned(date: string, from: string, to: string): string {
  const parts = date.split(from);
  return parts.length === 3
    ? parts
        .reverse()
        .map((part) => part.padStart(2, '0'))
        .join(to)
    : '';
}
