import type { UserProfileData } from '@/api/profile';
import { thisBusinessId } from '@/core/ownBusiness';
import { isOn, textOf } from '@/core/record';
import type { ProfileField } from '../record/privacy';

/** What the list and the map of blood donors show of their members, even if their profiles hide it. */
const DONOR_FIELDS: readonly ProfileField[] = [
  'phone_number_visibility',
  'email_visibility',
  'blood_group',
  'location',
];

/**
 * Whether others read a field of the member's own profile in another place, even if the profile hides it: among the
 * blood donors, or on their business's page.
 */
export function isShownElsewhere({ is_blood_donor, blood_group }: UserProfileData, field: ProfileField): boolean {
  const isDonor = isOn(is_blood_donor) && textOf(blood_group) !== '';
  return (
    (isDonor && DONOR_FIELDS.includes(field)) || (field === 'phone_number_visibility' && thisBusinessId.value !== '')
  );
}
