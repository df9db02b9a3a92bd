import { NoDataFound } from '@/components/Notice';

export function VillageMarketplacePage() {
  return <NoDataFound />;
}
