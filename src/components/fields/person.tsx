import { today } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { DateField, RadioGroup } from './native';

interface PersonFieldProps {
  value: string;
  onChange: (value: string) => void;
}

export const BirthdayField = (field: PersonFieldProps) => (
  <DateField {...field} labelText={label('app_str_birthday', 'Birthday')} min="1800-01-01" max={today()} />
);

/** A choice of the gender. Its value is "1" for male, "2" for female, "3" for other. */
export const GenderField = (field: PersonFieldProps) => (
  <RadioGroup
    {...field}
    isInRow
    labelText={label('app_str_gender', 'Gender')}
    options={[
      { value: '1', text: label('app_str_male', 'Male') },
      { value: '2', text: label('app_str_female', 'Female') },
      { value: '3', text: label('app_str_other', 'Other') },
    ]}
  />
);
