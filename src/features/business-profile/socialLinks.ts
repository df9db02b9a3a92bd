import type { BusinessDataList } from '@/api/businesses';
import { AssetPath } from '@/core/AssetPath';
import { textOf } from '@/core/record';

const NAMES = { facebook: 'Facebook', instagram: 'Instagram', twitter: 'Twitter', linkedin: 'LinkedIn' };
type Network = keyof typeof NAMES;
type Profiles = Pick<BusinessDataList['social_profiles'], `${Network}_url`>;

/** Returns the address of a page in a network. Many members have typed only their name there. */
const pageOf = (network: Network, told: string): string =>
  /^@|^[^./]+$/.test(told)
    ? `https://www.${network}.com/${network === 'linkedin' ? 'in/' : ''}${encodeURIComponent(told.replace('@', ''))}`
    : told;

/** Returns somebody's pages in these networks, in the same order. Missing ones are left out. */
export const linksOf = (profiles: Profiles, networks: readonly Network[]) =>
  networks
    .map((network) => {
      const told = textOf(profiles[`${network}_url`]).trim();
      return { name: NAMES[network], icon: AssetPath[network], told, address: pageOf(network, told) };
    })
    .filter(({ told }) => told !== '');
