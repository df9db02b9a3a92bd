import { InfoButton } from '@/components/dialogs/InfoButton';
import { SocialLinkField, socialNetworks } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import styles from './settings.module.css';
import type { Problems, SiteDraft } from './siteDraft';

interface SocialFieldsProps {
  value: SiteDraft;
  onChange: (changed: Partial<SiteDraft>) => void;
  problemOf: Problems['social'];
}

/** The fields for the group's pages in the social networks. */
export function SocialFields({ value, onChange, problemOf }: SocialFieldsProps) {
  return (
    <section>
      <h2 className={styles.heading}>
        {label('app_str_social_profiles', 'Social Profiles')}
        <InfoButton text={label('app_str_info_business_social_profile', 'Web addresses begin with https://')} />
      </h2>
      <div className={styles.links}>
        {socialNetworks.map((network) => (
          <SocialLinkField
            key={network}
            network={network}
            value={value[network]}
            onChange={(address) => onChange({ [network]: address })}
            customValidator={(address) => problemOf(network, address)}
          />
        ))}
      </div>
    </section>
  );
}
