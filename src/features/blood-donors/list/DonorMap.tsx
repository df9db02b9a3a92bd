import { useRef } from 'react';
import type { DonorData } from '@/api/bloodDonors';
import { GetGoogleMap } from '@/components/places';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { positionOf } from '@/platform/directions';
import type { Position } from '@/platform/location';
import styles from './DonorMap.module.css';
import { openDonor } from './openDonor';
import { USUAL_POSITION } from './useOwnPosition';

interface DonorMapProps {
  donors: readonly DonorData[];
  isLoading: boolean;
  /** The place that the member has chosen. */
  place: Position | null;
  ownPosition: Position | null;
}

/** Where the listed donors live, as far as they tell. */
export function DonorMap({ donors, isLoading, place, ownPosition }: DonorMapProps) {
  const stack = useStack();
  const markers = donors.flatMap((donor) => {
    const position = positionOf(donor);
    if (!position) return [];
    const snippet = `${label('app_str_blood_group', 'Blood Group')} : ${donor.blood_group}`;
    return [{ ...position, id: donor.id, title: donor.name, snippet, onTap: () => openDonor(stack, donor) }];
  });
  // The map stays where it is while other donors are on their way.
  const centre = useRef<Position>(null);
  centre.current = place ?? ownPosition ?? markers[0] ?? centre.current ?? (isLoading ? null : USUAL_POSITION);
  return (
    <div className={styles.map}>
      {centre.current && (
        <GetGoogleMap
          latitude={centre.current.latitude}
          longitude={centre.current.longitude}
          markers={markers}
          ownPosition={ownPosition}
        />
      )}
    </div>
  );
}
