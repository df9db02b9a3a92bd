import { beforeEach, expect, test, vi } from 'vitest';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { MyApp } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { choosePhotos } from '@/platform/photos';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { said } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { groupsSeed } from '../../../../backend/data/groups';
import { EditGroupDetails } from './EditGroupDetails';

vi.mock(import('@/platform/photos'), { spy: true });
const backend = startBackend();
beforeEach(() => MyApp.hideMessage());

const stored = (id: number) =>
  backend()
    .store.of(groupsSeed)
    .groups.find((group) => group.id === id)!;

async function openSettings(member: number, id: number) {
  await signInAs(member);
  rootStack.reset(<p>group</p>);
  rootStack.open('page', <EditGroupDetails groupId={String(id)} />);
  const screen = await showStack();
  return {
    screen,
    tap: (name: string) => screen.getByRole('button', { name, exact: true }).click(),
    open: (name: string) => screen.getByRole('tab', { name, exact: true }).click(),
  };
}

test('a save from any tab checks all of them, and closes only once the back end has agreed', async () => {
  const { screen, tap, open } = await openSettings(1, 5);
  await screen.getByLabelText('Group (Site) Name').fill('');
  await tap('Remove: Photo 1 of 3');
  await tap('Remove: Photo 2 of 2');
  await open('Social Profiles');
  await screen.getByLabelText('LinkedIn page').fill('linkedin.com/weavers');
  await open('Privacy');

  await tap('Save');
  await said('Group name should not be blank');
  await expect.element(screen.getByLabelText('Group (Site) Name')).toHaveFocus();
  await screen.getByLabelText('Group (Site) Name').fill('Weavers');
  await tap('Save');
  await said('Please enter valid linkedin URL');
  await screen.getByLabelText('LinkedIn page').fill('');
  await open('Contact Details');
  await screen.getByLabelText('Contact Number').fill('98765');
  await tap('Save');
  await said('Please enter a valid mobile number');
  await screen.getByLabelText('Contact Number').fill('');
  expect(sent('createOrUpdateSite')).toEqual([]);

  backend().trouble('createOrUpdateSite', { body: { status: 0, message: 'Not today' } });
  await tap('Save');
  await said('Not today');
  rootStack.back();
  await tap('Cancel');
  expect(rootStack.present).toHaveLength(2);
  await tap('Save');
  await expect.poll(() => rootStack.present).toHaveLength(1);
  expect(sent('createOrUpdateSite').at(-1)!.values).toMatchObject({
    id: '5',
    visibility: 'true',
    is_enable_request: 'true',
    is_post_moderate: '1',
    is_security_code: '0',
    mobile_no: '',
    pincode: '380001',
    location_id: '1',
    delete_image_ids: '[500, 502]',
    is_idcard_enable: '1',
  });
  expect(stored(5)).toMatchObject({ name: 'Weavers', covers: [{ id: 501 }], socials: { linkedin: '' } });
});

test.each([true, false])('the rules of a group stay as they are unless they are touched: %s', async (isOn) => {
  const rules = { takesRequests: isOn, isModerated: isOn, wantsCode: isOn, wantsDocument: isOn, hasCards: isOn };
  Object.assign(stored(5), rules);
  const { screen, tap } = await openSettings(1, 5);
  await screen.getByLabelText('Write Description').fill('Come and spin');
  await tap('Save');
  await expect.poll(() => rootStack.present).toHaveLength(1);
  expect(stored(5)).toMatchObject({ ...rules, description: 'Come and spin', visibility: 'Private' });
});

test('what was saved on another device meanwhile stays, and so does what this form would refuse', async () => {
  const group = stored(5);
  group.contact = { ...group.contact!, mobile_no: '98765' };
  group.link = 'looms';
  const { screen, tap, open } = await openSettings(1, 5);
  await screen.getByLabelText('Write Description').fill('Come and spin. '.repeat(200));
  await open('Social Profiles');
  await screen.getByLabelText('LinkedIn page').fill('https://linkedin.com/weavers');
  const elsewhere = { name: 'Weavers’ Guild', hasCards: false, visibility: 'Private' as const };
  const picture = { id: 777, path: group.covers[0]!.path };
  Object.assign(group, elsewhere, { socials: { ...group.socials, facebook: 'https://facebook.com/guild' } });
  group.covers.push(picture);
  group.logo = picture.path;

  backend().trouble('getSite', { status: 500 });
  await tap('Save');
  await said('Something went wrong. Please try again.');
  expect(sent('createOrUpdateSite')).toEqual([]);
  await tap('Save');
  await expect.poll(() => rootStack.present).toHaveLength(1);
  expect(stored(5)).toMatchObject({
    ...elsewhere,
    description: 'Come and spin. '.repeat(200),
    link: 'looms',
    socials: { facebook: 'https://facebook.com/guild', linkedin: 'https://linkedin.com/weavers' },
    contact: { mobile_no: '98765' },
    covers: { length: 4 },
  });
});

