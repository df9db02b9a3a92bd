import { beforeEach, expect, test, vi } from 'vitest';
import { ask } from '@/api/ask';
import { type BusinessDataList, getBusinessDetails } from '@/api/businesses';
import { getProductDetails } from '@/api/businessManagement';
import { doubtRefresh } from '@/api/sendChange';
import { MyApp, messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { choosePhotos, takePhoto } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { directorySeed } from '../../../../backend/data/directory';
import { EditBusinessProfileScreen } from '..';

vi.mock('@/platform/photos', async (original) => ({
  ...(await original<typeof import('@/platform/photos')>()),
  choosePhotos: vi.fn(),
  takePhoto: vi.fn(),
}));

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  vi.mocked(choosePhotos).mockImplementation(async () => [new File(['x'], 'loom.jpg')]);
  vi.mocked(takePhoto).mockImplementation(async () => new File(['x'], 'ravi.jpg'));
  await signInAs(1);
});

const stored = async () => (await ask(getBusinessDetails, { business_id: '1' })).data;

async function openEditor() {
  const closed = vi.fn();
  let profile = await stored();
  const onChange = (changed: Partial<BusinessDataList>) => {
    profile = { ...profile, ...changed };
  };
  rootStack.reset(<p>profile</p>);
  const editor = <EditBusinessProfileScreen businessData={profile} onChange={onChange} />;
  rootStack.open('page', editor, { callback: closed });
  const screen = await showStack();
  const buttons = (name: string | RegExp) => screen.getByRole('button', { name, exact: true });
  const tap = (name: string | RegExp) => buttons(name).last().click();
  await expect.element(buttons('Save')).toBeInViewport();
  return {
    closed,
    profile: () => profile,
    tap,
    /** Opens the form to add something: 0 is an online store, 1 an owner, 2 a product, 3 a service. */
    add: (list: number) => buttons('Add new').nth(list).click(),
    fill: (name: string, text: string) => screen.getByRole('textbox', { name, exact: true }).last().fill(text),
    remove: (name: string) => async () => {
      await tap(name);
      await tap('Delete');
    },
    save: () => tap(/^save$/i),
  };
}

/** Returns a new text each time. Before they send a form again, members may change something. */
let tries = 0;
const another = (text: string) => `${text} ${++tries}`;

/** Makes a change whose reply gets lost together with the connection. Once that is back, makes the change again. */
async function twice(path: string, change: () => Promise<unknown>): Promise<void> {
  const bringBack = loseReply(path, { goesDown: true });
  await change();
  await expect.poll(() => messages.value[0]?.text).toContain('No connection');
  bringBack();
  await change();
  await expect.poll(() => messages.value[0]?.text).toMatch(/Done|has been|have been/);
  // The editor now loads the business anew, and once more because something was saved meanwhile. This waits for both.
  await stored();
  await stored();
}

test('pictures and stores are there once, and gone at once, though the first reply got lost', async () => {
  const { tap, add, fill, remove, save, profile } = await openEditor();
  await twice('/saveBusinessImages', () => tap('Browse'));
  expect(profile().business_images).toHaveLength(5);
  await twice('/deleteBusinessImage', remove('Delete: Photo 1 of 5'));
  await twice('/saveBusinessImages', () => tap('Edit: Logo'));

  // Saved on another phone meanwhile.
  backend().store.of(directorySeed).find(1)!.stores.push({ id: 4, url: 'https://crafts.example/looms' });
  await add(0);
  await fill('Web address', 'https://shop.example/looms');
  await twice('/saveBusinessOnlineStores', save);
  await twice('/saveBusinessOnlineStores', remove('Delete: Lotus Bazaar'));
  expect(profile().online_stores.map(({ name }) => name)).toEqual(['Gully Market', 'Handmade Lane', 'Blue Parcel']);
  expect(profile()).toEqual(await stored());
});

test('owners, products and services are there once, and gone at once, though the first reply got lost', async () => {
  const { tap, add, fill, remove, save, profile } = await openEditor();
  await add(1);
  await tap('Choose a picture');
  await fill('Full name *', 'Ravi');
  await fill('E-mail *', 'ravi@example.com');
  await fill('Mobile number', '9876512345');
  await twice('/addOwner', async () => {
    await fill('Children', another('Tara'));
    await save();
  });
  const ravi = backend().store.of(directorySeed).find(1)!.owners.at(-1)!;
  expect(ravi.children).toEqual([{ id: expect.any(Number), children_name: `Tara ${tries}` }]);
  await twice('/deleteOwner', remove('Delete: Kiran Patel'));

  await add(2);
  await fill('Product name', 'Shawl');
  await twice('/saveProduct', async () => {
    await fill('Enter description', another('Of wool'));
    await save();
  });
  expect(backend().store.of(directorySeed).find(1)!.products.at(-1)).toMatchObject({
    descriptions: `Of wool ${tries}`,
  });
  await add(3);
  await fill('Service name', 'Repairs');
  await fill('Enter description', 'Of looms');
  await tap('Choose a picture');
  await twice('/saveService', save);
  await twice('/removeProduct', remove('Delete: Yarn'));
  await twice('/removeService', remove('Delete: Mending'));
  await tap('Edit: Cotton saree');
  await tap('Choose a picture');
  await twice('/saveProduct', async () => {
    await fill('Cost', another('1900'));
    await save();
  });

  const { products, services, owners } = profile();
  expect([products, services, owners].map((rows) => rows.map(({ name }) => name))).toEqual([
    ['Cotton saree', 'Table runner', 'Khadi shirt', 'Bed cover', 'Shawl'],
    ['Weaving to order', 'Natural dyeing', 'Weaving class', 'Workshop visit', 'Repairs'],
    ['Asha Patel', 'Ravi'],
  ]);
  expect(profile()).toEqual(await stored());
  const saree = (await ask(getProductDetails, { product_id: '100' })).data;
  expect(saree).toMatchObject({ cost: `1900 ${tries}`, product_images: { length: 4 } });
});

test('activities and tags are saved as they were last typed, though the first reply got lost', async () => {
  const { fill, save, closed } = await openEditor();
  await twice('/saveBusiness', async () => {
    await fill('Business activities', another('Classes'));
    await fill('Tags', another('silk'));
    await save();
  });
  expect(closed).toHaveBeenCalledExactlyOnceWith('save');
  const { business_activities, metatags } = await stored();
  const titles = business_activities.map(({ activity_title }) => activity_title);
  expect(titles).toEqual(['Weaving', 'Dyeing', 'Sale of yarn', `Classes ${tries - 1}`]);
  expect(metatags).toBe(`cotton, sarees, silk ${tries}`);
});

test('what was asked for before a save doesn’t take that back', async () => {
  const { tap, profile } = await openEditor();
  const answer = holdReply('/getBusinessDetail');
  doubtRefresh.raise();
  await expect.poll(() => backend().received.at(-1)!.operation).toBe('getBusinessDetails');
  await tap('Browse');
  await expect.poll(() => profile().business_images).toHaveLength(5);
  await answer();
  expect(profile().business_images).toHaveLength(5);
});
