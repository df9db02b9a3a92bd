import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { noteBegun } from '@/core/begunPayments';
import { LocalDatabase } from '@/core/LocalDatabase';
import { MyApp } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { spoken } from '@/core/spoken';
import { joinPaidEvents } from '@/features/payments/shared';
import { rootStack } from '@/navigation/PageStack';
import { download } from '@/platform/download';
import { locationService } from '@/platform/location';
import { openPayPage, type PayPageEnd } from '@/platform/payPage';
import { payByUpi } from '@/platform/upi';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { button, toldText } from '@/testing/openPage';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { eventsSeed } from '../../../../backend/data/events';
import { groupsSeed } from '../../../../backend/data/groups';
import { paymentsSeed } from '../../../../backend/data/payments';
import { EventDetails } from '..';
import { changeEvent } from '../store';

vi.mock('@/platform/download', { spy: true });
vi.mock('@/platform/payPage', { spy: true });
vi.mock('@/platform/upi', { spy: true });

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
  expect(spoken.value.text).toBe('You have joined this event.');
  await button('Leave Event').click();
  await expect.element(button('Join Event')).toBeVisible();
  expect(spoken.value.text).toBe('You have left this event.');
  vi.restoreAllMocks();

  // This event has begun.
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
  // Without a connection, the app can't ask either whether the change was made. The next try does.
  const bringBack = loseReply('/joinEvent', { goesDown: true });
  await button('Leave Event').click();
  await expect.poll(toldText).toContain('No connection');
  bringBack();
  await button('Leave Event').click();
  await expect.element(button('Join Event')).toBeVisible();
  expect(joinings().map(({ status }) => status)).toEqual(['joined', 'not joined']);
  expect(event().guests.map(({ member }) => member)).not.toContain(ASHA);
});

test('a guest who answers that they aren’t coming reads that they are still expected', async () => {
  const event = backend().store.of(eventsSeed).find(1)!;
  const join = () => event.guests.push({ member: ASHA, joined: '2026-01-01', attendance: 0 });
  join();
  event.answers.set(ASHA, 'going');
  await open(1);
  await button('Going').click();
  await button('Not Going').click();
  await expect.element(page.getByText('Tap “Leave Event” if you aren’t coming.')).toBeVisible();
  await button('Leave Event').click();
  await expect.element(button('Join Event')).toBeVisible();
  expect(page.getByText('guests’ list').query()).toBeNull();

  join();
  event.fields.event_type = 'paid';
  event.payments.set(ASHA, { payment_on: '', transaction_id: '', transaction_amount: '300', order_id: '' });
  await open(1);
  await expect.element(page.getByText('Please tell the organisers if you aren’t coming.')).toBeVisible();
  event.fields.event_type = 'free';
  await open(1);
  await expect.element(page.getByText('Free', { exact: true })).toBeVisible();
  expect(button('Leave Event').query()).toBeNull();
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
  // The second event costs something, and the app can't take the money any more.
  await expect.element(page.getByText('Please ask the organisers about the payment.')).toBeVisible();
});

test('a stored page is up to date again once the member could join', async () => {
  await open(1);
  await expect.element(button('Join Event')).toBeVisible();
  backend().trouble('eventDetails', { status: 500 });
  await open(1);
  const old = page.getByText('This may be out of date.');
  await expect.element(old).toBeVisible();
  await button('Join Event').click();
  await expect.element(page.getByText('You are joined this event')).toBeVisible();
  expect(old.query()).toBeNull();
});

test('who pays pays the price of now, not that of the page', async () => {
  await open(2);
  await expect.element(button('Join Event - ₹ 250')).toBeVisible();
  backend().store.of(eventsSeed).find(2)!.fields.event_price = '300';
  await button('Join Event - ₹ 250').click();
  await expect.element(page.getByText('Rs. 300')).toBeVisible();
  expect(sent('payg_payment_android')[0]!.values).toMatchObject({ event_id: '2', event_price: '300' });
});

