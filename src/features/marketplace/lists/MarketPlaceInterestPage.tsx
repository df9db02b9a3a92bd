import { useEffect } from 'react';
import { ask } from '@/api/ask';
import { getAllInterestedAdvertisement } from '@/api/marketplace';
import { interestsRefresh } from '../store';
import { AdRows, useAds } from './AdRows';

/** The ads that the member has asked about. */
export function MarketPlaceInterestPage() {
  const list = useAds(() => ask(getAllInterestedAdvertisement));
  const { refresh } = list;
  useEffect(() => interestsRefresh.subscribe(() => void refresh()), [refresh]);
  return <AdRows list={list} />;
}
