import { MapPin, Star } from 'lucide-react';
import { useEffect } from 'react';
import type { AdDetails } from '@/api/marketplace';
import { doubtRefresh } from '@/api/sendChange';
import { OutOfDate } from '@/components/OutOfDate';
import { Picture } from '@/components/Picture';
import { OverBlurred } from '@/components/pictures/OverBlurred';
import { PictureCarousel } from '@/components/pictures/PictureCarousel';
import { Screen } from '@/components/Screen';
import { Section } from '@/components/Section';
import type { Loaded } from '@/components/useLoad';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { memberValue } from '@/core/memberValue';
import { AdKind } from '../AdKind';
import { useAd } from '../store';
import styles from './AdPage.module.css';
import { Interest } from './Interest';
import { OwnerButtons } from './OwnerButtons';
import { OwnerInformation } from './OwnerInformation';

/** Closed ads that no list offers any more: lists load anew once a page has shown that an ad is closed. */
const knownClosed = memberValue<readonly string[]>([]);

interface AdPageProps {
  page: Loaded<AdDetails>;
  /** The ad as it was loaded. */
  ad: AdDetails;
}

export function AdPage({ page, ad: loaded }: AdPageProps) {
  const ad = useAd(loaded);
  const { name, address, price, descriptions, advertisement_images } = ad;
  const isOwn = ad.user_id === globals.userID;
  useEffect(() => {
    if (!ad.is_closed || knownClosed.value.includes(ad.id)) return;
    knownClosed.set([...knownClosed.value, ad.id]);
    doubtRefresh.raise();
  }, [ad.is_closed, ad.id]);
  return (
    <Screen title={name} actions={isOwn && !ad.is_closed && <OwnerButtons ad={ad} />}>
      <OutOfDate page={page} />
      {advertisement_images.length > 0 ? (
        <PictureCarousel className={styles.pictures} images={advertisement_images} pageShare={1}>
          {(image) => <OverBlurred src={image} />}
        </PictureCarousel>
      ) : (
        <Picture src="" className={styles.logo} />
      )}
      <div className={styles.top}>
        <AdKind text={ad.ads_type_text} />
        <h2>{name}</h2>
        {address !== '' && (
          <p className={styles.address}>
            <MapPin size={16} aria-hidden="true" />
            {address}
          </p>
        )}
        {ad.is_closed && <strong className={styles.closed}>{label('app_str_closed', 'Closed')}</strong>}
        {!isOwn && (!ad.is_closed || ad.is_interest) && <Interest ad={ad} page={page} />}
      </div>
      <div className={styles.figures}>
        <p>
          <span>{label('app_str_marketplace_add_ads_price', 'Price')}</span>
          {price === '' ? label('app_str_not_available', 'Not available') : <strong>{price}</strong>}
        </p>
        <p>
          <Star size={20} aria-hidden="true" />
          {ad.interest_count}{' '}
          {ad.interest_count === 1
            ? label('app_str_one_interest', 'Interest')
            : label('app_str_interests', 'Interests')}
        </p>
      </div>
      {descriptions !== '' && (
        <Section title={label('app_str_description', 'Description')}>
          <p className={styles.description}>{descriptions}</p>
        </Section>
      )}
      <OwnerInformation ad={ad} />
    </Screen>
  );
}
