/*
 * Sends the app's own requests for events and for business codes to a test backend, and checks the
 * replies as the app reads them. The helpers shorten the requests that come up often. The expected
 * ids, names and counts rest on the seeded data, so a change there has to be followed here. Some
 * tests sign in as someone else, lose a reply or make the server fail, to reach the refusals and
 * the repeated sending of a form.
 */
import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { generateQrCode } from '@/api/businesses';
import {
  approveRejectAttendees,
  createEvent,
  eventAttendees,
  eventDetails,
  eventList,
  joinEvent,
  scanEventPass,
  userResponse,
} from '@/api/events';
import { numberOf } from '@/core/record';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';

const backend = startBackend();
// Tests below change the member, so each one has to start as member 1 again.
beforeEach(() => signInAs(1));

const details = async (event_id: string) => (await ask(eventDetails, { event_id })).data;
/**
 * With both filters left empty, the server gives all events that are open to the member.
 */
const pageOf = (page: number, site_id = '', isMyVillage: '' | 1 = '') => ask(eventList, { site_id, page, isMyVillage });
/**
 * The app has ids as text. Numbers make the expected lists shorter.
 */
const idsOf = (events: { id: string }[]) => events.map(({ id }) => Number(id));
/**
 * The fields of a payment for an event without a price. The amount of "0" keeps the server from
 * recording one.
 */
const free = { latitude: '0.0', longitude: '0.0', payment_transaction_id: '0', amount: '0', payment_status: '' };
/**
 * The same request joins and leaves. Only the status "not joined" means leaving.
 */
const join = (event_id: string, status = 'joined') => ask(joinEvent, { ...free, event_id, status });

test('events come five at a time, each page sorted into the lists', async () => {
  // Member 1 gets 22 events: four pages of five and a last one of two, after which there is
  // nothing more to load.
  const pages = await Promise.all([1, 2, 3, 4, 5].map((page) => pageOf(page)));
  expect(pages.map(({ loadMore }) => loadMore)).toEqual([1, 1, 1, 1, 0]);
  // Event 6 belongs to group 9, which member 1 isn't in, so it is missing here.
  expect(pages.flatMap(({ data }) => idsOf(data.forYou))).toEqual(
    Array.from({ length: 23 }, (_, index) => index + 1).filter((id) => id !== 6),
  );
  // The server sorts only the events of the page at hand. Event 7 is therefore online on page 2
  // alone, and event 23 on page 5.
  expect(pages.map(({ data }) => idsOf(data.online))).toEqual([[], [7], [], [], [23]]);
  expect(idsOf(pages[0]!.data.manageEvent.yourCreatedEvent)).toEqual([3]);

  // The village has seven events, so two pages hold them all.
  const inVillage = await Promise.all([1, 2].map((page) => pageOf(page, '', 1)));
  expect(inVillage.flatMap(({ data }) => idsOf(data.forYou))).toHaveLength(7);
  // Event 6, missing above, comes once its group is asked for.
  expect(idsOf((await pageOf(1, '9')).data.forYou)).toEqual([6]);
});

test('the whole record tells what the member may do', async () => {
  // The details come even to someone outside the group, with isGroupJoined telling the app so.
  expect(await details('6')).toMatchObject({ site_id: '9', isGroupJoined: false });
  // An event without a group counts as joined. What the server sends as null for the group and the
  // place reaches the app as empty text.
  expect(await details('7')).toMatchObject({
    site_id: '',
    isGroupJoined: true,
    cover_image_url: '',
    location: { id: '' },
  });
  // Member 1 has paid here but isn't a guest, which shows that the two are recorded apart.
  expect(await details('8')).toMatchObject({ userPaymentStatus: true, isUserAttendees: false, event_price: '400' });
  await expect(details('99')).rejects.toThrow('This event is no longer there.');
});

test('joining, leaving and answering show in the next lists', async () => {
  // The count is read first, so the check below holds whatever number of answers the event starts
  // with.
  const { totalGoing } = await details('1');
  await join('1');
  const { data } = await ask(userResponse, { event_id: '1', response_status: 'going' });
  expect(numberOf(data.totalGoing)).toBe(totalGoing + 1);
  const page = (await pageOf(1)).data;
  // Joining puts the event into goingEvent, while the answer sets userAttendStatus, so both
  // requests above are needed.
  expect(page.manageEvent.goingEvent[0]).toMatchObject({ id: '1', userAttendStatus: 'going', isUserAttendees: true });
  await join('1', 'not joined');
  expect((await details('1')).isUserAttendees).toBe(false);

  // Event 9 has a refusal of its own for joining and another for answering.
  await expect(join('9')).rejects.toThrow('This event is full.');
  await expect(ask(userResponse, { event_id: '9', response_status: 'going' })).rejects.toThrow('Answers are closed.');
  // Event 4 counts as begun and can't be left any more. Event 5 doesn't, so leaving it works.
  await expect(join('4', 'not joined')).rejects.toThrow('begun');
  await expect(join('5', 'not joined')).resolves.toBeTruthy();
});

