/*
 * Draws a map around a position that comes from one of two loads: the centre of the village on the
 * member's record, or the member's own position if the record has none. The page waits for the
 * load that decides the centre; the other one only adds to it. If that position is null, an icon
 * stands in place of the map.
 */
import { MapPinOff } from 'lucide-react';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadSpinner } from '@/components/placeholders/LoadSpinner';
import { GetGoogleMap } from '@/components/places';
import { useLoad } from '@/components/useLoad';
import type { LoginData } from '@/core/LoginData';
import { textOf } from '@/core/record';
import styles from './MyVillageLocation.module.css';
import { findCentre, findMember } from './village';

/** Metres around the village that the map shows. */
const AROUND_VILLAGE = 10_000;

interface VillageMapProps {
  member: LoginData;
  /** What the pin says. */
  name: string;
  address: string;
}

/** A map of the member's village or, if they have none yet, of where they are. */
export function VillageMap({ member, name, address }: VillageMapProps) {
  const village = textOf(member.location_id);
  const hasVillage = village !== '';
  // With a village, findMember gets false, so it returns null unless the permission is granted
  // already: nobody is asked for a position that the map can do without. A failure becomes null as
  // well, and so costs the own position or the map, but gives no error.
  const here = useLoad(hasVillage, async () => ({ position: await findMember(!hasVillage).catch(() => null) }));
  const home = useLoad(village, async () => ({ position: hasVillage ? await findCentre(member) : null }));
  return (
    <LoadedPage page={hasVillage ? home : here} placeholder={<LoadSpinner />}>
      {({ position }) =>
        position ? (
          <GetGoogleMap
            {...position}
            markers={[{ ...position, id: 'marker', title: name, snippet: address }]}
            radius={AROUND_VILLAGE}
            ownPosition={here.data?.position}
          />
        ) : (
          <div className={styles.noMap}>
            <MapPinOff size={48} strokeWidth={1.4} aria-hidden="true" />
          </div>
        )
      }
    </LoadedPage>
  );
}
