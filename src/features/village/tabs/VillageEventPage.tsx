import { eventList } from '@/api/events';
import { inVillage } from '@/api/village';
import { EventCards, eventsOf, loadEvents, useEventPages } from '@/features/events/shared';

export function VillageEventPage() {
  const pages = useEventPages('village', (page) =>
    loadEvents({ site_id: '', page, isMyVillage: 1 }, inVillage(eventList)),
  );
  return <EventCards pages={pages} events={eventsOf(pages.items, ({ forYou }) => forYou)} siteId="" />;
}
