/*
 * Checks how events are read and created when replies are damaged or get lost. The tests set up
 * the trouble for an endpoint before the request that is to meet it, then look at what comes out.
 */
import { beforeEach, expect, test } from 'vitest';
import { readable, whole } from '@/core/record';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { ask } from './ask';
import { createEvent, eventDetails, eventList } from './events';

const backend = startBackend();
beforeEach(() => signInAs(1));

const details = async (event_id: string) => (await ask(eventDetails, { event_id })).data;
const pageOf = (page: number, site_id = '', isMyVillage: '' | 1 = '') => ask(eventList, { site_id, page, isMyVillage });

test('an event that lacks what others have can be read, and hides none of them', async () => {
  backend().trouble('eventList', {
    body: { status: 1, data: { forYou: [{ id: 7, title: 'Kite' }, null], online: null } },
  });
  const { data } = await pageOf(1);
  // This also checks the list's length: the null row is dropped, and the event beside it stays.
  expect(data.forYou).toMatchObject([{ id: '7', title: 'Kite', event_organizers: [], timezone: { value: '' } }]);
  expect([data.online, data.manageEvent.goingEvent]).toEqual([[], []]);
});

test('an organiser who can’t be read hides nothing of the event, but a save would lose them', async () => {
  const asha = { id: 1, name: 'Asha' };
  // A text isn't a record, so this organiser becomes null but keeps a place in the list:
  // `readable` skips it, while `whole` refuses the list.
  backend().trouble('eventDetails', { body: { status: 1, data: { id: 7, event_organizers: ['damaged', asha] } } });
  const { event_organizers } = await details('7');
  expect(readable(event_organizers)).toMatchObject([{ name: 'Asha' }]);
  expect(() => whole(event_organizers)).toThrow();
});

test('a new event whose reply got lost is looked for on a few pages, and then the host is warned', async () => {
  const picture = new File(['…'], 'kites.png', { type: 'image/png' });
  // The empty `id` makes this a new event, so a lost reply starts a search by its texts and start.
  // A listed start of "2100-05-07 18:30:00" matches, since it begins with what is sent here.
  const event = {
    ...{ id: '', site_id: '', title: 'Kite day', description: 'Bring string', event_category: 'Meeting' },
    ...{ event_type: 'free', event_price: '', event_nature: 'online', external_link: 'https://example.com/kites' },
    ...{ start_date: '2100-05-07', start_time: '18:30', end_date: '2100-05-07', end_time: '20:00' },
    ...{ event_repeat: 'Not repeat', event_end_date: '2100-05-07', timezone_id: '19', event_organizers: [] },
    ...{ event_location: '', street_address: '', location_id: '', latitude: '', longitude: '', show_map: '0' },
    ...{ allow_attendees: '1', terms_conditions: 'None', cover_image: picture },
  };
  loseReply('/createEvent');
  const { id } = (await ask(createEvent, event)).data;
  expect(await details(id)).toMatchObject({ title: 'Kite day' });

  // The only event listed lacks the title, and `loadMore` 1 promises another page each time, so
  // the search throws after its fifth page. With `loadMore` 0 it would end on the first page as
  // not found.
  backend().trouble('eventList', { body: { status: 1, loadMore: 1, data: { forYou: [{ id: 7 }] } }, times: 5 });
  loseReply('/createEvent');
  await expect(ask(createEvent, event)).rejects.toThrow('may have arrived');
});
