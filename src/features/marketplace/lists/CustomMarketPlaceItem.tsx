import { CalendarDays, ChevronRight, MapPin, Tag, Text } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Advertisement, OwnAdvertisement } from '@/api/marketplace';
import { Picture } from '@/components/Picture';
import { label } from '@/core/LanguageLabels';
import { Strings } from '@/core/Strings';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { MarketPlaceAddDetailsPage } from '..';
import { useAd } from '../store';
import styles from './CustomMarketPlaceItem.module.css';

interface CustomMarketPlaceItemProps {
  ad: Advertisement;
  /** Among the ads of one member, what it is about comes first, and its city in place of its address. */
  isOfMember?: boolean;
}

/** An ad in a list. */
export function CustomMarketPlaceItem({ ad, isOfMember }: CustomMarketPlaceItemProps) {
  return (
    <Card ad={useAd(ad)} isOfMember={isOfMember}>
      <ChevronRight className={styles.arrow} size={20} aria-hidden="true" />
    </Card>
  );
}

/** One of the member's own ads, with how it stands. */
export function OwnMarketPlaceItem({ ad }: { ad: OwnAdvertisement }) {
  const now = useAd(ad);
  const [state, text] = stateOf(now);
  return (
    <Card ad={now}>
      <span className={`${styles.state} ${styles[state]}`}>{text}</span>
    </Card>
  );
}

function stateOf({ is_closed, approved }: OwnAdvertisement): ['closed' | 'approved' | 'pending', string] {
  if (is_closed) return ['closed', label('app_str_closed', 'Closed')];
  if (approved) return ['approved', label('app_str_ad_approved', 'Approved')];
  return ['pending', label('app_str_ad_pending', 'Pending')];
}

function Card({ ad, isOfMember, children }: CustomMarketPlaceItemProps & { children: ReactNode }) {
  const stack = useStack();
  const { id, name, descriptions, address, created_at, advertisement_images, ads_type_text } = ad;
  function open(): void {
    void lightHaptic();
    RouteGenerator.newPageWithouName(stack, <MarketPlaceAddDetailsPage advertisementId={id} />);
  }
  return (
    <button type="button" className={styles.card} onClick={open}>
      <Picture src={advertisement_images[0] ?? ''} className={styles.picture} />
      <span className={styles.texts}>
        {isOfMember ? (
          <>
            <span className={styles.line}>{descriptions}</span>
            <Line icon={<Tag size={14} />} text={name} />
            <Line icon={<MapPin size={14} />} text={cityOf(ad)} />
          </>
        ) : (
          <>
            <strong className={styles.line}>{name}</strong>
            <Line icon={<Text size={14} />} text={descriptions} />
            <Line icon={<MapPin size={14} />} text={address} />
          </>
        )}
        <Line icon={<CalendarDays size={14} />} text={dayOf(created_at)} />
        {ads_type_text !== '' && <span className={styles.badge}>{ads_type_text}</span>}
      </span>
      {children}
    </button>
  );
}

const Line = ({ icon, text }: { icon: ReactNode; text: string }) =>
  text !== '' && (
    <span className={`${styles.line} ${styles.fact}`}>
      {icon} {text}
    </span>
  );

/** "Surat, Gujarat, India"; nothing unless all three are known. */
function cityOf({ city_name, state_name, country_name }: Advertisement): string {
  const names = [city_name, state_name, country_name];
  return names.includes('') ? '' : names.join(', ');
}

/** "2023-04-05T10:20:30Z" as "5 Apr, 2023"; nothing for what is no date. */
function dayOf(created: string): string {
  try {
    const [day, month, year] = Strings.getUserSideDate(created.slice(0, 10)).split('-');
    return `${Number(day)} ${month}, ${year}`;
  } catch {
    return '';
  }
}
