/*
 * Ties the personal fields to the profile draft: each shows the draft's value and passes its edit
 * to `change`. Only name and e-mail have a validator here, and an empty e-mail is accepted. What
 * is typed enters the draft unchanged, even while it isn't valid.
 */
import { BirthdayField, GenderField } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { starred } from '@/core/starred';
import { Validations } from '@/core/Validations';
import type { EditedProfile } from './profileDraft';
import { TextRow } from './rows';

const LONGEST_EMAIL = 254;

/** The fields for the member's name, education, interests and the like. */
export function PersonFields({ draft, change }: EditedProfile) {
  // Gives a text row its value and its handler, to be spread into the props. The listed keys are
  // the draft fields that are edited as plain text; birthday and gender have fields of their own.
  const line = (key: 'name' | 'email' | 'education' | 'interest' | 'work_company' | 'designation') => ({
    value: textOf(draft[key]),
    // The brackets make the value of `key` the property name: typing 'Asha' into the row for
    // 'name' calls `change({ name: 'Asha' })`.
    onChange: (text: string) => change({ [key]: text }),
  });
  // The validators trim only for their check, so a name of three spaces is refused and an e-mail
  // of three spaces passes as empty. Gender is shown as text but kept as a number, so a choice of
  // '2' enters the draft as 2.
  return (
    <>
      <TextRow
        {...line('name')}
        labelText={starred(label('app_str_full_name', 'Full name'))}
        autoCapitalize="words"
        customValidator={(name) =>
          name.trim() === '' && label('app_str_add_owner_empty_name_error', 'Please enter the name')
        }
      />
      <TextRow
        {...line('email')}
        labelText={label('app_str_email', 'E-mail')}
        inputMode="email"
        maxLength={LONGEST_EMAIL}
        customValidator={(address) =>
          address.trim() !== '' &&
          !Validations.emailValidation(address.trim()) &&
          label('app_str_add_owner_invalid_email_error', 'Please enter a valid e-mail address')
        }
      />
      <BirthdayField value={textOf(draft.dob)} onChange={(dob) => change({ dob })} />
      <TextRow {...line('education')} labelText={label('app_str_education', 'Education')} />
      <TextRow {...line('interest')} labelText={label('app_str_interest', 'Interest')} />
      <TextRow {...line('work_company')} labelText={label('app_str_company_name', 'Company name')} />
      <TextRow {...line('designation')} labelText={label('app_str_designation', 'Designation')} />
      <GenderField value={textOf(draft.gender)} onChange={(gender) => change({ gender: Number(gender) })} />
    </>
  );
}
