import { beforeEach, expect, test, vi } from 'vitest';
import { MyApp } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { takePhoto } from '@/platform/photos';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { openPage, said } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { eventsSeed } from '../../../../backend/data/events';
import { uploadsSeed } from '../../../../backend/files';
import { EventDetails } from '..';
import { eventsRefresh } from '../shared';
import { CreateGroupEvent } from './CreateGroupEvent';
import { UpdateGroupEvent } from './UpdateGroupEvent';

vi.mock('@/platform/photos', async (original) => ({
  ...(await original<typeof import('@/platform/photos')>()),
  takePhoto: vi.fn(),
}));

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  vi.mocked(takePhoto).mockResolvedValue(new File(['picture'], 'photo.jpg'));
  await signInAs(1);
});

const events = () => backend().store.of(eventsSeed);

async function openForm(form: React.ReactNode) {
  const { screen, tap, closed } = await openPage(form);
  const pickCover = async (name: string) => {
    await tap(name);
    await tap('From Gallery');
  };
  return { screen, tap, pickCover, closed };
}

const openEdit = (id: string) => openForm(<UpdateGroupEvent eventId={id} />);

test('an event is created once all is told, also after a refusal and without a position', async () => {
  vi.spyOn(navigator.geolocation, 'getCurrentPosition').mockReturnValue(undefined);
  const { screen, tap, pickCover } = await openForm(<CreateGroupEvent siteId="6" />);
  await tap('Submit');
  await said('Select event cover photo');
  await expect.element(screen.getByText('Event name is required')).toBeVisible();
  await expect.element(screen.getByText('Event Category is Required')).toBeVisible();
  await expect.element(screen.getByText('Please add at least one organiser')).toBeVisible();
  await pickCover('Add cover *');
  await screen.getByLabelText('Event Name *').fill('Kite day');
  await screen.getByLabelText('Description *').fill('Wind and string');
  await screen.getByLabelText('Event category').selectOptions('Meeting');
  await screen.getByRole('group', { name: 'Start event' }).getByLabelText('Start event').fill('2100-05-07');
  await screen.getByRole('group', { name: 'Start event' }).getByLabelText('Time').fill('18:30');
  await screen.getByRole('group', { name: 'End event' }).getByLabelText('Time').fill('18:00');
  await screen.getByLabelText('Terms & Conditions').fill('Bring your own kite');
  await tap('Submit');
  await said('Please select end date after date of start event.');
  await screen.getByRole('group', { name: 'End event' }).getByLabelText('Time').fill('20:00');
  await tap('Submit');
  await said('Registration or event link required');
  await screen.getByLabelText('Registration or Event Link').fill('example.com/kites');
  await tap('Submit');
  await said('URL is not valid. Please use http or https with URL.');
  await screen.getByLabelText('Registration or Event Link').fill('https://example.com/kites');
  await tap('Submit');
  await said('Please add at least one organiser');

  await tap('Add new');
  await screen.getByLabelText('Organizer Name').fill('मीरा जोशी 2');
  await screen.getByLabelText('Organizer email').fill('meera@culture.travel');
  await screen.getByLabelText('Organizer Mobile').fill('+91 98765-43210');
  await tap('Submit');
  await said('Enter Correct Organizer Name');
  await screen.getByLabelText('Organizer Name').fill('मीरा जोशी');
  await tap('Submit');
  await expect.element(screen.getByLabelText('Organizer Name')).not.toBeInTheDocument();
  expect(sent('createEvent')).toEqual([]);

  backend().trouble('createEvent', { body: { status: 0, message: 'Not today' } });
  await tap('Submit');
  await said('Not today');
  rootStack.back();
  await tap('Cancel');
  const refreshes = eventsRefresh.value;
  const bringBack = loseReply('/createEvent', { goesDown: true });
  await tap('Submit');
  await said('No connection. Please check your internet and try again.');
  bringBack();
  await tap('Submit');
  await expect.poll(() => eventsRefresh.value).toBe(refreshes + 1);
  await expect.element(screen.getByRole('heading', { name: 'Kite day' })).toBeVisible();
  expect(sent('createEvent')).toHaveLength(1);
  expect(sent('createEvent')[0]!.values).toMatchObject({
    id: '',
    site_id: '6',
    title: 'Kite day',
    event_category: 'Meeting',
    event_type: 'free',
    event_price: '',
    start_date: '2100-05-07',
    start_time: '18:30',
    end_date: '2100-05-07',
    end_time: '20:00',
    event_repeat: 'Not repeat',
    event_end_date: '2100-05-07',
    timezone_id: '19',
    event_nature: 'online',
    show_map: '0',
    location_id: '',
    'event_organizers[0][name]': 'मीरा जोशी',
    'event_organizers[0][phone]': '9876543210',
  });
  expect(rootStack.present).toHaveLength(2);
});

test('an edit keeps what it doesn’t change or doesn’t know', async () => {
  const event = events().find(3)!;
  Object.assign(event.fields, { event_category: 'Workshop', event_repeat: 'Fortnightly', timezone_id: '7' });
  const before = structuredClone({ ...event.fields, organizers: event.organizers });
  const { screen, tap, closed } = await openEdit('3');
  await screen.getByLabelText('Event Name *').fill('Loom day');
  await screen.getByRole('button', { name: 'America/New_York' }).click();
  await tap('Asia/Dubai (GMT+04:00)');
  await expect.element(screen.getByRole('button', { name: 'Asia/Dubai (GMT+04:00) - Time zone' })).toBeVisible();
  await tap('Submit');
  await expect.poll(() => closed.mock.calls).toEqual([['update']]);
  const { organizers, ...fields } = before;
  expect(events().find(3)).toMatchObject({
    fields: { ...fields, title: 'Loom day', timezone_id: '16' },
    organizers,
    group: 6,
  });
});

