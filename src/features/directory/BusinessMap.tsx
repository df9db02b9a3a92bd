import { GetGoogleMap, type MapMarker } from '@/components/places';
import { type Loose, numberOf, textOf } from '@/core/record';
import type { PageStack } from '@/navigation/PageStack';
import type { Position } from '@/platform/location';
import styles from './BusinessMap.module.css';
import { openBusiness } from './openBusiness';
import type { BusinessListingData } from './replies';

const MARKERS = 10;

const coordinate = (value: Loose) => numberOf(value, Number.NaN);
const isPlaced = ({ latitude, longitude }: Position) => Number.isFinite(latitude) && Number.isFinite(longitude);
const positionOf = ({ latitude, longitude }: BusinessListingData): Position => ({
  latitude: coordinate(latitude),
  longitude: coordinate(longitude),
});

interface BusinessMapProps {
  businesses: BusinessListingData[];
  /** Where the member is. */
  position: Position;
  stack: PageStack;
}

/** Marks the first businesses of a list, around the first that says where it is. */
export function BusinessMap({ businesses, position, stack }: BusinessMapProps) {
  const first = businesses.find(({ latitude }) => !['', '0'].includes(textOf(latitude)));
  const { latitude, longitude } = first && isPlaced(positionOf(first)) ? positionOf(first) : position;
  const markers = businesses.slice(0, MARKERS).map(
    (business, index): MapMarker => ({
      ...positionOf(business),
      id: `marker${index}`,
      title: textOf(business.name),
      snippet: textOf(business.address),
      onTap: () => openBusiness(stack, { ...business, picture: business.logo_thumbnail }),
    }),
  );
  return (
    <div className={styles.map}>
      <GetGoogleMap
        latitude={latitude}
        longitude={longitude}
        markers={markers.filter(isPlaced)}
        ownPosition={position}
      />
    </div>
  );
}
