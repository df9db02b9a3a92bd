/*
 * Lists the village's advertisements, page by page until one brings none.
 */
import { ask } from '@/api/ask';
import type { Advertisement } from '@/api/marketplace';
import { getVillageAllAdvertisement, inVillage } from '@/api/village';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { label } from '@/core/LanguageLabels';
import { adsOf, CustomMarketPlaceItem, LoadAds } from '@/features/marketplace/shared';
import { useVillageList } from './useVillageList';

/**
 * Needs nothing from the component, so it stands outside and stays the same function on each
 * render.
 */
const drawAd = (ad: Advertisement) => <CustomMarketPlaceItem ad={ad} />;

export function VillageMarketplacePage() {
  // adsOf takes the promise itself, not the awaited answer, so a rejected request reaches it too.
  const ads = useVillageList((page) => adsOf(ask(inVillage(getVillageAllAdvertisement), { page })));
  const hint = label('app_str_village_ads_hint', 'What your village buys, sells or offers appears here');
  return (
    <PaginationListing list={ads} placeholder={<LoadAds />} empty={<NoDataFound hint={hint} />}>
      {drawAd}
    </PaginationListing>
  );
}
