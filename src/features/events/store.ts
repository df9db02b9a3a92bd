import { ask } from '@/api/ask';
import { type EventDetailsData, type EventListModel, eventDetails, eventList } from '@/api/events';
import type { Arguments } from '@/api/keys';
import { RequestFailed } from '@/api/transport';
import { LocalDatabase } from '@/core/LocalDatabase';
import { latestOf } from '@/core/latest';
import { Refresh } from '@/core/Refresh';
import { isObject } from '@/core/record';
import { allEvents } from './lists/eventPages';

const database = new LocalDatabase();
const { keep, withNewest, useOne, useAll } = latestOf<EventDetailsData>();

/** Return events with their newest values, whichever list or page has loaded these. */
export { useAll as useEvents, useOne as useEvent };

/** Raised when the member has made or changed an event, so that the lists load anew. */
export const eventsRefresh = new Refresh();

/** Changes an event wherever it is shown, and on the device: at the door there may be no connection. */
export function changeEvent(id: string, changes: Partial<EventDetailsData>): void {
  keep([{ ...changes, id }]);
  void changeCopy(id).catch(() => {});
}

async function changeCopy(id: string): Promise<void> {
  const copy = await database.getEvent(id);
  const event: unknown = copy && JSON.parse(copy);
  if (isObject(event)) storeEvent({ ...event, id });
}

/** Stores an event on the device. What has been changed since it was loaded stays changed. */
export const storeEvent = (event: { id: string }): void =>
  void database.addEvent(event.id, JSON.stringify(withNewest(event)));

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
