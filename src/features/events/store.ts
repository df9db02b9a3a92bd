import { ask } from '@/api/ask';
import { type EventDetailsData, type EventListModel, eventDetails, eventList } from '@/api/events';
import type { Arguments } from '@/api/keys';
import { RequestFailed } from '@/api/transport';
import { latestOf } from '@/core/latest';
import { Refresh } from '@/core/Refresh';
import { allEvents } from './lists/eventPages';

const { keep, useOne, useAll } = latestOf<EventDetailsData>();

/** Return events with their newest values, whichever list or page has loaded these. */
export { useAll as useEvents, useOne as useEvent };

/** Raised when the member has made or changed an event, so that the lists load anew. */
export const eventsRefresh = new Refresh();

/** Changes an event wherever it is shown. */
export const changeEvent = (id: string, changes: Partial<EventDetailsData>): void => keep([{ ...changes, id }]);

/** Loads one page of a list of events. */
export async function loadEvents(
  question: Arguments<typeof eventList.keys>,
  operation = eventList,
): Promise<EventListModel> {
  const asked = performance.now();
  const reply = await ask(operation, question);
  keep(allEvents(reply.data), asked);
  return reply;
}

export async function loadEvent(id: string): Promise<EventDetailsData> {
  const asked = performance.now();
  const { data } = await ask(eventDetails, { event_id: id });
  // The form to edit the event would show an empty record, and save it.
  if (data.id === '') throw new RequestFailed('reply');
  keep([data], asked);
  return data;
}
