import { fixed, type Kind, keys, number } from './keys';
import { post } from './operation';

const groups: Kind<readonly string[]> = { write: (names: readonly string[]) => names.join(',') };
export const bloodDonor = post(
  'getBloodDonorsList',
  keys({ page: number, limit: fixed('10') }, 'latitude longitude', { blood_groups: groups }, 'city groupId'),
);
