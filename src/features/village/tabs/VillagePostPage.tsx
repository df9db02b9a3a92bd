import { NoDataFound } from '@/components/Notice';

export function VillagePostPage() {
  return <NoDataFound />;
}
