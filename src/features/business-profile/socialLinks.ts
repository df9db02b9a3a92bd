import type { BusinessDataList } from '@/api/businesses';
import { AssetPath } from '@/core/AssetPath';
import { textOf } from '@/core/record';

const NAMES = { facebook: 'Facebook', instagram: 'Instagram', twitter: 'Twitter', linkedin: 'LinkedIn' };
type Network = keyof typeof NAMES;
type Profiles = Pick<BusinessDataList['social_profiles'], `${Network}_url`>;

/** Many tell only their name there. */
const pageOf = (network: Network, told: string): string =>
  /^@|^[^./]+$/.test(told)
    ? `https://www.${network}.com/${network === 'linkedin' ? 'in/' : ''}${encodeURIComponent(told.replace('@', ''))}`
    : told;

/** The networks on which a business or an owner can be found, in the order of their names here. */
export const linksOf = (profiles: Profiles, networks: readonly Network[]) =>
  networks
    .map((network) => {
      const told = textOf(profiles[`${network}_url`]).trim();
      return { name: NAMES[network], icon: AssetPath[network], told, address: pageOf(network, told) };
    })
    .filter(({ told }) => told !== '');
