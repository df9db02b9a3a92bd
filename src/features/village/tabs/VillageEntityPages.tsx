import { NoDataFound } from '@/components/Notice';

export function VillagePlacesPage() {
  return <NoDataFound />;
}

export function VillagePersonPage() {
  return <NoDataFound />;
}

export function VillageBusinessPage() {
  return <NoDataFound />;
}
