import { beforeEach, expect, test, vi } from 'vitest';
import { ask } from '@/api/ask';
import { type BusinessDataList, getBusinessDetails } from '@/api/businesses';
import { giveUpWaiting, MyApp, messages, overlays } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { locationService } from '@/platform/location';
import { choosePhotos } from '@/platform/photos';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { holdReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { directorySeed } from '../../../../backend/data/directory';
import { EditBusinessProfileScreen } from '..';

vi.mock('@/platform/photos', async (original) => ({
  ...(await original<typeof import('@/platform/photos')>()),
  choosePhotos: vi.fn(),
}));

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  await signInAs(1);
  vi.spyOn(locationService, 'permission').mockResolvedValue('granted');
  vi.spyOn(locationService, 'position').mockResolvedValue({ latitude: 19.07, longitude: 72.87 });
});

/** The business in the back end's store. Tests change it as another phone would. */
const shop = () => backend().store.of(directorySeed).find(1)!;
const stored = async () => (await ask(getBusinessDetails, { business_id: '1' })).data;
async function said(text: string): Promise<void> {
  await vi.waitFor(() => expect(messages.value[0]?.text).toBe(text));
  MyApp.hideMessage();
}

/** Opens the editor from a profile. `profile()` returns the business as that profile shows it. */
async function openEditor(fields: Partial<BusinessDataList> = {}) {
  let profile = { ...(await stored()), ...fields };
  const closed = vi.fn();
  rootStack.reset(<p>profile</p>);
  const onChange = (changed: Partial<BusinessDataList>) => {
    profile = { ...profile, ...changed };
  };
  const editor = <EditBusinessProfileScreen businessData={profile} onChange={onChange} />;
  rootStack.open('page', editor, { callback: closed });
  const screen = await showStack();
  const button = (name: string | RegExp) => screen.getByRole('button', { name, exact: true });
  await expect.element(button('Save')).toBeInViewport();
  return { screen, button, closed, profile: () => profile };
}

test('Save moves nothing that nobody has touched, takes the typed along, and says what it refuses', async () => {
  // Another device has chosen the categories meanwhile.
  const { screen, button, closed } = await openEditor({ category_hierarchy: [] });
  const before = await stored();
  await screen.getByLabelText('Business name').fill('');
  await button('Save').click();
  await said('Please enter the business name');
  await screen.getByLabelText('Business name').fill('Patel Looms');
  await screen.getByRole('textbox', { name: 'Tags' }).fill('silk');
  await screen.getByRole('switch', { name: 'Sunday' }).click();
  // Saved on another phone meanwhile.
  Object.assign(shop(), { website: 'https://looms.example', timezone: 'Asia/Dubai' });
  shop().social_profiles.twitter_url = 'patel.looms';
  for (const path of ['getBusinessDetail', 'saveBusiness']) {
    backend().trouble(path, { status: 500 });
    await button('Save').click();
    await said('Something went wrong. Please try again.');
  }
  await button('Save').click();
  await vi.waitFor(() => expect(closed).toHaveBeenCalledExactlyOnceWith('save'));
  await said('Your business has been saved.');

  expect(locationService.position).not.toHaveBeenCalled();
  expect(sent('saveBusiness').at(-1)!.values).toMatchObject({
    name: 'Patel Looms',
    metatags: 'cotton, sarees, silk',
    description: before.descriptions,
    latitude: String(before.latitude),
    longitude: String(before.longitude),
    address: before.address,
    website_url: 'https://looms.example',
    twitter_url: 'patel.looms',
    working_hours: { sun_open_close: '1', sun_start_time: '9:00', sun_end_time_am_pm: 'PM', timezone: 'Asia/Dubai' },
  });
  expect(await Pref.getString(Pref.businessName)).toBe('Patel Looms');
});

test('what can’t be right is refused at its field, and what may be missing is not', async () => {
  Object.assign(shop(), { country: '', pincode: '44600', email: 'looms' });
  const { screen, button, closed } = await openEditor();
  for (const [field, wrong, right] of [
    ['E-mail', 'nope', 'looms@shop.example '],
    ['Latitude', 'abc', ''],
    ['Longitude', '1000', '72.5'],
  ] as const) {
    const input = screen.getByLabelText(field, { exact: true });
    await input.fill(wrong);
    await button('Save').click();
    await expect.element(input).toHaveAttribute('aria-invalid', 'true');
    await expect.element(input).toHaveFocus();
    await input.fill(right);
    await expect.element(input).toHaveAttribute('aria-invalid', 'false');
  }
  expect(sent('saveBusiness')).toEqual([]);
  await button('Save').click();
  await vi.waitFor(() => expect(closed).toHaveBeenCalledOnce());
  const { email_id, latitude, pincode } = sent('saveBusiness')[0]!.values;
  expect([email_id, latitude, pincode]).toEqual(['looms@shop.example', '', '44600']);
});

