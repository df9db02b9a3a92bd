import { BorderlessStringTextField } from '@/components/fields';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { type Loose, textOf } from '@/core/record';
import styles from './SocialLinks.module.css';

type Network = 'facebook_url' | 'twitter_url' | 'linkedin_url' | 'instagram_url';
/** Web addresses, by the wire's keys; empty for none. */
export type Links = Record<Network, string>;

export const linksOf = (stored: Partial<Record<Network, Loose>>): Links => ({
  facebook_url: textOf(stored.facebook_url),
  twitter_url: textOf(stored.twitter_url),
  linkedin_url: textOf(stored.linkedin_url),
  instagram_url: textOf(stored.instagram_url),
});

const networks = (): [Network, icon: string, hint: string][] => [
  ['facebook_url', AssetPath.facebook, label('app_str_edit_business_enter_fb_link', 'Facebook page')],
  ['twitter_url', AssetPath.twitter, label('app_str_edit_business_enter_twitter_link', 'Twitter page')],
  ['linkedin_url', AssetPath.linkedin, label('app_str_edit_business_enter_linkedin_link', 'LinkedIn page')],
  ['instagram_url', AssetPath.instagram, label('app_str_edit_business_enter_instagram_link', 'Instagram page')],
];

/** Where somebody can be found in the social networks. */
export function SocialLinks({ value, onChange }: { value: Links; onChange: (links: Links) => void }) {
  return networks().map(([network, icon, hint]) => (
    <div key={network} className={styles.link}>
      <img src={icon} alt="" />
      <BorderlessStringTextField
        hint={hint}
        value={value[network]}
        onChange={(address) => onChange({ ...value, [network]: address })}
        inputMode="url"
        autoCapitalize="none"
        enterKeyHint="next"
      />
    </div>
  ));
}
