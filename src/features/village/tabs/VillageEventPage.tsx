import { NoDataFound } from '@/components/Notice';

export function VillageEventPage() {
  return <NoDataFound />;
}
