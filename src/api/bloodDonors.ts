import { type Read, record, texts } from '@/core/record';
import { requiredRows } from './directory';
import { fixed, type Kind, keys, number } from './keys';
import { read, replyWith } from './operation';

/** As profiles and the search for donors have them. */
export const BLOOD_GROUPS = ['A+', 'A-', 'B+', 'B-', 'O+', 'O-', 'AB+', 'AB-'] as const;

const donorData = record({
  /** `phone` lacks the dialling code, which is in `country_code`. */
  ...texts('id', 'name', 'country_code', 'phone', 'email', 'blood_group', 'profile_url'),
  /** Decimal degrees; empty if the donor has told no position. */
  ...texts('latitude', 'longitude'),
});
export type DonorData = Read<typeof donorData>;

const groups: Kind<readonly string[]> = { write: (names: readonly string[]) => names.join(',') };
/** Blood donors, the nearest first. Without `blood_groups`, those of all groups. */
export const bloodDonor = read(
  'getBloodDonorsList',
  keys({ page: number, limit: fixed('10') }, 'latitude longitude', { blood_groups: groups }, 'city groupId'),
  { reply: replyWith(requiredRows(donorData)) },
);
