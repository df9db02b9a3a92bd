/*
 * Loads the village's events page by page with the loader of the events feature, and shows only
 * those that a page lists under forYou, leaving out its other groups.
 */
import { eventList } from '@/api/events';
import { inVillage } from '@/api/village';
import { label } from '@/core/LanguageLabels';
import { EventCards, eventsOf, loadEvents, useEventPages } from '@/features/events/shared';

export function VillageEventPage() {
  const pages = useEventPages('village', (page) =>
    loadEvents({ site_id: '', page, isMyVillage: 1 }, inVillage(eventList)),
  );
  const hint = label('app_str_village_events_hint', 'Events in your village appear here');
  return <EventCards pages={pages} events={eventsOf(pages.items, ({ forYou }) => forYou)} siteId="" hint={hint} />;
}
