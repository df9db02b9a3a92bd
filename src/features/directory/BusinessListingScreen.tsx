import { ArrowUpDown } from 'lucide-react';
import { useState } from 'react';
import { Screen } from '@/components/Screen';
import { CustomBottomSheet } from '@/components/sheets';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { list, loose, record, textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { rootStack } from '@/navigation/PageStack';
import { BusinessList, listedBusiness } from './BusinessList';
import styles from './BusinessListingScreen.module.css';
import { emptyStateMessage, HomeCubit, orFail, type SortBy } from './HomeCubit';
import { findPosition } from './usePosition';

interface BusinessListingProps {
  categoryId: string;
  /** "1" lists the category with everything below it. */
  all: string;
  /** Until the first reply tells the name. */
  categoryName: string;
}

const listingReply = record({
  loadMore: loose,
  data: record({ category_name: loose, businesses: list(listedBusiness) }),
});

/** The businesses of one category, in the order that the member chooses. */
export function BusinessListingScreen({ categoryId, all, categoryName }: BusinessListingProps) {
  const [cubit] = useState(() => new HomeCubit());
  const [title, setTitle] = useState(categoryName);
  const [sortBy, setSortBy] = useState<SortBy>('relevance');

  const businesses = usePagedList(sortBy, async (page) => {
    // The back end sorts by the position that every request carries.
    if (sortBy === 'nearMe' && page === 1) await findPosition();
    const { reply } = orFail(await cubit.getBusinessListing(categoryId, String(page), sortBy, all));
    const { data, loadMore } = listingReply(reply);
    setTitle(textOf(data.category_name));
    return { items: data.businesses, more: hasMore(loadMore) };
  });

  return (
    <Screen title={title.toUpperCase()}>
      {!businesses.isFirstLoad && (
        <button
          type="button"
          className={styles.sort}
          onClick={() => void CustomBottomSheet.showBottomSheet(<SortSheet chosen={sortBy} onChoose={setSortBy} />)}
        >
          {label('app_str_sort_by_heading', 'SORT BY')}
          <ArrowUpDown size={18} aria-hidden="true" />
        </button>
      )}
      <BusinessList list={businesses} stack={rootStack} empty={<NothingHere />} />
    </Screen>
  );
}

function NothingHere() {
  return (
    <div className={styles.empty}>
      <img src={AssetPath.no_record_found} alt="" width={100} height={100} />
      <p>{emptyStateMessage()}</p>
    </div>
  );
}

const orders = (): [SortBy, string][] => [
  ['relevance', label('app_str_sort_relevance', 'Relevance')],
  ['popular', label('app_str_sort_popular', 'Popular')],
  ['nearMe', label('app_str_sort_near_me', 'Near Me')],
  ['AtoZ', label('app_str_sort_a_z', 'A-Z')],
  ['ZtoA', label('app_str_sort_z_a', 'Z-A')],
];

function SortSheet({ chosen, onChoose }: { chosen: SortBy; onChoose: (sortBy: SortBy) => void }) {
  const close = useClose();
  const choose = (sortBy: SortBy) => {
    close();
    onChoose(sortBy);
  };
  return (
    <div className={styles.sheet}>
      <h2>{label('app_str_marketplace_sort_by', 'Sort by')}</h2>
      {orders().map(([sortBy, text]) => (
        <button type="button" key={sortBy} aria-pressed={sortBy === chosen} onClick={() => choose(sortBy)}>
          {text}
        </button>
      ))}
    </div>
  );
}
