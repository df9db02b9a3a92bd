/*
 * Draws the start page of the search from two independent sources: the visited businesses kept in
 * Pref, and the premium ones that loadDiscover fetches. The visited row doesn't wait for the
 * request, and is left out while there is nothing to show in it. Both lists draw their businesses
 * with the same Tile, which opens an entry through openEntry.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { LoadedPage } from '@/components/LoadedPage';
import { MembershipBadge } from '@/components/MembershipBadge';
import { NoDataFound } from '@/components/Notice';
import { Parts } from '@/components/Parts';
import { Picture } from '@/components/Picture';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { SearchBar } from '@/components/places/SearchHeader';
import { Screen } from '@/components/Screen';
import { SidewaysRow } from '@/components/SidewaysRow';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { Pref, type RecentData } from '@/core/Pref';
import { textOf } from '@/core/record';
import { useOnTop, useOpenPage, useStack } from '@/navigation/hooks';
import { noPremium } from '../noPremium';
import styles from './DiscoverList.module.css';
import { loadDiscover } from './discover';
import { isKind, tabName } from './kinds';
import { openEntry } from './openEntry';
import { RowSection } from './RowSection';
import { QrCodeButton, SearchBoxButton } from './SearchBoxButton';
import { SearchBusinessesScreen } from './SearchBusinessesScreen';

/**
 * The first page of the search: a button that looks like the search field, the last businesses visited, and premium
 * ones to discover.
 */
export function DiscoverList() {
  const openPage = useOpenPage();
  const premium = useLoad('', loadDiscover);
  // Starts empty, so the row of visited businesses is absent until the stored list has been read.
  const [visitedList, setVisitedList] = useState<RecentData[]>([]);
  // Read again when the member comes back from a business.
  const onTop = useOnTop();
  // Depends on onTop alone: opening a page over this one turns it false and reads nothing, and
  // coming back turns it true and reads the list again.
  useEffect(() => {
    if (onTop) void Pref.getVisitedBusinesses().then(setVisitedList);
  }, [onTop]);
  return (
    <>
      <SearchBar title={label('app_str_home_tab_search', 'Search')}>
        <SearchBoxButton onClick={() => openPage(<SearchBusinessesScreen />)} />
        <QrCodeButton />
      </SearchBar>
      <Screen>
        {visitedList.length > 0 && <VisitedRow entries={visitedList} />}
        <RowSection title={label('app_str_discover', 'Discover')}>
          <LoadedPage page={premium} placeholder={<LoadTiles />}>
            {(listDiscover) =>
              listDiscover.length === 0 ? (
                <NoDataFound hint={noPremium()} />
              ) : (
                <Parts items={listDiscover}>
                  {(shown) => (
                    <ul className={styles.grid}>
                      {shown.map(({ id, title, subtitle, imageUrl, iconUrl }) => (
                        <li key={id}>
                          <Tile id={id} name={title} picture={imageUrl}>
                            <MembershipBadge src={iconUrl} width={15} height={11} />
                            {subtitle}
                          </Tile>
                        </li>
                      ))}
                    </ul>
                  )}
                </Parts>
              )
            }
          </LoadedPage>
        </RowSection>
      </Screen>
    </>
  );
}

/**
 * Stands in for the premium tiles while they load. It uses the same grid class as the real list,
 * so that the layout stays alike when they arrive.
 */
const LoadTiles = () => (
  <CustomShimmer>
    <div className={styles.grid}>
      {repeat(6, (tile) => (
        <Bar key={tile} ratio={0.7} radius={14} />
      ))}
    </div>
  </CustomShimmer>
);

/**
 * The caller draws this only for a list with entries, so the title never stands above an empty
 * row.
 */
function VisitedRow({ entries }: { entries: RecentData[] }) {
  return (
    <RowSection title={label('app_str_recently_visited', 'Recently Visited')}>
      <SidewaysRow className={styles.visited}>
        {entries.map((entry) => {
          // The stored values are loose, so each goes through textOf. The array has exactly four
          // items, which is why the assertions on id, name and picture below hold.
          const [id, name, picture, type] = [entry.business_id, entry.name, entry.url, entry.type].map(textOf);
          // A known kind is shown by its tab name; any other stored type is shown as it is.
          return (
            <Tile key={id} id={id!} name={name!} picture={picture!}>
              {isKind(type) ? tabName(type) : type}
            </Tile>
          );
        })}
      </SidewaysRow>
    </RowSection>
  );
}

interface TileProps {
  id: string;
  name: string;
  picture: string;
  /** The line below the name. */
  children: ReactNode;
}

/** A business as a picture with its name on it. */
function Tile({ id, name, picture, children }: TileProps) {
  // Tiles need the stack itself, since openEntry is a plain function that can't call hooks. It is
  // told the kind "business" whatever the line below the name says.
  const stack = useStack();
  return (
    <button
      type="button"
      className={styles.tile}
      onClick={() => openEntry(stack, { kind: 'business', id, name, picture })}
    >
      <Picture src={picture} />
      <span className={styles.name}>{name}</span>
      <span className={styles.line}>{children}</span>
    </button>
  );
}