test('a group abroad can have another pincode of its country', async () => {
  await signInAs(1);
  const { data } = await ask(getSite, { id: '5' });
  const contact = { ...data.contact, country: 'Nepal', pincode: '44600' };
  backend().trouble('getSite', { body: { status: 1, message: '', data: { ...data, contact } } });
  const { screen, tap, open } = await openSettings(1, 5);
  await open('Contact Details');
  await screen.getByLabelText('Pincode').fill('33700');
  await tap('Save');
  // The sample data has its old pincode again, as if another device had saved that.
  await tap('Replace');
  await expect.poll(() => sent('createOrUpdateSite').map(({ values }) => values.pincode)).toEqual(['33700']);
});

test.each(['', 'Come and spin'])(
  'a new cover is added once, though a reply got lost, beside one of another device; then typed: "%s"',
  async (text) => {
    const { screen, tap } = await openSettings(1, 5);
    vi.mocked(choosePhotos).mockResolvedValueOnce([new File(['picture'], 'photo.jpg')]);
    await tap('Click here to upload - cover');
    await tap('Take Image From Gallery');
    const bringBack = loseReply('/createOrUpdateSite', { goesDown: true });
    await tap('Save');
    await said('No connection. Please check your internet and try again.');
    stored(5).covers.push({ id: 777, path: stored(5).covers[0]!.path });
    bringBack();
    if (text) await screen.getByLabelText('Write Description').fill(text);
    await tap('Save');
    await expect.poll(() => rootStack.present).toHaveLength(1);
    expect(stored(5).description).toContain(text);
    expect(stored(5).covers.map(({ id }) => id)).toEqual([500, 501, 502, expect.any(Number), 777]);
  },
);

test('a new cover that never left is sent, though another device has added one meanwhile', async () => {
  const { tap } = await openSettings(1, 5);
  vi.mocked(choosePhotos).mockResolvedValueOnce([new File(['picture'], 'photo.jpg')]);
  await tap('Click here to upload - cover');
  await tap('Take Image From Gallery');
  const { fetch } = globalThis;
  let isDown = false;
  globalThis.fetch = async (input, init) => {
    isDown ||= new Request(input).url.endsWith('/createOrUpdateSite');
    if (isDown) throw new TypeError('Failed to fetch');
    return fetch(input, init);
  };
  await tap('Save');
  await said('No connection. Please check your internet and try again.');
  globalThis.fetch = fetch;
  stored(5).covers.push({ id: 777, path: stored(5).covers[0]!.path });
  await tap('Save');
  await expect.poll(() => rootStack.present).toHaveLength(1);
  expect(stored(5).covers.map(({ id }) => id)).toEqual([500, 501, 502, 777, expect.any(Number)]);
});

test('a public group can become private, and needs a logo', async () => {
  const { screen, tap, open } = await openSettings(7, 8);
  await open('Privacy');
  await expect.element(screen.getByLabelText('Join Request')).not.toBeInTheDocument();
  await screen.getByRole('combobox', { name: 'Privacy' }).selectOptions('Private');
  await expect.element(screen.getByLabelText('Join Request')).not.toBeChecked();
  await screen.getByLabelText('Join Request').click();
  await tap('Save');
  await said('Group Logo cannot be blank');
  rootStack.back();
  await tap('Cancel');
  expect(sent('createOrUpdateSite')).toEqual([]);
  expect(stored(8)).toMatchObject({ logo: null, visibility: 'Public' });
});

test('nobody makes a group private for good without having been asked', async () => {
  const { screen, tap, open } = await openSettings(5, 6);
  await open('Privacy');
  await screen.getByRole('combobox', { name: 'Privacy' }).selectOptions('Private');
  await tap('Save');
  await expect.element(screen.getByText(/private for good/)).toBeVisible();
  expect(sent('createOrUpdateSite')).toEqual([]);
  await tap('Make Private');
  await expect.poll(() => stored(6).visibility).toBe('Private');
});

test('a logo that can’t be had is asked for again', async () => {
  const realFetch = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    if (new Request(input).url.includes('/api/')) return realFetch(input, init);
    throw new TypeError('No connection');
  };
  const { tap, screen } = await openSettings(1, 32);
  await expect.element(screen.getByText(/could not be loaded/)).toBeInTheDocument();
  await tap('Save');
  await said('Group Logo cannot be blank');
  globalThis.fetch = realFetch;
  await tap('Retry');
  await expect.element(screen.getByText(/could not be loaded/)).not.toBeInTheDocument();
  await tap('Save');
  await expect.poll(() => rootStack.present).toHaveLength(1);
});
