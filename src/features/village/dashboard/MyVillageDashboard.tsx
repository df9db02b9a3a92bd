import { Settings } from 'lucide-react';
import { useEffect, useState } from 'react';
import { IconButton } from '@/components/IconButton';
import { Screen } from '@/components/Screen';
import { type Tab, Tabs } from '@/components/Tabs';
import { AppColors, css } from '@/core/AppColors';
import { label } from '@/core/LanguageLabels';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { useOnTop, useOpenPage } from '@/navigation/hooks';
import { mediumHaptic } from '@/platform/device';
import { MyVillageLocation } from '..';
import { VillageBusinessPage, VillagePersonPage, VillagePlacesPage } from '../tabs/VillageEntityPages';
import { VillageEventPage } from '../tabs/VillageEventPage';
import { VillageJobPage } from '../tabs/VillageJobPage';
import { VillageMarketplacePage } from '../tabs/VillageMarketplacePage';
import { VillageNewsPage } from '../tabs/VillageNewsPage';
import { VillagePostPage } from '../tabs/VillagePostPage';
import styles from './MyVillageDashboard.module.css';
import { VillageBar, VillageColours } from './VillageFrame';

const tabs = (): Tab[] => [
  { id: 'home', title: label('app_str_bottombar_menu_item_home', 'Home'), content: <VillagePostPage /> },
  { id: 'marketplace', title: label('app_str_marketplace', 'Marketplace'), content: <VillageMarketplacePage /> },
  { id: 'news', title: label('app_str_news', 'News'), content: <VillageNewsPage /> },
  { id: 'jobs', title: label('app_str_jobs', 'Jobs'), content: <VillageJobPage /> },
  { id: 'places', title: label('app_str_places', 'Places'), content: <VillagePlacesPage /> },
  { id: 'persons', title: label('app_str_persons', 'Persons'), content: <VillagePersonPage /> },
  { id: 'businesses', title: label('app_str_businesses', 'Businesses'), content: <VillageBusinessPage /> },
  { id: 'events', title: label('app_str_events', 'Events'), content: <VillageEventPage /> },
];

/**
 * Returns the id of the member's village. It is read anew when the page comes back into use: other pages may change it.
 */
function useVillage(): string | null {
  const [village, setVillage] = useState<string | null>(null);
  const onTop = useOnTop();
  useEffect(() => {
    if (onTop) void Pref.getUserData().then(({ location_id }) => setVillage(textOf(location_id)));
  }, [onTop]);
  return village;
}

/** What belongs to the member's village, in tabs. */
export function MyVillageDashboard() {
  const openPage = useOpenPage();
  const village = useVillage();

  function openSettings(): void {
    void mediumHaptic();
    openPage(<MyVillageLocation />);
  }

  return (
    <>
      <VillageBar
        actions={
          <IconButton
            name={label('app_str_village_settings', 'Village settings')}
            className={styles.settings}
            style={{ backgroundColor: css(AppColors.primary_village_back) }}
            onClick={openSettings}
          >
            <Settings size={20} />
          </IconButton>
        }
      />
      <Screen fills>
        <VillageColours>
          <div className={styles.tabs}>
            {/* Another village starts with fresh tabs. */}
            {village !== null && (
              <Tabs key={village} label={label('app_str_my_village', 'My Village')} tabs={tabs()} hasChips noSwipe />
            )}
          </div>
        </VillageColours>
      </Screen>
    </>
  );
}
