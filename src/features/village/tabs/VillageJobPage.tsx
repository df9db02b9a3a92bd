import { NoDataFound } from '@/components/Notice';

export function VillageJobPage() {
  return <NoDataFound />;
}