test('nobody joins at an old time or price: the page shows the new ones first', async () => {
  const { fields } = backend().store.of(eventsSeed).find(1)!;
  const changed = () => expect.poll(toldText).toContain('This event has changed.');
  await open(1);
  await expect.element(button('Join Event')).toBeVisible();
  Object.assign(fields, { event_type: 'paid', event_price: '150' });
  await button('Join Event').click();
  await changed();
  await expect.element(button('Join Event - ₹ 150')).toBeVisible();

  MyApp.hideMessage();
  Object.assign(fields, { start_date: '2100-01-05', end_date: '2100-01-05' });
  await button('Join Event - ₹ 150').click();
  await changed();
  await expect.element(page.getByText('05-Jan-2100').first()).toBeVisible();
  expect(rootStack.present, 'no checkout has opened').toHaveLength(2);
  expect(joinings()).toEqual([]);
});

test('nobody pays for an event that has moved, become free or begun since its checkout opened', async () => {
  const { fields } = backend().store.of(eventsSeed).find(2)!;
  const begun = { start_date: '2020-01-05', end_date: '2020-01-05' };
  for (const [change, news] of [
    [{ event_location: 'Hill station' }, 'This event has changed.'],
    [{ event_type: 'free', event_price: '' }, 'This event has changed.'],
    [begun, 'This event has begun already.'],
  ] as const) {
    const before = { ...fields };
    await open(2);
    await button('Join Event - ₹ 250').click();
    await expect.element(button('Sample Pay')).toBeVisible();
    Object.assign(fields, change);
    vi.setSystemTime(Date.now() + 60_000);
    await button('Sample Pay').click();
    await expect.poll(toldText).toContain(news);
    await expect.poll(() => rootStack.present.length).toBe(2);
    vi.useRealTimers();
    Object.assign(fields, before);
    MyApp.hideMessage();
  }
  expect(payByUpi).not.toHaveBeenCalled();
});

test('who has cancelled a payment sees what has changed about the event before they pay after all', async () => {
  const { fields } = backend().store.of(eventsSeed).find(2)!;
  const before = { ...fields };
  for (const [end, next, last] of [
    ['closed', 'Continue', 'Open the payment page'],
    ['left', 'Pay 250 ₹', 'Sample Pay'],
  ] as const) {
    await open(2);
    await button('Join Event - ₹ 250').click();
    const ended = Promise.resolve<PayPageEnd>(end);
    vi.mocked(openPayPage).mockReturnValueOnce({ ended, focus: () => {}, close: () => {} });
    await button('PAY').click();
    await expect.element(button(next)).toBeVisible();
    fields.event_location = 'Hill station';
    vi.setSystemTime(Date.now() + 60_000);
    await button(next).click();
    await button(last).click();
    await expect.poll(() => rootStack.present.length).toBe(2);
    await expect.poll(toldText).toContain('This event has changed.');
    vi.useRealTimers();
    Object.assign(fields, before);
    MyApp.hideMessage();
  }
  expect(payByUpi).not.toHaveBeenCalled();
});

test('who has paid for an event that is full or over reads what to do', async () => {
  const full = { body: { status: 0, message: 'This event is full.' } };
  backend().trouble('joinEvent', full);
  await open(8);
  const note = page.getByText('You have paid for this event, but haven’t joined it.');
  await expect.element(note).toBeVisible();

  const past = { start_date: '2020-01-05', end_date: '2020-01-05' };
  Object.assign(backend().store.of(eventsSeed).find(8)!.fields, past);
  await open(8);
  await expect.element(page.getByText('05-Jan-2020').first()).toBeVisible();
  await expect.element(note).toBeVisible();
  expect(joinings()).toEqual([]);
});