test('a shop that moves to another city is asked about its address before it is saved', async () => {
  const { screen, button, closed } = await openEditor();
  await screen.getByLabelText('Pincode').fill('302001');
  await button('Jaipur').click();
  await expect.element(button(/^City: Jaipur/)).toBeVisible();
  await button('Save').click();
  await expect.element(screen.getByText(/The city is now Jaipur, but “Address on the map” hasn’t/)).toBeVisible();
  await button('Change address').click();
  await expect.element(screen.getByRole('heading', { name: 'Location' })).toHaveFocus();
  await expect.element(button(/^Address on the map: /)).toBeInViewport();
  expect(sent('saveBusiness')).toEqual([]);

  await button('Save').click();
  await button('Save anyway').click();
  await vi.waitFor(() => expect(closed).toHaveBeenCalledExactlyOnceWith('save'));
  expect(sent('saveBusiness')).toHaveLength(1);
});

test('a back press asks before it loses what was typed, but not for what the phone has found', async () => {
  shop().categories = [];
  const { screen, button, closed } = await openEditor({ latitude: null, longitude: 'null' });
  await expect.element(screen.getByLabelText('Latitude')).toHaveValue('19.07');
  await button('Save').click();
  await said('Please select a category');
  await screen.getByRole('textbox', { name: 'Business activities' }).fill('Classes');
  rootStack.back();
  await button('Cancel').click();
  await screen.getByRole('textbox', { name: 'Business activities' }).fill('');
  rootStack.back();
  expect(closed).toHaveBeenCalledExactlyOnceWith(undefined);
  expect(sent('saveBusiness')).toEqual([]);
});

test('pictures and owners change once the back end has taken it, and the profile with them', async () => {
  const { button, profile } = await openEditor();
  const photos = (count: number) => Array.from({ length: count }, (_, index) => new File(['x'], `${index}.jpg`));
  const pictures = () => profile().business_images.length;
  vi.mocked(choosePhotos).mockResolvedValue(photos(2));
  backend().trouble('saveBusinessImages', { body: { status: 0, message: 'No room' } });
  await button('Browse').click();
  await said('No room');
  backend().trouble('saveBusinessImages', { status: 500 });
  const answer = holdReply('/saveBusinessImages');
  await button('Browse').click();
  await expect.poll(() => overlays.value).toHaveLength(1);
  expect(giveUpWaiting()).toBe(false);
  await expect.poll(() => messages.value[0]?.text).toContain('This is still being sent.');
  await answer();
  await said(
    'The pictures of your business haven’t arrived. Please add them again. Something went wrong. Please try again.',
  );
  expect(pictures()).toBe(4);
  await button('Browse').click();
  await said('Your pictures have been saved.');
  await button('Delete: Photo 6 of 6').click();
  await button('Delete').click();
  await said('The picture has been deleted.');
  expect(profile().business_images).toEqual((await stored()).business_images);
  expect(pictures()).toBe(5);
  // Too many pictures are refused before any is made smaller, which takes long.
  const { choosePhotos: choose } = await vi.importActual<typeof import('@/platform/photos')>('@/platform/photos');
  vi.mocked(choosePhotos).mockImplementation(choose);
  vi.spyOn(HTMLInputElement.prototype, 'click').mockImplementationOnce(function (this: HTMLInputElement) {
    const chosen = new DataTransfer();
    for (const photo of photos(5)) chosen.items.add(photo);
    this.files = chosen.files;
    this.dispatchEvent(new Event('change'));
  });
  const opened = vi.spyOn(globalThis, 'createImageBitmap');
  await button('Browse').click();
  await said('At most 9 pictures');
  expect(opened).not.toHaveBeenCalled();
  expect(sent('saveBusinessImages')).toHaveLength(1);

  for (const [name, answer] of [
    ['Asha Patel', 'The owner has been removed.'],
    ['Kiran Patel', 'A business needs at least one owner.'],
  ]) {
    await button(`Delete: ${name}`).click();
    await button('Delete').click();
    await said(answer!);
  }
  expect(profile().owners.map(({ name }) => name)).toEqual(['Kiran Patel']);
  await expect.element(button('Delete: Kiran Patel')).toBeVisible();
});

