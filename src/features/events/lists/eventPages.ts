import type { EventData, ForYou } from '@/api/events';

type Pick = (page: EventData) => ForYou[];

/** The events of all pages, each once. */
export function eventsOf(pages: readonly EventData[], pick: Pick): ForYou[] {
  const events = new Map(pages.flatMap(pick).map((event) => [event.id, event]));
  return [...events.values()];
}

/** Picks the events of all lists of a page. */
export const allEvents: Pick = ({ manageEvent, ...tabs }) =>
  [...Object.values(tabs), ...Object.values(manageEvent)].flat();

/** Identifies a page by its events, so that a repeated one counts once. */
export const idOfPage = (page: EventData): string =>
  eventsOf([page], allEvents)
    .map(({ id }) => id)
    .join(' ');
