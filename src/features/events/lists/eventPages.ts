import type { EventData, ForYou } from '@/api/events';

type Pick = (page: EventData) => ForYou[];

/** The events of all pages, each once. */
export function eventsOf(pages: readonly EventData[], pick: Pick): ForYou[] {
  const events = new Map(pages.flatMap(pick).map((event) => [event.id, event]));
  return [...events.values()];
}

/** Whatever list of the page they stand in. */
export const allEvents: Pick = ({ manageEvent, ...tabs }) =>
  [...Object.values(tabs), ...Object.values(manageEvent)].flat();

/** A page is what it holds: one that the back end repeats counts once. */
export const idOfPage = (page: EventData): string =>
  eventsOf([page], allEvents)
    .map(({ id }) => id)
    .join(' ');
