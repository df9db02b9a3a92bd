import { LocateFixed, MapPin } from 'lucide-react';
import { useState } from 'react';
import type { PlaceData } from '@/api/places';
import { Picture } from '@/components/Picture';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { profileImage, recordRefresh, username } from '@/core/member';
import { useObservable } from '@/core/observable';
import { Pref } from '@/core/Pref';
import { useRefreshed } from '@/core/Refresh';
import { textOf } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { VillageBar, VillageColours } from '../dashboard/VillageFrame';
import { LocationSelectionScreen } from './LocationSelectionScreen';
import styles from './MyVillageLocation.module.css';
import { VillageMap } from './VillageMap';
import { addressOf, moveTo } from './village';

/** The page with the member's village on a map, and a button to choose one. */
export function MyVillageLocation() {
  const openPage = useOpenPage();
  const name = useObservable(username);
  const picture = useObservable(profileImage);
  const { data: member, reload } = useLoad('', () => Pref.getUserData());
  useRefreshed(reload, recordRefresh);
  const [moves, setMoves] = useState(0);
  const hasVillage = textOf(member?.location_id) !== '';
  const address = addressOf(member?.city, member?.district, member?.state);

  async function choose(place: PlaceData): Promise<boolean> {
    const isMoved = await act(() => moveTo(place));
    if (isMoved) setMoves((before) => before + 1);
    return isMoved;
  }
  function search(): void {
    void lightHaptic();
    openPage(<LocationSelectionScreen onLocationSelected={choose} />);
  }

  return (
    <>
      <VillageBar />
      <Screen>
        <div className={styles.page}>
          <div className={styles.map}>
            {/* Drawn anew after each choice: the same place may have a better position by then. */}
            {member && <VillageMap key={moves} member={member} name={name} address={address} />}
          </div>
          <VillageColours>
            <div className={styles.panel}>
              <Picture src={picture} className={styles.member} />
              <h2>{name}</h2>
              <img src={AssetPath.village_info} alt="" className={styles.drawing} />
              {member && hasVillage && (
                <>
                  <p>{label('app_str_your_village_location', 'Your my village location is')}</p>
                  <p className={styles.address}>
                    <MapPin size={20} aria-hidden="true" />
                    {address}
                  </p>
                  <button type="button" className={styles.change} onClick={search}>
                    {label('app_str_want_to_change_location', 'Want to change location?')}{' '}
                    <b>{label('app_str_click_here', 'Click Here')}</b>
                  </button>
                </>
              )}
              {member && !hasVillage && (
                <>
                  <p>{label('app_str_set_location_village', 'Set your location to create My village profile.')}</p>
                  <PillButton Icon={LocateFixed} className={styles.search} onClick={search}>
                    {label('app_str_search_location', 'Search Location')}
                  </PillButton>
                </>
              )}
            </div>
          </VillageColours>
        </div>
      </Screen>
    </>
  );
}
