import type { BusinessDataList } from '@/api/businesses';
import { AssetPath } from '@/core/AssetPath';
import { textOf } from '@/core/record';

const NAMES = { facebook: 'Facebook', instagram: 'Instagram', twitter: 'Twitter', linkedin: 'LinkedIn' };
type Network = keyof typeof NAMES;
type Profiles = Pick<BusinessDataList['social_profiles'], `${Network}_url`>;

/** The networks on which a business or an owner can be found, in the order of their names here. */
export const linksOf = (profiles: Profiles, networks: readonly Network[]) =>
  networks
    .map((network) => ({
      name: NAMES[network],
      icon: AssetPath[network],
      address: textOf(profiles[`${network}_url`]),
    }))
    .filter(({ address }) => address !== '');
