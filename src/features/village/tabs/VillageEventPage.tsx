import { eventList, type ForYou } from '@/api/events';
import { inVillage } from '@/api/village';
import { PaginationListing } from '@/components/PaginationListing';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { EventDetailsUI, loadEvents } from '@/features/events/shared';

const drawEvent = (event: ForYou) => <EventDetailsUI event={event} siteId="" />;

export function VillageEventPage() {
  const events = usePagedList('village', async (page) => {
    const { data, loadMore } = await loadEvents({ site_id: '', page, isMyVillage: 1 }, inVillage(eventList));
    return { items: data.forYou, more: hasMore(loadMore) };
  });
  return <PaginationListing list={events}>{drawEvent}</PaginationListing>;
}
