import { beforeEach, expect, test } from 'vitest';
import { readable, whole } from '@/core/record';
import { signInAs, startBackend } from '@/testing/backend';
import { ask } from './ask';
import { eventDetails, eventList } from './events';

const backend = startBackend();
beforeEach(() => signInAs(1));

const details = async (event_id: string) => (await ask(eventDetails, { event_id })).data;
const pageOf = (page: number, site_id = '', isMyVillage: '' | 1 = '') => ask(eventList, { site_id, page, isMyVillage });

test('an event that lacks what others have can be read, and hides none of them', async () => {
  backend().trouble('eventList', {
    body: { status: 1, data: { forYou: [{ id: 7, title: 'Kite' }, null], online: null } },
  });
  const { data } = await pageOf(1);
  expect(data.forYou).toMatchObject([{ id: '7', title: 'Kite', event_organizers: [], timezone: { value: '' } }]);
  expect([data.online, data.manageEvent.goingEvent]).toEqual([[], []]);
});

test('an organiser who can’t be read hides nothing of the event, but a save would lose them', async () => {
  const asha = { id: 1, name: 'Asha' };
  backend().trouble('eventDetails', { body: { status: 1, data: { id: 7, event_organizers: ['damaged', asha] } } });
  const { event_organizers } = await details('7');
  expect(readable(event_organizers)).toMatchObject([{ name: 'Asha' }]);
  expect(() => whole(event_organizers)).toThrow();
});
