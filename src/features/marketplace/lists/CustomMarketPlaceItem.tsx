import { CalendarDays, ChevronRight, type LucideIcon, MapPin, Tag, Text } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Advertisement, OwnAdvertisement } from '@/api/marketplace';
import { Picture } from '@/components/Picture';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { RowIcon } from '@/components/RowIcon';
import { label } from '@/core/LanguageLabels';
import { Strings } from '@/core/Strings';
import { useStack } from '@/navigation/hooks';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { MarketPlaceAddDetailsPage } from '..';
import { AdKind } from '../AdKind';
import { useAd } from '../store';
import styles from './CustomMarketPlaceItem.module.css';

interface CustomMarketPlaceItemProps {
  ad: Advertisement;
  /**
   * Whether the ad stands among those of one member. It then begins with what it is about, and has its city in place of
   * its address. It opens above that member's page, any other ad above the dashboard.
   */
  isOfMember?: boolean;
}

/** An ad in a list. */
export function CustomMarketPlaceItem({ ad, isOfMember }: CustomMarketPlaceItemProps) {
  return (
    <Card ad={useAd(ad)} isOfMember={isOfMember}>
      <RowIcon Icon={ChevronRight} className={styles.arrow} size={20} />
    </Card>
  );
}

/** One of the member's own ads, with its state. */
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
    RouteGenerator.newPageWithouName(
      isOfMember ? stack : rootStack,
      <MarketPlaceAddDetailsPage advertisementId={id} />,
    );
  }
  return (
    <button type="button" className={styles.card} onClick={open}>
      <Picture src={advertisement_images[0] ?? ''} className={styles.picture} />
      <span className={styles.texts}>
        {isOfMember ? (
          <>
            <span className={styles.line}>{descriptions}</span>
            <Line Icon={Tag} text={name} isTitle />
            <Line Icon={MapPin} text={cityOf(ad)} />
          </>
        ) : (
          <>
            <strong className={styles.title}>{name}</strong>
            <Line Icon={Text} text={descriptions} />
            <Line Icon={MapPin} text={address} />
          </>
        )}
        <span className={styles.last}>
          <Line Icon={CalendarDays} text={dayOf(created_at)} />
          <AdKind text={ads_type_text} />
        </span>
      </span>
      {children}
    </button>
  );
}

interface LineProps {
  Icon: LucideIcon;
  text: string;
  /** Whether the text may be longer than one line. */
  isTitle?: boolean;
}

const Line = ({ Icon, text, isTitle }: LineProps) =>
  text !== '' && (
    <span className={styles.fact}>
      <RowIcon Icon={Icon} size={14} />
      <span className={isTitle ? styles.title : styles.line}>{text}</span>
    </span>
  );

/** Placeholder for a list of ads. */
export const LoadAds = () => (
  <CustomShimmer>
    {repeat(8, (row) => (
      <div key={row} className={`${styles.card} ${styles.loading}`}>
        <Bar width={92} height={92} radius={8} />
        <div className={styles.texts}>
          <Bar height={16} width={170} />
          {repeat(3, (line) => (
            <Bar key={line} height={12} width={130} />
          ))}
        </div>
      </div>
    ))}
  </CustomShimmer>
);

/** Returns "Surat, Gujarat, India", or "" unless all three are known. */
function cityOf({ city_name, state_name, country_name }: Advertisement): string {
  const names = [city_name, state_name, country_name];
  return names.includes('') ? '' : names.join(', ');
}

/** Turns "2023-04-05T10:20:30Z" into "5 Apr, 2023". Returns "" for what is no date. */
function dayOf(created: string): string {
  try {
    const [day, month, year] = Strings.getUserSideDate(created.slice(0, 10)).split('-');
    return `${Number(day)} ${month}, ${year}`;
  } catch {
    return '';
  }
}
