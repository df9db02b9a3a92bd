import { type ReactNode, useEffect, useState } from 'react';
import { ListEnd } from '@/components/ListEnd';
import { NoDataFound } from '@/components/Notice';
import { Picture } from '@/components/Picture';
import { Screen } from '@/components/Screen';
import { Spinner } from '@/components/Spinner';
import { usePagedList } from '@/components/usePagedList';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { Pref, type RecentData } from '@/core/Pref';
import { textOf } from '@/core/record';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './DiscoverList.module.css';
import { loadDiscover } from './discover';
import { isKind, tabName } from './kinds';
import { openEntry } from './openEntry';
import { QrCodeButton, SearchBar, SearchBoxButton } from './SearchBar';
import { SearchBusinessesScreen } from './SearchBusinessesScreen';

/** Where a search begins: the way to the search field, the last businesses visited, and premium ones to discover. */
export function DiscoverList() {
  const stack = useStack();
  const listDiscover = usePagedList('', loadDiscover);
  const [visitedList, setVisitedList] = useState<RecentData[]>([]);
  useEffect(() => void Pref.getVisitedBusinesses().then(setVisitedList), []);
  return (
    <>
      <SearchBar>
        <SearchBoxButton onClick={() => RouteGenerator.newPageWithouName(stack, <SearchBusinessesScreen />)} />
        <QrCodeButton />
      </SearchBar>
      <Screen>
        {listDiscover.isFirstLoad ? (
          <div className={styles.waiting} role="status" aria-label={label('app_str_loading', 'Loading')}>
            <Spinner />
          </div>
        ) : (
          <>
            {visitedList.length > 0 && <VisitedRow entries={visitedList} />}
            <h2 className={styles.heading}>{label('app_str_discover', 'Discover')}</h2>
            <ul className={styles.grid}>
              {listDiscover.items.map(({ id, title, subtitle, imageUrl, iconUrl }) => (
                <li key={id}>
                  <Tile id={id} name={title} picture={imageUrl}>
                    {iconUrl && <img src={iconUrl} alt="" width={15} height={11} />}
                    {subtitle}
                  </Tile>
                </li>
              ))}
            </ul>
            {listDiscover.items.length === 0 && !listDiscover.failure && !listDiscover.isLoading && <NoDataFound />}
            <ListEnd list={listDiscover} />
          </>
        )}
      </Screen>
    </>
  );
}

function VisitedRow({ entries }: { entries: RecentData[] }) {
  return (
    <>
      <h2 className={styles.heading}>{label('app_str_recently_visited', 'Recently Visited')}</h2>
      <ul className={styles.visited}>
        {entries.map(({ business_id, name, url, type }) => {
          const kind = textOf(type);
          return (
            <li key={textOf(business_id)}>
              <Tile id={textOf(business_id)} name={textOf(name)} picture={textOf(url)}>
                {isKind(kind) ? tabName(kind) : kind}
              </Tile>
            </li>
          );
        })}
      </ul>
    </>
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
  const stack = useStack();
  return (
    <button
      type="button"
      className={styles.tile}
      onClick={() => openEntry(stack, { kind: 'business', id, name, picture })}
    >
      <Picture src={picture} fallback={AssetPath.app_logo} />
      <span className={styles.name}>{name}</span>
      <span className={styles.line}>{children}</span>
    </button>
  );
}
