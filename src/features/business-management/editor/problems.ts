import type { Problem } from '@/components/fields';
import { type Address, noAddress } from '@/components/pincode';
import { isPincode } from '@/core/isPincode';
import { label } from '@/core/LanguageLabels';
import { Validations } from '@/core/Validations';

/**
 * Says what is wrong with a place. A stored pincode is always right, and a place that hasn't changed may lack its city.
 */
export const placeProblems = (place: Address, stored: Address) => ({
  pincode: isPincode(place) || place.pincode === stored.pincode ? null : Validations.validatePincode.problem(''),
  city: isSamePlace(place, stored) ? null : Validations.validateCityField.problem(place.city),
});

const isSamePlace = (one: Address, other: Address): boolean =>
  (Object.keys(noAddress) as (keyof Address)[]).every((key) => one[key] === other[key]);

export const emailProblem = (address: string): Problem =>
  address.trim() !== '' &&
  !Validations.emailValidation(address.trim()) &&
  label('app_str_edit_profile_invalid_email_error', 'Please enter a valid e-mail address');

/** Whether a text is a number of degrees, `most` at most, or empty. */
const isDegrees = (text: string, most: number): boolean => Math.abs(Number(text)) <= most;

export const latitudeProblem = (latitude: string): Problem =>
  !isDegrees(latitude, 90) &&
  label('app_str_invalid_latitude', 'Please enter a number such as 23.0225, or leave this empty');

export const longitudeProblem = (longitude: string): Problem =>
  !isDegrees(longitude, 180) &&
  label('app_str_invalid_longitude', 'Please enter a number such as 72.5714, or leave this empty');
