/*
 * Lists the businesses around the member, with a map above the list and a filter by city or state.
 * `NearbyBusinesses` holds the position and the filter, and from these two picks what to show: the
 * list as soon as either is known, otherwise the wait for a position. Every filter change comes
 * back to it through `applyFilter`. `BusinessesAround` turns position, filter and group into paged
 * requests to a `HomeCubit`.
 */
import { useRef, useState } from 'react';
import { NoDataFound } from '@/components/Notice';
import { PillButton } from '@/components/PillButton';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { useResultsTold } from '@/components/useResultsTold';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { CitySearch } from '@/features/marketplace';
import { useOpenPage, useStack } from '@/navigation/hooks';
import type { Position } from '@/platform/location';
import { ActiveFilter, type BusinessFilter, everywhere, FilterButton } from './BusinessFilter';
import { BusinessList } from './BusinessList';
import { BusinessMap } from './BusinessMap';
import { businessPage } from './businessPage';
import { HomeCubit } from './HomeCubit';
import { KinloopBar } from './KinloopBar';
import styles from './NearbyBusinesses.module.css';
import { RequestLocation } from './RequestLocation';
import { type Place, usePosition } from './usePosition';

interface Group {
  isFromGroup: boolean;
  groupId: string;
}

/** The businesses around the member or, without a position, those of the city or state that they name. */
export function NearbyBusinesses(group: Group) {
  const [place, enable] = usePosition();
  // Kept up here so that a city chosen while waiting for a position is still set when the list
  // takes the place of the wait.
  const [filter, setFilter] = useState(everywhere);
  const content = useRef<HTMLElement>(null);
  // A known position is an object; the other values of `place`, such as 'asking' and 'missing',
  // are strings and become null.
  const position = typeof place === 'object' ? place : null;

  function applyFilter(next: BusinessFilter): void {
    // The new list starts at its top, however far the old one was scrolled.
    content.current!.scrollTop = 0;
    setFilter(next);
  }

  return (
    <Screen contentRef={content}>
      <KinloopBar
        title={label('app_str_home_tab_near_by_businesses', 'Nearby')}
        action={<FilterButton filter={filter} onFilter={applyFilter} />}
      />
      <ActiveFilter filter={filter} onFilter={applyFilter} />
      {position || filter.city || filter.state ? (
        <BusinessesAround position={position} filter={filter} {...group} />
      ) : (
        <WithoutPosition place={place} onEnable={enable} onFilter={applyFilter} />
      )}
    </Screen>
  );
}

interface BusinessesAroundProps extends Group {
  /** Null for a member who has named a city or a state instead. */
  position: Position | null;
  filter: BusinessFilter;
}

function BusinessesAround({ position, filter, ...group }: BusinessesAroundProps) {
  const stack = useStack();
  const [cubit] = useState(() => new HomeCubit());
  // A ref, since a change to it must not cause a render.
  const hasAsked = useRef(false);
  const list = usePagedList({ ...filter }, (page) => {
    // Only the first request may be answered from the stored page: a filter and a refresh ask the back end.
    const isFromFilter = hasAsked.current;
    // Set before the request goes out and not reset while the component is mounted. If a member
    // starts with a city and then clears it, the plain list is therefore asked for, not taken from
    // the store.
    hasAsked.current = true;
    // `??` replaces just null and undefined, so a latitude of 0 is kept and sent as '0'.
    const latitude = String(position?.latitude ?? globals.currentLatitude);
    const longitude = String(position?.longitude ?? globals.currentLongitude);
    const question = { page, latitude, longitude, ...filter, ...group, isFromFilter };
    return businessPage(page, cubit.getNearByBusinesses(question));
  });
  useResultsTold(filter.city || filter.state, list);
  // The map goes away only if there is no position, the first load is over and nothing was found.
  // With a position it stays for an empty list too, as it can still show where the member is.
  const hasMap = position !== null || list.isFirstLoad || list.items.length > 0;
  return (
    <>
      {hasMap && <BusinessMap businesses={list.items} position={position} stack={stack} />}
      <BusinessList
        list={list}
        stack={stack}
        empty={<NoDataFound hint={label('app_str_no_nearby_yet', 'Businesses in this area appear here')} />}
      />
    </>
  );
}

interface WithoutPositionProps {
  /**
   * Not a position here, as the parent shows the list once it has one.
   */
  place: Place;
  onEnable: () => Promise<void>;
  onFilter: (filter: BusinessFilter) => void;
}

/** Shown while there is no position: waits for it, and offers to search by city meanwhile. */
function WithoutPosition({ place, onEnable, onFilter }: WithoutPositionProps) {
  const openPage = useOpenPage();
  // Setting the filter is enough to leave this view: the parent renders again with a city and
  // shows the list, even without a position.
  const choose = (city: string) => onFilter({ city, state: '' });
  const searchCity = (
    <PillButton onClick={() => openPage(<CitySearch onCitySelected={choose} />)}>
      {label('app_str_search_by_city', 'Search by city')}
    </PillButton>
  );
  // Here the whole prompt is the button that calls `onEnable`; the search by city stays outside it
  // as a second way on.
  if (place === 'missing') {
    return (
      <div className={styles.missing}>
        <button type="button" onClick={onEnable}>
          <RequestLocation />
        </button>
        {searchCity}
      </div>
    );
  }
  // The placeholder rows show in each remaining case, the question and the city button just while
  // `place` is 'asking'.
  return (
    <>
      <div className={styles.asking}>
        {place === 'asking' && (
          <>
            <p>
              {label(
                'app_str_location_question',
                'Please answer whether the app may know your location, or choose a city.',
              )}
            </p>
            {searchCity}
          </>
        )}
      </div>
      <LoadBusinessListing />
    </>
  );
}
