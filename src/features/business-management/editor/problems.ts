import type { Problem } from '@/components/fields';
import type { Address } from '@/components/pincode';
import { isPincode } from '@/core/isPincode';
import { label } from '@/core/LanguageLabels';
import { Validations } from '@/core/Validations';

/** A pincode that is stored has been taken before. */
export const placeProblems = (place: Address, stored: Address) => ({
  pincode:
    isPincode(place) || (place.pincode && place.pincode === stored.pincode)
      ? null
      : Validations.validatePincode.problem(''),
  city: Validations.validateCityField.problem(place.city),
});

export const emailProblem = (address: string): Problem =>
  address.trim() !== '' &&
  !Validations.emailValidation(address.trim()) &&
  label('app_str_edit_profile_invalid_email_error', 'Please enter a valid e-mail address');

/** Whether a text is such a number of degrees; none is right, too. */
const isDegrees = (text: string, most: number): boolean => Math.abs(Number(text)) <= most;

export const latitudeProblem = (latitude: string): Problem =>
  !isDegrees(latitude, 90) &&
  label('app_str_invalid_latitude', 'Please enter a number such as 23.0225, or leave this empty');

export const longitudeProblem = (longitude: string): Problem =>
  !isDegrees(longitude, 180) &&
  label('app_str_invalid_longitude', 'Please enter a number such as 72.5714, or leave this empty');
