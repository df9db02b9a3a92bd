import { ChevronRight, MapPin, Phone, UserRound } from 'lucide-react';
import type { AdDetails } from '@/api/marketplace';
import { Fact } from '@/components/Fact';
import { Portrait } from '@/components/Portrait';
import { Section } from '@/components/Section';
import { label } from '@/core/LanguageLabels';
import { openBusiness } from '@/features/directory/shared';
import { UserProfileTab } from '@/features/profile';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './OwnerInformation.module.css';

/** Who has posted the ad, and the way to their business or profile. Nothing if they have left the club. */
export function OwnerInformation({ ad }: { ad: AdDetails }) {
  const stack = useStack();
  const { user_id, business_id, business_name, owner_name } = ad;
  if (user_id === '' && business_id === '') return null;
  const open = () =>
    business_id === ''
      ? RouteGenerator.newPageWithouName(stack, <UserProfileTab userId={user_id} />)
      : openBusiness(stack, { id: business_id, name: business_name, is_normal_view: ad.is_normal_view });
  return (
    <Section title={label('app_str_ad_owner', 'Owner')}>
      <button type="button" className={styles.owner} onClick={open}>
        <Portrait src={ad.owner_profile_image} size={70} />
        <span className={styles.texts}>
          <strong>{business_name || owner_name}</strong>
          {business_name !== '' && <Fact Icon={UserRound} text={owner_name} />}
          <Fact Icon={MapPin} text={ad.address} />
          <Fact Icon={Phone} text={ad.owner_contact_number} />
        </span>
        <ChevronRight className={styles.arrow} size={20} aria-hidden="true" />
      </button>
    </Section>
  );
}
