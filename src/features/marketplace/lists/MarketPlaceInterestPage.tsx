import { ask } from '@/api/ask';
import { getAllInterestedAdvertisement } from '@/api/marketplace';
import { NoDataFound } from '@/components/Notice';
import { label } from '@/core/LanguageLabels';
import { useRefreshed } from '@/core/Refresh';
import { interestsRefresh } from '../store';
import { AdRows, useAds } from './AdRows';

/** The ads that the member has asked about. */
export function MarketPlaceInterestPage() {
  const list = useAds(() => ask(getAllInterestedAdvertisement));
  const { refresh } = list;
  useRefreshed(refresh, interestsRefresh);
  return (
    <AdRows
      list={list}
      empty={<NoDataFound hint={label('app_str_ads_of_interest_hint', 'Ads that you show interest in appear here')} />}
    />
  );
}