test('the first picture comes into view above the message that it has been saved', async () => {
  const { screen, button } = await openEditor({ business_images: [] });
  button('Browse').element().scrollIntoView({ block: 'end' });
  vi.mocked(choosePhotos).mockResolvedValue([new File(['x'], 'loom.jpg')]);
  await button('Browse').click();
  const remove = screen.getByRole('button', { name: /^Delete: Photo 1 / });
  await expect.element(remove).toBeInViewport({ ratio: 1 });
  const picture = remove.element().closest('section')!.querySelector('img')!;
  await expect.poll(() => innerHeight - picture.getBoundingClientRect().bottom).toBeGreaterThan(80);
});

test('the address of a store stays written until it is saved, and an unknown reply is looked up', async () => {
  const { screen, button, profile } = await openEditor();
  const urls = () => profile().online_stores.map(({ name, url }) => `${name} ${url}`);
  const [lotus, gully] = urls();
  const dialog = screen.getByRole('dialog', { name: 'Online store' });
  const save = dialog.getByRole('button', { name: 'Save' });
  await button('Lotus Bazaar').click();
  await dialog.getByLabelText('Web address').fill('my looms');
  await save.click();
  await said('Please enter valid url');
  await dialog.getByLabelText('Web address').fill('https://shop.example/looms');
  backend().trouble('saveBusinessOnlineStores', { status: 500 });
  await save.click();
  await said('Something went wrong. Please try again.');
  expect(urls()).toEqual([lotus, gully]);
  await save.click();
  await vi.waitFor(() => expect(urls()).toEqual([gully, 'Lotus Bazaar https://shop.example/looms']));
  await expect.element(dialog).not.toBeInTheDocument();

  backend().trouble('saveBusinessOnlineStores', { body: { status: 1, message: 'Saved' } });
  await button('Delete: Gully Market').click();
  await button('Delete').click();
  await said('Saved');
  expect(profile().online_stores).toEqual((await stored()).online_stores);
});

test('what the forms of owners and products save shows in the lists, also where their reply doesn’t tell it', async () => {
  const { screen, button, profile } = await openEditor();
  const saveForm = () =>
    button(/^save$/i)
      .last()
      .click();
  await button('Edit: Kiran Patel').click();
  await screen.getByLabelText('Full name').fill('Kiran R. Patel');
  await saveForm();
  await expect.element(button('Edit: Kiran R. Patel')).toBeVisible();
  expect(profile().owners).toEqual((await stored()).owners);

  await button('Edit: Yarn').click();
  await screen.getByLabelText('Product name').fill('Wool');
  backend().trouble('saveProduct', { body: { status: 1, message: 'Saved' } });
  await saveForm();
  await vi.waitFor(() => expect(sent('getBusinessDetail')).toHaveLength(3));
  await expect.element(button('Edit: Yarn')).toBeVisible();
});

test('the time zones of the last time are on offer until the back end tells those of today', async () => {
  await Pref.setString(Pref.timezones, JSON.stringify({ status: 1, data: [{ id: 1, name: 'Asia/Calcutta' }] }));
  const answer = holdReply('/getTimezone');
  const { screen } = await openEditor();
  const option = (name: string) => screen.getByRole('option', { name });
  await expect.element(option('Asia/Calcutta')).toBeInTheDocument();
  await answer();
  await expect.element(option('Asia/Singapore')).toBeInTheDocument();
  await expect.element(option('Asia/Calcutta')).not.toBeInTheDocument();
});

test('the row of sections marks the one in view, also one that can’t come up to it', async () => {
  const { screen, button } = await openEditor();
  const marked = () => screen.container.querySelector('[aria-current]')?.textContent;
  await expect.poll(marked).toBe('Name and contact');
  for (const section of ['Opening hours', 'Services', 'Products', 'Location']) {
    await button(section).click();
    await expect.poll(marked).toBe(section);
    await expect.element(button(section)).toBeInViewport();
    await expect.element(screen.getByRole('heading', { name: section })).toBeInViewport();
  }
});