test('of the places that share a pincode, the form names the chosen one', async () => {
  const { screen, tap } = await openEdit('3');
  await screen.getByLabelText('Pincode *').click();
  await screen.getByPlaceholder('Enter pincode here').last().fill('380001');
  await tap('Khadia, Ahmedabad, Gujarat, India');
  await expect.element(screen.getByLabelText('Pincode *')).toHaveValue('Khadia, Ahmedabad, Gujarat, India');
});

test('a place found in another city needs another pincode', async () => {
  const { screen, tap } = await openEdit('3');
  const find = async (text: string, name: string) => {
    await tap('Search');
    await screen.getByPlaceholder('Search place here').fill(text);
    await screen.getByText(name, { exact: true }).click();
  };
  await find('Sabar', 'Sabarmati Ashram');
  await expect
    .element(screen.getByLabelText('Street Address *'))
    .toHaveValue('Sabarmati Ashram, Ahmedabad, Gujarat, India');
  await expect.element(screen.getByLabelText('Pincode *')).not.toHaveValue('');
  await find('Hawa', 'Hawa Mahal');
  await expect.element(screen.getByLabelText('Pincode *')).toHaveValue('');
  await tap('Submit');
  await said('Please enter a pincode of 6 digits');
});

test('an edit begins with what others have saved meanwhile, and can be sent again', async () => {
  const { screen, tap, closed } = await openPage(<EventDetails eventId="3" />);
  await expect.element(screen.getByRole('button', { name: 'Update' })).toBeVisible();
  events().find(3)!.fields.description = 'Bring wool.';
  await tap('Update');
  await screen.getByLabelText('Event Name *').fill('Wool day');
  loseReply('/createEvent');
  await tap('Submit');
  await said('No connection. Please check your internet and try again.');
  await tap('Submit');
  await expect.element(screen.getByRole('heading', { name: 'Wool day' })).toBeVisible();
  expect(events().find(3)!.fields).toMatchObject({ title: 'Wool day', description: 'Bring wool.' });
  expect(closed).not.toHaveBeenCalled();
});

test('what has been saved on another device meanwhile stays, and nothing is sent while nobody knows it', async () => {
  const event = events().find(3)!;
  const { screen, tap, closed } = await openEdit('3');
  await screen.getByLabelText('Event Name *').fill('Wool day');
  await screen.getByLabelText('Street Address *').fill('Athwa Lines, Surat');
  const schedule = { start_date: '2100-05-07', end_date: '2100-05-07', event_end_date: '2100-05-07' };
  const elsewhere = { description: 'Bring wool.', event_location: 'Old mill', event_nature: 'online' };
  Object.assign(event.fields, schedule, elsewhere);
  const uploads = backend().store.of(uploadsSeed);
  event.cover = uploads.keep(new File(['<svg><!-- New --></svg>'], 'new.svg'));
  backend().trouble('eventDetails', { status: 500 });
  await tap('Submit');
  await said('Something went wrong. Please try again.');
  await tap('Submit');
  await expect.element(screen.getByText('Another device has changed this meanwhile: “Online”.')).toBeVisible();
  expect(sent('createEvent')).toEqual([]);
  loseReply('/createEvent');
  await tap('Replace');
  await said('No connection. Please check your internet and try again.');
  await screen.getByLabelText('Event Name *').fill('Loom workshop');
  await tap('Submit');
  await expect.poll(() => closed.mock.calls).toEqual([['update']]);
  expect(events().find(3)!.fields).toMatchObject({
    ...schedule,
    title: 'Loom workshop',
    description: 'Bring wool.',
    event_nature: 'offline',
    event_location: 'Patel Handlooms',
    street_address: 'Athwa Lines, Surat',
    latitude: '0.0',
  });
  expect(await uploads.find(event.cover!)!.text()).toContain('New');
});

test('an organiser taken out here goes, and one added on another device stays', async () => {
  const event = events().find(3)!;
  const [host] = event.organizers;
  const { tap, closed } = await openEdit('3');
  await tap(`Delete: ${host!.name}`);
  await tap('Delete');
  const added = { name: 'Bina', email: 'bina@example.com', phone: '9876512345' };
  event.organizers.push(added);
  await tap('Submit');
  await expect.poll(() => closed.mock.calls).toEqual([['update']]);
  expect(events().find(3)!.organizers).toEqual([added]);
});

test('an event without an end keeps none, and a cover that can’t be had is asked for', async () => {
  Object.assign(events().find(7)!, { host: 1 });
  Object.assign(events().find(7)!.fields, { description: 'Kites', terms_conditions: 'None' });
  const { tap, pickCover, closed } = await openEdit('7');
  await tap('Submit');
  await said('Select event cover photo');
  await pickCover('Add cover *');
  await tap('Submit');
  await expect.poll(() => closed.mock.calls).toEqual([['update']]);
  expect(events().find(7)!.fields).toMatchObject({ end_date: '0000-00-00', end_time: '' });
});
