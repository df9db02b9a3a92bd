import { useState } from 'react';
import { NoDataFound } from '@/components/Notice';
import { Screen } from '@/components/Screen';
import { SortBar } from '@/components/SortBar';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { orFail } from '@/core/Cubit';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { rootStack } from '@/navigation/PageStack';
import { BusinessList } from './BusinessList';
import { HomeCubit, type SortBy } from './HomeCubit';
import { findPosition } from './usePosition';

interface BusinessListingProps {
  categoryId: string;
  /** "1" lists the category with everything below it. */
  all: string;
  /** The title until the first reply tells the category's name. */
  categoryName: string;
}

/** The businesses of one category, in the order that the member chooses. */
export function BusinessListingScreen({ categoryId, all, categoryName }: BusinessListingProps) {
  const [cubit] = useState(() => new HomeCubit());
  const [title, setTitle] = useState(categoryName);
  const [sortBy, setSortBy] = useState<SortBy>('relevance');
  const list = usePagedList({ sortBy }, async (page) => {
    if (sortBy === 'nearMe' && page === 1) await sendPosition();
    const { data, loadMore } = orFail(await cubit.getBusinessListing(categoryId, String(page), sortBy, all)).reply;
    setTitle(data.category_name);
    return { items: data.businesses, more: hasMore(loadMore) };
  });
  return (
    <Screen title={title.toUpperCase()}>
      <SortBar
        text={label('app_str_sort_by_heading', 'SORT BY')}
        orders={orders()}
        chosen={sortBy}
        onChoose={setSortBy}
      />
      <BusinessList list={list} stack={rootStack} empty={<NoDataFound text={nothingNow()} hint={hint()} />} />
    </Screen>
  );
}

const hint = () => label('app_str_no_businesses_yet', 'Businesses of this category appear here');
const nothingNow = () => label('app_str_empty_state_message', 'Nothing to show at the moment. Please try again later.');

/** Finds the position, which every request carries from then on: the back end sorts by it. Throws if there is none. */
async function sendPosition(): Promise<void> {
  if (await findPosition()) return;
  const text = 'Please turn on your location to see the businesses near you';
  throw new Failure(label('app_str_please_turn_on_location_to_get_nearby_businesses', text));
}

const orders = (): [SortBy, string][] => [
  ['relevance', label('app_str_sort_relevance', 'Relevance')],
  ['popular', label('app_str_sort_popular', 'Popular')],
  ['nearMe', label('app_str_sort_near_me', 'Near Me')],
  ['AtoZ', label('app_str_sort_a_z', 'A-Z')],
  ['ZtoA', label('app_str_sort_z_a', 'Z-A')],
];
