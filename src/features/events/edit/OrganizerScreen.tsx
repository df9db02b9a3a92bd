import { useState } from 'react';
import { Fields, FormScreen } from '@/components/Form';
import { LabelledField, type Problem } from '@/components/fields';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { typedLength, withoutPrefix } from '@/core/mobileNumber';
import { starred } from '@/core/starred';
import { Validations } from '@/core/Validations';
import { useClose } from '@/navigation/hooks';
import { type Organizer, required } from './eventDraft';

/** Letters of any script. Some scripts join them by characters that can't be seen. */
const NAME = /^[\p{L}\p{M}\p{Join_Control} .'’-]+$/u;
const DIGITS = 10;

const nobody: Organizer = { name: '', email: '', phone: '' };

/** Asks for one organiser of an event. */
export function OrganizerScreen({ onAdd }: { onAdd: (organizer: Organizer) => void }) {
  const close = useClose();
  const [organizer, setOrganizer] = useState(nobody);
  const change = (changed: Partial<Organizer>) => setOrganizer((before) => ({ ...before, ...changed }));
  useUnsavedChanges(Object.values(organizer).some(Boolean));

  const nameProblem = (name: string): Problem =>
    required(name, label('app_str_organizer_name_required', 'Organizer Name is Required')) ||
    (!NAME.test(name) && label('app_str_correct_organizer_name', 'Enter Correct Organizer Name'));
  const emailProblem = (email: string): Problem =>
    required(email, label('app_str_enter_organizer_email_required', 'Organizer Email Address is Required')) ||
    (!Validations.emailValidation(email) &&
      label('app_str_correct_organizer_email', 'Enter Correct Organizer Email Address'));
  const phoneProblem = (phone: string): Problem =>
    required(phone, label('app_str_correct_organizer_mobile_number_required', 'Organizer Mobile Number is Required')) ||
    (phone.length !== DIGITS &&
      label('app_str_correct_organizer_mobile_number', 'Enter Correct Organizer Mobile Number'));

  return (
    <FormScreen
      title={label('app_str_organizer', 'Organizer')}
      submitText={label('app_str_submit', 'Submit')}
      onSubmit={() => {
        onAdd(organizer);
        close();
      }}
    >
      <Fields>
        <LabelledField
          labelText={starred(label('app_str_organizer_name', 'Organizer Name'))}
          hint={label('app_str_enter_organizer_name', 'Enter organizer Name')}
          value={organizer.name}
          onChange={(name) => change({ name })}
          maxLength={30}
          autoCapitalize="words"
          customValidator={nameProblem}
        />
        <LabelledField
          labelText={starred(label('app_str_organizer_email', 'Organizer email'))}
          hint={label('app_str_enter_organizer_email', 'Enter organizer email')}
          value={organizer.email}
          onChange={(email) => change({ email })}
          maxLength={254}
          inputMode="email"
          customValidator={emailProblem}
        />
        <LabelledField
          labelText={starred(label('app_str_organizer_phone_number', 'Organizer Mobile'))}
          hint={label('app_str_enter_organizer_number', 'Enter organizer mobile number')}
          value={organizer.phone}
          onChange={(typed) => change({ phone: withoutPrefix(typed) })}
          maxLength={typedLength()}
          restrictSpecialChars
          enterKeyHint="done"
          customValidator={phoneProblem}
        />
      </Fields>
    </FormScreen>
  );
}
