import { useSyncExternalStore } from 'react';
import { ask } from '@/api/ask';
import { type EventDetailsData, type EventListModel, eventDetails, eventList, type ForYou } from '@/api/events';
import type { Arguments } from '@/api/keys';
import { memberValue } from '@/core/memberValue';
import { Observable, useObservable } from '@/core/observable';
import { allEvents } from './lists/eventPages';

type Changes = Partial<EventDetailsData>;

/** What was last heard or done about each event, by its id: every list, card and page shows its events with that. */
const latest = memberValue<Readonly<Record<string, Changes>>>({});

/** Rises when the member has made or changed an event, so that the lists load anew. */
export const eventsRefresh = new Observable(0);

function keep(events: readonly (Changes & { id: string })[]): void {
  const changed = events.map((event) => [event.id, { ...latest.value[event.id], ...event }]);
  latest.set({ ...latest.value, ...Object.fromEntries(changed) });
}

/** Shows a change of an event wherever it stands. */
export const changeEvent = (id: string, changes: Changes): void => keep([{ ...changes, id }]);

/** One page of events, for a list. */
export async function loadEvents(question: Arguments<typeof eventList.keys>): Promise<EventListModel> {
  const reply = await ask(eventList, question);
  keep(allEvents(reply.data));
  return reply;
}

export async function loadEvent(id: string): Promise<EventDetailsData> {
  const { data } = await ask(eventDetails, { event_id: id });
  keep([data]);
  return data;
}

/** The event as it is now. */
export function useEvent<Event extends ForYou>(event: Event): Event {
  const changes = useSyncExternalStore(latest.subscribe, () => latest.value[event.id]);
  return { ...event, ...changes };
}

/** The events as they are now. */
export function useEvents<Event extends ForYou>(events: readonly Event[]): Event[] {
  const changes = useObservable(latest);
  return events.map((event) => ({ ...event, ...changes[event.id] }));
}