test('the host decides on each pass once', async () => {
  // Event 3 is the one that member 1 hosts, which scanning needs.
  const scan = async (user_id: string, event_id = '3') => (await ask(scanEventPass, { event_id, user_id })).data;
  const decide = (user_id: string) => ask(approveRejectAttendees, { event_id: '3', user_id, status: '2' });
  // These three guests cover the states of a pass: approved, rejected and not yet decided.
  const states = await Promise.all(['5', '6', '4'].map((id) => scan(id)));
  expect(states.map(({ eventJoinDetails }) => eventJoinDetails.is_attendance)).toEqual(['1', '2', '0']);
  expect(states[2]).toMatchObject({
    userDetails: { name: 'Imran Shaikh' },
    paymentDetils: { transaction_amount: '100' },
  });
  expect((await decide('4')).message).toBe('Imran Shaikh is rejected.');
  // The first decision has moved the pass away from 0, so the same request fails now.
  await expect(decide('4')).rejects.toThrow('decided already');
  await expect(scan('2')).rejects.toThrow('hasn’t joined');
  // Event 1 has another host, and that is checked before the guest.
  await expect(scan('4', '1')).rejects.toThrow('Only the organiser can check passes.');

  // Event 1 shows its guests to others too. One of them has no picture, which reaches the app as
  // empty text.
  expect((await ask(eventAttendees, { event_id: '1' })).data.map(({ user }) => user.profile_url)).toContain('');
  // Member 5 is a guest of event 3, yet that isn't enough to see its list.
  await signInAs(5);
  await expect(ask(eventAttendees, { event_id: '3' })).rejects.toThrow('Only the organiser can see this list.');
});

test('a member creates events and changes their own', async () => {
  // The empty id makes this a new event. The tests below change single fields of the form.
  const form = {
    id: '',
    site_id: '',
    event_category: 'Meeting',
    title: 'Tea',
    description: 'Hot',
    event_type: 'free',
    event_location: '',
    show_map: '0',
    latitude: '',
    longitude: '',
    external_link: 'https://example.com',
    event_repeat: 'Not repeat',
    start_date: '2030-01-05',
    start_time: '18:30',
    end_date: '2030-01-05',
    end_time: '19:00',
    event_nature: 'online',
    location_id: '',
    event_end_date: '2030-01-05',
    timezone_id: '19',
    event_price: '',
    street_address: '',
    allow_attendees: '1',
    terms_conditions: 'None',
    event_organizers: [{ name: 'मीरा जोशी', email: 'meera@culture.travel', phone: '9876543212' }],
    cover_image: new File(['…'], 'tea.png'),
  };
  // The request arrives and creates the event, but the app never gets the reply and stays without
  // a connection until bringBack is called.
  const bringBack = loseReply('/createEvent', { goesDown: true });
  await expect(ask(createEvent, form)).rejects.toThrow('No connection');
  bringBack();
  // Otherwise the event would be created twice, with different words.
  await expect(ask(createEvent, { ...form, description: 'Cold' })).rejects.toThrow('has arrived after all');
  // The second try found the earlier event and stopped before sending anything, so the server has
  // one request only.
  expect(backend().received.filter(({ path }) => path === 'createEvent')).toHaveLength(1);

  const { id } = (await ask(createEvent, form)).data;
  // A request that really failed isn't mistaken for the earlier event of the same name.
  backend().trouble('createEvent', { status: 500 });
  // The changed location makes the words differ again, so a wrong match would give the other
  // message.
  await expect(ask(createEvent, { ...form, event_location: 'Town Hall' })).rejects.toThrow('went wrong');
  // The time was sent as 18:30 and comes back with seconds. The organiser's keys went through the
  // numbered form fields and back.
  expect(await details(id)).toMatchObject({
    title: 'Tea',
    start_time: '18:30:00',
    timezone: { name: 'Asia/Kolkata' },
    user: { id: '1' },
    event_organizers: [{ name: 'मीरा जोशी', email: 'meera@culture.travel' }],
  });
  // With an id the same request changes the event. It then leads the member's own events, ahead of
  // event 3.
  await ask(createEvent, { ...form, id, title: 'Coffee' });
  expect((await pageOf(1)).data.manageEvent.yourCreatedEvent[0]).toMatchObject({ id, title: 'Coffee' });

  // It would begin at 18:30 and end at 18:00 on the same day.
  await expect(ask(createEvent, { ...form, end_time: '18:00' })).rejects.toThrow('can’t end before');
  await expect(ask(createEvent, { ...form, id: '1' })).rejects.toThrow('This event isn’t yours.');
});

test('a business has a code with its address', async () => {
  const { url, business_url } = (await ask(generateQrCode, { business_id: '1' })).data;
  expect(business_url).toMatch(/business\/patel-handlooms\?business_id=1$/);
  expect(await (await fetch(url)).text()).toContain('<svg');
  // Opening the address leads to the app's start page, with the whole address encoded in the link
  // parameter.
  expect((await fetch(business_url)).headers.get('location')).toBe(`/?link=${encodeURIComponent(business_url)}`);
  await signInAs(2);
  await expect(ask(generateQrCode, { business_id: '' })).rejects.toThrow();
});
