import type { BusinessListingData } from '@/api/directory';
import { GetGoogleMap } from '@/components/places';
import { numberOf } from '@/core/record';
import type { PageStack } from '@/navigation/PageStack';
import type { Position } from '@/platform/location';
import styles from './BusinessMap.module.css';
import { openBusiness } from './openBusiness';

const MARKERS = 10;

interface BusinessMapProps {
  businesses: BusinessListingData[];
  /** Where the member is, if that is known. */
  position: Position | null;
  stack: PageStack;
}

/** A map with the first businesses of a list. It keeps its place free until there is something to show. */
export function BusinessMap({ businesses, position, stack }: BusinessMapProps) {
  const markers = businesses
    .slice(0, MARKERS)
    .map((business, index) => ({
      latitude: numberOf(business.latitude),
      longitude: numberOf(business.longitude),
      id: `marker${index}`,
      title: business.name,
      snippet: business.address,
      onTap: () => openBusiness(stack, business),
    }))
    // Businesses that never said where they are have zeros.
    .filter(({ latitude, longitude }) => latitude !== 0 && longitude !== 0);
  const centre = position ?? markers[0];
  return (
    <div className={styles.map}>
      {centre && (
        <GetGoogleMap
          latitude={centre.latitude}
          longitude={centre.longitude}
          markers={markers}
          ownPosition={position}
          fitsMarkers
        />
      )}
    </div>
  );
}
