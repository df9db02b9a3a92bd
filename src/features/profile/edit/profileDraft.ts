import { ask } from '@/api/ask';
import { getLocationById, getProfile, type UserProfileData } from '@/api/profile';
import type { Address } from '@/components/pincode';
import { dayIn } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { isOn, type Loose, textOf } from '@/core/record';
import { Validations } from '@/core/Validations';

/** Returns an empty text for "0", which the back end writes if a record doesn't have something. */
const orNothing = (value: unknown) => (textOf(value) === '0' ? '' : textOf(value));
const bit = (value: unknown) => (isOn(value) ? 1 : 0);

/** What each section of the form gets. */
export interface EditedProfile {
  draft: UserProfileData;
  change: (changed: Partial<UserProfileData>) => void;
}

/** Returns a copy of the record to edit. Each switch is 1 or 0, and a date of zeros is empty. */
export function draftOf(profile: UserProfileData): UserProfileData {
  return {
    ...profile,
    dob: dayIn(profile.dob),
    notification: bit(profile.notification),
    is_blood_donor: bit(profile.is_blood_donor),
    is_hiring: bit(profile.is_hiring),
    looking_for_job: bit(profile.looking_for_job),
  };
}

/** Whether the member looks for work. Those who have work to give aren't asked. */
export const isLookingForJob = ({ is_hiring, looking_for_job }: UserProfileData) =>
  is_hiring !== 1 && looking_for_job === 1;

/** Fields that only make sense together: a place with its id, and a number with its country. */
export const TOGETHER = [
  ['pincode', 'country', 'state', 'district', 'city', 'location_id'],
  ['country_code', 'phone'],
] as const;

/** Removes blanks around name and e-mail address: keyboards leave one behind a word that they complete. */
export function trimmed(profile: UserProfileData): UserProfileData {
  const trim = (value: Loose) => (typeof value === 'string' ? value.trim() : value);
  return { ...profile, name: trim(profile.name), email: trim(profile.email) };
}

/** Loads the profile as the back end has it now. */
export const loadProfile = async () => withPincode((await ask(getProfile)).data);

/** Adds the pincode, which older records lack even if they have a place. */
async function withPincode(profile: UserProfileData): Promise<UserProfileData> {
  const location_id = orNothing(profile.location_id);
  if (orNothing(profile.pincode) !== '' || location_id === '') return profile;
  // If this fails, the member can type the pincode.
  const place = await ask(getLocationById, { location_id }).catch(() => null);
  return { ...profile, pincode: place?.data?.pincode ?? '' };
}

export function addressIn(profile: UserProfileData): Address {
  const { country, state, district, city, location_id } = profile;
  return {
    pincode: orNothing(profile.pincode),
    country: textOf(country),
    state: textOf(state),
    district: textOf(district),
    city: textOf(city),
    location_id: textOf(location_id),
  };
}

export const addressProblems = ({ pincode, city }: Address) => ({
  pincode: Validations.validatePincode.problem(pincode),
  city: city === '' && label('app_str_search_enter_city_msg', 'Please choose a city'),
});
