import { ask } from '@/api/ask';
import type { Advertisement } from '@/api/marketplace';
import { getVillageAllAdvertisement, inVillage } from '@/api/village';
import { PaginationListing } from '@/components/PaginationListing';
import { adsOf, CustomMarketPlaceItem } from '@/features/marketplace/shared';
import { useVillageList } from './useVillageList';

const drawAd = (ad: Advertisement) => <CustomMarketPlaceItem ad={ad} />;

export function VillageMarketplacePage() {
  const ads = useVillageList((page) => adsOf(ask(inVillage(getVillageAllAdvertisement), { page })));
  return <PaginationListing list={ads}>{drawAd}</PaginationListing>;
}
