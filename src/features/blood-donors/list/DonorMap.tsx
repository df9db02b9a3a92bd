import { useRef } from 'react';
import type { DonorData } from '@/api/bloodDonors';
import { GetGoogleMap } from '@/components/places';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { findPlace } from '@/features/village/shared';
import { useStack } from '@/navigation/hooks';
import { positionOf } from '@/platform/directions';
import type { Position } from '@/platform/location';
import styles from './DonorMap.module.css';
import { openDonor } from './openDonor';
import type { Place } from './place';
import { type OwnPosition, USUAL_POSITION } from './useOwnPosition';

interface DonorMapProps {
  donors: readonly DonorData[];
  isLoading: boolean;
  /** Where donors are looked for; null until that is known. */
  place: Place | null;
  ownPosition: OwnPosition;
}

/** A map of the listed donors whose position is known. */
export function DonorMap({ donors, isLoading, place, ownPosition }: DonorMapProps) {
  const stack = useStack();
  const markers = donors.flatMap((donor) => {
    const position = positionOf(donor);
    if (!position) return [];
    const snippet = `${label('app_str_blood_group', 'Blood Group')} : ${donor.blood_group}`;
    return [{ ...position, id: donor.id, title: donor.name, snippet, onTap: () => openDonor(stack, donor) }];
  });
  // The member's own city comes without a position, and the member may be far away from it: it is found by name.
  const city = place?.position ? '' : (place?.city ?? '');
  const named = useLoad(city, async () => ({
    city,
    position: city === '' ? null : await findPlace(city).catch(() => null),
  }));
  const isKnown = place !== null && named.data?.city === city;
  const near = place?.position ?? (isKnown ? (named.data?.position ?? ownPosition) : undefined);
  // While other donors load, the map stays where it is.
  const centre = useRef<Position>(null);
  centre.current =
    near ??
    (near === undefined ? centre.current : (markers[0] ?? centre.current ?? (isLoading ? null : USUAL_POSITION)));
  return (
    <div className={styles.map}>
      {centre.current && (
        <GetGoogleMap
          latitude={centre.current.latitude}
          longitude={centre.current.longitude}
          markers={markers}
          ownPosition={ownPosition ?? null}
        />
      )}
    </div>
  );
}
