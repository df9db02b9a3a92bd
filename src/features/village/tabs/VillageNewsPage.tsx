import { NoDataFound } from '@/components/Notice';

export function VillageNewsPage() {
  return <NoDataFound />;
}
