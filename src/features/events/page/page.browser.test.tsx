import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { LocalDatabase } from '@/core/LocalDatabase';
import { MyApp } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { rootStack } from '@/navigation/PageStack';
import { locationService } from '@/platform/location';
import { signInAs, startBackend } from '@/testing/backend';
import { button, toldText } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { eventsSeed } from '../../../../backend/data/events';
import { groupsSeed } from '../../../../backend/data/groups';
import { EventDetails } from '..';

const ASHA = 1;
const ROHAN = 2;
const LAKSHMI = 5;

const backend = startBackend();
const joinings = () =>
  backend()
    .received.filter(({ operation }) => operation === 'joinEvent')
    .map(({ values }) => values);

async function open(eventId: number): Promise<void> {
  rootStack.reset(<p>Home</p>);
  rootStack.open('page', <EventDetails eventId={String(eventId)} />);
}
async function signIn(member: number): Promise<void> {
  forgetMember();
  await signInAs(member);
}

beforeEach(async () => {
  await new LocalDatabase().forgetMember();
  MyApp.hideMessage();
  await signIn(ASHA);
  rootStack.reset(null);
  await showStack();
});

test('joining and leaving show once they are accepted, whether or not the system tells the position', async () => {
  vi.spyOn(locationService, 'serviceEnabled').mockReturnValue(new Promise(() => {}));
  await open(1);
  backend().trouble('joinEvent', { body: { status: 0, message: 'This event is full.' } });
  await button('Join Event').click();
  await expect.poll(toldText).toBe('This event is full.');
  await expect.element(button('Join Event')).toBeVisible();

  await button('Join Event').click();
  await expect.element(page.getByText('You are joined this event')).toBeVisible();
  await button('Leave Event').click();
  await expect.element(button('Join Event')).toBeVisible();
  vi.restoreAllMocks();

  // It has begun.
  await open(4);
  await expect.element(button('Select Response')).toBeVisible();
  expect(button('Join Event').query()).toBeNull();
});

test('what the member does about an event holds and shows, though every reply gets lost', async () => {
  const event = () => backend().store.of(eventsSeed).find(1)!;
  await open(1);
  await expect.element(button('Join Event')).toBeVisible();
  loseReply('/userResponse');
  await button('Select Response').click();
  await button('Going').click();
  await expect.poll(toldText).toBe('Done');
  await expect.element(button('Going')).toBeVisible();
  expect(event().answers.get(ASHA)).toBe('going');

  await expect.element(page.getByText('You haven’t joined yet.')).toBeVisible();

  loseReply('/joinEvent');
  await button('Join Event').click();
  await expect.element(page.getByText('You are joined this event')).toBeVisible();
  expect(page.getByText('You haven’t joined yet.').query()).toBeNull();
  // Here even the look fails; by the next try the page knows.
  const bringBack = loseReply('/joinEvent', { goesDown: true });
  await button('Leave Event').click();
  await expect.poll(toldText).toContain('No connection');
  bringBack();
  await button('Leave Event').click();
  await expect.element(button('Join Event')).toBeVisible();
  expect(joinings().map(({ status }) => status)).toEqual(['joined', 'not joined']);
  expect(event().guests.map(({ member }) => member)).not.toContain(ASHA);
});

test('who has paid but is not registered is joined once, and never asked to pay again', async () => {
  backend().trouble('joinEvent', { body: { status: 0, message: 'Try again later.' } });
  await open(8);
  await expect.poll(toldText).toBe('Try again later.');
  rootStack.open('page', <p>Elsewhere</p>);
  await expect.element(page.getByText('Elsewhere')).toBeVisible();
  rootStack.back();
  await expect.element(button('Join Event')).toBeVisible();
  expect(joinings()).toEqual([]);
  await button('Join Event').click();
  await expect.element(page.getByText('You are joined this event')).toBeVisible();
  expect(joinings()).toEqual([expect.objectContaining({ status: 'joined', event_id: '8', amount: '0' })]);
});

test('who has joined on another phone reads so instead of paying or joining again', async () => {
  const join = (event: number) =>
    backend().store.of(eventsSeed).find(event)!.guests.push({ member: ASHA, joined: '2026-01-01', attendance: 0 });
  for (const [event, button] of [
    [1, 'Join Event'],
    [2, 'Join Event - ₹ 250'],
  ] as const) {
    await open(event);
    await expect.element(page.getByRole('button', { name: button, exact: true })).toBeVisible();
    join(event);
    await page.getByRole('button', { name: button, exact: true }).click();
    await expect.element(page.getByText('You are joined this event')).toBeVisible();
    expect(rootStack.present, 'nothing has opened').toHaveLength(2);
  }
});

test('who pays pays the price of now, not that of the page', async () => {
  await open(2);
  await expect.element(button('Join Event - ₹ 250')).toBeVisible();
  backend().store.of(eventsSeed).find(2)!.fields.event_price = '300';
  await button('Join Event - ₹ 250').click();
  await expect.element(page.getByText('Rs. 300')).toBeVisible();
  expect(backend().received.at(-1)!.values).toMatchObject({ event_id: '2', event_price: '300' });
});

test('an event of a group is for its members: others are led to the group, and nothing else closes', async () => {
  await open(6);
  await expect.poll(toldText).toContain('Group not joined.');
  await expect.element(page.getByRole('heading', { name: 'Founders Table' })).toBeVisible();
  rootStack.back();
  await expect.element(page.getByText('Home')).toBeVisible();

  // The copy on the device says that they haven't joined, but by now they have.
  const { groups } = backend().store.of(groupsSeed);
  groups.find(({ id }) => id === 9)!.members.push({ member: ASHA, since: '2026-01-01' });
  await open(6);
  await expect.element(page.getByRole('heading', { name: 'Founders’ dinner' })).toBeVisible();
});

test('the host checks passes and changes the event, sees hidden guests, but neither joins nor answers it', async () => {
  const guests = button('Attendees List of attendees in this event.');
  await open(3);
  await expect.element(button('Scan Pass')).toBeVisible();
  await expect.element(button('Update')).toBeVisible();
  await expect.element(button('Select Response')).not.toBeInTheDocument();
  await guests.click();
  await expect.element(button('Imran Shaikh')).toBeVisible();

  await signIn(LAKSHMI);
  await open(3);
  await expect.element(button('Select Response')).toBeVisible();
  await expect.element(guests).not.toBeInTheDocument();
  await open(2);
  await expect.element(guests).toBeVisible();

  await signIn(ROHAN);
  await open(9);
  await expect.element(button('Scan Pass')).not.toBeInTheDocument();
});

test('an event that lacks nearly everything can be read', async () => {
  backend().store.of(eventsSeed).find(7)!.fields.start_time = '';
  await open(7);
  await expect.element(page.getByRole('heading', { name: '<b>Kite</b> & Co' })).toBeVisible();
  await expect.element(button('https://example.com/kites')).toBeVisible();
  await expect.element(page.getByText('0000')).not.toBeInTheDocument();
  await expect.element(page.getByText('Organizers')).not.toBeInTheDocument();
});