test('that the member has joined is stored for the door, though an older reply comes after it', async () => {
  const stored = async () => JSON.parse((await new LocalDatabase().getEvent('2')) || '{}');
  const change = (is: boolean) => {
    changeEvent('2', { isUserAttendees: is });
    changeEvent('2', { userPaymentStatus: is });
  };
  const reply = holdReply('/eventDetails');
  await open(2);
  await expect.poll(() => sent('eventDetails')).toHaveLength(1);
  change(true);
  await reply();
  await expect.poll(stored).toMatchObject({ id: '2', isUserAttendees: true, userPaymentStatus: true });
  change(false);
  await expect.poll(stored).toMatchObject({ isUserAttendees: false, userPaymentStatus: false });
});

test('the pass has the date of now, not that of the page', async () => {
  await Pref.setString(Pref.userId, String(ASHA));
  const event = backend().store.of(eventsSeed).find(1)!;
  event.guests.push({ member: ASHA, joined: '2026-01-01', attendance: 0 });
  await open(1);
  await expect.element(button('Collect Pass').first()).toBeVisible();
  Object.assign(event.fields, { start_date: '2100-01-05', end_date: '2100-01-05' });
  await button('Collect Pass').first().click();
  await expect.element(page.getByRole('region', { name: 'Event pass' }).getByText('05-Jan-2100')).toBeVisible();
});

test('while a payment is on its way, the page says so, and who has paid joins', async () => {
  const { order, settle } = backend().store.of(paymentsSeed);
  const { id } = order({ kind: 'event', item: 2, member: ASHA, amount: '250' });
  settle(id, 'later', 'UPI');
  await noteBegun({ type: 'event', id: `2/${id}` }, { order_id: String(id) });
  const note = page.getByText('Your payment hasn’t arrived yet.');
  await open(2);
  await expect.element(note).toBeVisible();
  settle(id, 'declined', 'UPI');
  await joinPaidEvents();
  expect(toldText()).toContain('has failed, so you haven’t joined.');
  await expect.element(note).not.toBeInTheDocument();

  settle(id, 'paid', 'UPI');
  await noteBegun({ type: 'event', id: `2/${id}` }, { order_id: String(id) });
  await open(2);
  await expect.element(page.getByText('You are joined this event')).toBeVisible();
  expect(note.query()).toBeNull();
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

test('a guest who has left the group still has their pass and can leave the event, but not join it again', async () => {
  backend().store.of(eventsSeed).find(6)!.guests.push({ member: ASHA, joined: '2026-01-01', attendance: 0 });
  await open(6);
  await expect.element(button('Collect Pass').first()).toBeVisible();
  await button('Leave Event').click();
  await page.getByRole('button', { name: /^Join Event/ }).click();
  await expect.poll(toldText).toContain('Group not joined.');
  await expect.element(page.getByRole('heading', { name: 'Founders Table' })).toBeVisible();
  expect(joinings().map(({ status }) => status)).toEqual(['not joined']);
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

test('an online event names no venue, and stands in the calendar by its own time zone', async () => {
  const { fields } = backend().store.of(eventsSeed).find(7)!;
  const venue = {
    event_location: 'Town hall',
    street_address: 'Park Road',
    latitude: '23',
    longitude: '72',
    show_map: '1',
  };
  Object.assign(fields, venue, { timezone_id: '7', start_date: '2100-01-05' });
  await open(7);
  await button('Add to calendar').click();
  await expect.poll(() => vi.mocked(download).mock.lastCall).toBeTruthy();
  const entry = await vi.mocked(download).mock.lastCall![0].text();
  expect(entry).toContain('DTSTART:21000105T210000Z');
  expect(entry).not.toContain('Park Road');
  expect(page.getByText('Town hall').query()).toBeNull();
  expect(page.getByText('Park Road').query()).toBeNull();
});

test('an event that lacks nearly everything can be read', async () => {
  backend().store.of(eventsSeed).find(7)!.fields.start_time = '';
  await open(7);
  await expect.element(page.getByRole('heading', { name: '<b>Kite</b> & Co' })).toBeVisible();
  await expect.element(button('https://example.com/kites')).toBeVisible();
  await expect.element(page.getByText('0000')).not.toBeInTheDocument();
  await expect.element(page.getByText('Organizers')).not.toBeInTheDocument();
});
