import { SocialLinkField, type SocialNetwork, socialNetworks } from '@/components/fields';
import { type Loose, textOf } from '@/core/record';

/** Web addresses, by the wire's keys; empty for none. */
export type Links = Record<`${SocialNetwork}_url`, string>;

export const linksOf = (stored: Partial<Record<keyof Links, Loose>>): Links => ({
  facebook_url: textOf(stored.facebook_url),
  twitter_url: textOf(stored.twitter_url),
  linkedin_url: textOf(stored.linkedin_url),
  instagram_url: textOf(stored.instagram_url),
});

/** The fields for somebody's pages in the social networks. */
export function SocialLinks({ value, onChange }: { value: Links; onChange: (changed: Partial<Links>) => void }) {
  return socialNetworks.map((network) => (
    <SocialLinkField
      key={network}
      network={network}
      value={value[`${network}_url`]}
      onChange={(address) => onChange({ [`${network}_url`]: address })}
    />
  ));
}
