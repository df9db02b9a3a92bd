import { ask } from '@/api/ask';
import { getAllAdvertisementFilter } from '@/api/marketplace';
import { NoDataFound } from '@/components/Notice';
import { Screen } from '@/components/Screen';
import { useResultsTold } from '@/components/useResultsTold';
import { label } from '@/core/LanguageLabels';
import { AdRows, useAds } from './AdRows';

interface MarketPlaceAllFilteredProps {
  searchText: string;
  /** An empty category or kind lets all ads through. */
  categoryId: string;
  kind: string;
}

/** The ads that a filter lets through. */
export function MarketPlaceAllFiltered({ searchText, categoryId, kind }: MarketPlaceAllFilteredProps) {
  const list = useAds(() => ask(getAllAdvertisementFilter, { searchText, category_id: categoryId, ads_type: kind }));
  useResultsTold('filter', list);
  return (
    <Screen title={label('app_str_ads_found', 'Search Results')}>
      <AdRows
        list={list}
        empty={<NoDataFound hint={label('app_str_ads_filter_hint', 'Try other words, or a wider filter')} />}
      />
    </Screen>
  );
}
