import { Funnel } from 'lucide-react';
import { type RefObject, useRef, useState } from 'react';
import { KinloopBar } from '@/components/KinloopBar';
import { NoDataFound } from '@/components/Notice';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { RequestLocation } from '@/components/places';
import { Screen } from '@/components/Screen';
import { type PagedList, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { numberOf, textOf } from '@/core/record';
import type { ErrorState } from '@/core/states';
import { useStack } from '@/navigation/hooks';
import type { Position } from '@/platform/location';
import { openBusinessFilter } from './BusinessFilterScreen';
import { BusinessList } from './BusinessList';
import { BusinessMap } from './BusinessMap';
import styles from './CommonBusinessListingScreen.module.css';
import { type GetNearbyBusinessesState, HomeCubit, orFail } from './HomeCubit';
import { RegisterBusinessButton } from './RegisterBusinessButton';
import type { BusinessListingData } from './replies';
import { usePosition } from './usePosition';

export type ScreenType = 'nearBy' | 'verifiedBusinesses';

interface CommonBusinessListingProps {
  screenType: ScreenType;
  /** Whether only the businesses of that group are listed. */
  isFromGroup: boolean;
  groupId: string;
}

/** The businesses near the member, with a map, or the premium ones. */
export function CommonBusinessListingScreen({ screenType, isFromGroup, groupId }: CommonBusinessListingProps) {
  const content = useRef<HTMLElement>(null);
  return (
    <>
      <Screen contentRef={content}>
        {screenType === 'nearBy' ? (
          <NearbyBusinesses content={content} groupId={isFromGroup ? groupId : ''} isFromGroup={isFromGroup} />
        ) : (
          <PremiumBusinesses />
        )}
      </Screen>
      <RegisterBusinessButton />
    </>
  );
}

function PremiumBusinesses() {
  const stack = useStack();
  const [cubit] = useState(() => new HomeCubit());
  const businesses = useBusinessPages('', (page) => cubit.getVerifiedBusinesses(page, ''));
  return (
    <>
      <KinloopBar title={label('app_str_home_tab_premium_businesses', 'Premium businesses')} />
      <BusinessList list={businesses} stack={stack} empty={<NoDataFound />} />
    </>
  );
}

interface Group {
  isFromGroup: boolean;
  groupId: string;
}
interface Filter {
  city: string;
  state: string;
  /** How often a filter was set or taken away. */
  changes: number;
}

function NearbyBusinesses({ content, ...group }: Group & { content: RefObject<HTMLElement | null> }) {
  const [place, findPlace] = usePosition();
  const [filter, setFilter] = useState<Filter>({ city: '', state: '', changes: 0 });
  const chooseFilter = () =>
    openBusinessFilter({
      initialCity: filter.city,
      initialState: filter.state,
      onFilter(city, state) {
        // The other list begins with its first row, however far this one was read.
        content.current!.scrollTop = 0;
        setFilter(({ changes }) => ({ city, state, changes: changes + 1 }));
      },
    });
  const filterButton = (
    <button
      type="button"
      className={styles.filter}
      aria-label={label('app_str_filter', 'Filter')}
      onClick={chooseFilter}
    >
      <Funnel size={22} />
    </button>
  );
  return (
    <>
      <KinloopBar title={label('app_str_home_tab_near_by_businesses', 'Nearby')} action={filterButton} />
      {place === 'searching' && <LoadBusinessListing />}
      {place === 'missing' && (
        <button type="button" className={styles.enable} onClick={findPlace}>
          <RequestLocation />
        </button>
      )}
      {typeof place === 'object' && <BusinessesAround position={place} filter={filter} {...group} />}
    </>
  );
}

function BusinessesAround({ position, filter, ...group }: Group & { position: Position; filter: Filter }) {
  const stack = useStack();
  const [cubit] = useState(() => new HomeCubit());
  const { city, state, changes } = filter;
  const businesses = useBusinessPages(String(changes), (page) =>
    cubit.getNearByBusinesses({
      page,
      latitude: String(position.latitude),
      longitude: String(position.longitude),
      ...group,
      city,
      state,
      isFromFilter: changes > 0,
    }),
  );
  return (
    <>
      {!businesses.isFirstLoad && <BusinessMap businesses={businesses.items} position={position} stack={stack} />}
      <BusinessList list={businesses} stack={stack} empty={<NoDataFound />} />
    </>
  );
}

/** Further pages come until as many businesses are held as there are in all. */
function useBusinessPages(
  key: string,
  ask: (page: number) => Promise<GetNearbyBusinessesState | ErrorState>,
): PagedList<BusinessListingData> {
  const held = useRef<BusinessListingData[]>([]);
  const list = usePagedList(key, async (page) => {
    const { model } = orFail(await ask(page));
    const all = page === 1 ? model.data : [...held.current, ...model.data];
    const count = new Set(all.map(({ id }) => textOf(id))).size;
    return { items: model.data, more: count < numberOf(model.businessesTotalCount, Number.POSITIVE_INFINITY) };
  });
  held.current = list.items;
  return list;
}
