import { beforeEach, expect, test, vi } from 'vitest';
import { ask } from '@/api/ask';
import { removeAdvertisement, uploadAdImages } from '@/api/marketplace';
import { MyApp, overlays } from '@/core/MyApp';
import { pauses } from '@/core/pauses';
import { rootStack } from '@/navigation/PageStack';
import { takePhoto } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { openPage, said } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { adsSeed } from '../../../../backend/data/ads';
import { loadAd } from '../store';
import { CreateNewAdd } from './CreateNewAdd';
import { EditExistingAdd } from './EditExistingAdd';

vi.mock('@/platform/photos', async (original) => ({
  ...(await original<typeof import('@/platform/photos')>()),
  takePhoto: vi.fn(),
}));

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  pauses.typing = 0;
  await signInAs(1);
});

const ads = () => backend().store.of(adsSeed);
const saves = () => backend().received.filter(({ path }) => path === 'addOrUpdateAds');
const contents = (pictures: string[]) =>
  Promise.all(pictures.map(async (path) => (await fetch(new URL(path, location.href))).text()));

test('a new ad survives the way back, lost replies and failing pictures, and is made once', async () => {
  const { screen, tap, closed } = await openPage(<CreateNewAdd />);
  await tap('Sell');
  await tap('Next');
  await tap('Submit');
  await said("'Title' field cannot be empty");
  await screen.getByLabelText('Title *').fill('Kite reel');
  await tap('Submit');
  await said("'Description' field cannot be empty");
  await screen.getByLabelText('Description *').fill('Turns well');
  await tap('Category: Select Parent Category');
  await tap('Education');
  await tap('City: Select City');
  await expect.element(screen.getByText('Type at least four letters of the city’s name')).toBeVisible();
  await screen.getByRole('textbox', { name: 'Search here' }).fill('Sura');
  await tap('Surat');

  vi.mocked(takePhoto).mockResolvedValue(new File(['reel'], 'reel.jpg'));
  await tap('Browse');
  await tap('From Gallery');
  const remove = screen.getByRole('button', { name: /^Remove: / });
  await expect.element(remove).toBeVisible();
  const picture = remove.element().closest('section')!.querySelector('img')!;
  await expect.element(picture).toBeInViewport({ ratio: 1 });
  await tap('Add new');
  const video = screen.getByRole('textbox', { name: 'Enter video url' });
  for (const wrong of ['abc', 'javascript:alert(1)', 'https://videos.example/reel#end']) {
    await video.fill(wrong);
    await tap('Add new');
    await said('Please enter a valid url');
  }
  await video.fill('https://videos.example/reel ');
  await tap('Add new');
  await expect.element(screen.getByText('https://videos.example/reel')).toBeVisible();

  rootStack.back();
  await tap('Next');
  await expect.element(screen.getByLabelText('Title *')).toHaveValue('Kite reel');

  const { length } = ads().ads;
  const bringBack = loseReply('/addOrUpdateAds', { goesDown: true });
  await tap('Submit');
  await said('No connection. Please check your internet and try again.');
  bringBack();
  // A member may mend a word before they try again.
  await screen.getByLabelText('Title *').fill('Kite reel, big');
  backend().trouble('uploadAdsImage', { body: { status: 0, message: 'Pictures are full' } });
  await tap('Submit');
  await said('Pictures are full');
  expect(closed).not.toHaveBeenCalled();
  loseReply('/uploadAdsImage');
  await tap('Submit');
  await said('No connection. Please check your internet and try again.');
  await tap('Submit');
  await said("Advertisement saved successfully. It's under review.");
  expect(closed).toHaveBeenCalledOnce();
  expect(rootStack.present).toHaveLength(1);
  expect(ads().ads).toHaveLength(length + 1);
  const ad = ads().ads.find(({ name }) => name === 'Kite reel, big')!;
  expect(ad).toMatchObject({
    kind: 1,
    description: 'Turns well',
    price: '',
    address: '',
    place: { city: 'Surat' },
    videos: ['https://videos.example/reel'],
  });
  expect(await contents(ad.pictures)).toEqual(['reel']);
});

test('an edit that leaves the photos alone needs none of them', async () => {
  const before = structuredClone(ads().find(5)!);
  const { fetch } = globalThis;
  const isPicture = (address: unknown) => before.pictures.some((picture) => String(address).endsWith(picture));
  globalThis.fetch = (input, init) => (isPicture(input) ? new Promise(() => {}) : fetch(input, init));
  const { screen, tap, closed } = await openPage(<EditExistingAdd advertisement={await loadAd('5')} />);
  await screen.getByLabelText('Title *').fill('Hand loom');
  await tap('Submit');
  await said('Advertisement updated successfully');
  expect(closed.mock.calls).toEqual([['saved']]);
  expect(ads().find(5)).toEqual({ ...before, name: 'Hand loom', isApproved: false });
});

test('an ad that another device has closed takes no changes', async () => {
  const { tap } = await openPage(<EditExistingAdd advertisement={await loadAd('5')} />);
  await ask(removeAdvertisement, { advertisement_id: 5 });
  await tap('Submit');
  await said('This ad has been closed.');
  expect(saves()).toEqual([]);
});

test('an edit that takes a photo out waits for the others, keeps their order, and tells of a refusal', async () => {
  const before = structuredClone(ads().find(5)!);
  const [, ...others] = await contents(before.pictures);
  const { fetch } = globalThis;
  let answerLate = () => {};
  globalThis.fetch = async (input, init) => {
    if (String(input).endsWith(before.pictures[1]!)) await new Promise<void>((resolve) => (answerLate = resolve));
    return fetch(input, init);
  };
  const { screen, tap } = await openPage(<EditExistingAdd advertisement={await loadAd('5')} />);
  await screen
    .getByRole('button', { name: /^Remove: .*1/ })
    .first()
    .click();
  await tap('Submit');
  await expect.poll(() => overlays.value.length).toBe(1);
  expect(saves()).toEqual([]);
  backend().trouble('addOrUpdateAds', { body: { status: 0, message: 'Not today' } });
  answerLate();
  await said('Not today');
  expect(ads().find(5)).toEqual(before);

  await tap('Submit');
  await said('Advertisement updated successfully');
  expect(await contents(ads().find(5)!.pictures)).toEqual(others);
});

test('pictures of another device stay, and those taken out here go, also after a lost reply', async () => {
  const { pictures } = ads().find(5)!;
  const [first, second, third] = await contents(pictures);
  const { screen, tap } = await openPage(<EditExistingAdd advertisement={await loadAd('5')} />);
  const theirs = [first!, second!, third!, 'theirs'].map((content) => new File([content], 'photo.svg'));
  await ask(uploadAdImages, { advertisement_id: '5', image_name: theirs });

  await screen
    .getByRole('button', { name: /^Remove: .*1/ })
    .first()
    .click();
  vi.mocked(takePhoto).mockResolvedValue(new File(['ours'], 'ours.jpg'));
  await tap('Browse');
  await tap('From Gallery');
  const bringBack = loseReply('/uploadAdsImage', { goesDown: true });
  await tap('Submit');
  await said('No connection. Please check your internet and try again.');
  bringBack();
  await tap('Submit');
  await said('Advertisement updated successfully');
  expect(await contents(ads().find(5)!.pictures)).toEqual([second, third, 'theirs', 'ours']);
});

test('a new ad never takes the place of another one that was left unfinished and has arrived', async () => {
  const { screen, tap } = await openPage(<CreateNewAdd />);
  async function write(name: string): Promise<void> {
    await tap('Next');
    await screen.getByLabelText('Title *').fill(name);
    await screen.getByLabelText('Description *').fill('As new');
  }
  const offline = 'No connection. Please check your internet and try again.';
  await write('Kite reel');
  const bringBack = loseReply('/addOrUpdateAds', { goesDown: true });
  await tap('Submit');
  await said(offline);
  bringBack();

  rootStack.reset(<p>Below</p>);
  rootStack.open('page', <CreateNewAdd />);
  await write('Bicycle');
  MyApp.hideMessage();
  const { fetch } = globalThis;
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  await tap('Submit');
  await said(offline);
  globalThis.fetch = fetch;
  await tap('Submit');
  await said('What you sent before has arrived after all. If you mean this as well, send it again.');
  await tap('Submit');
  await said("Advertisement saved successfully. It's under review.");
  const names = ads().ads.map(({ name }) => name);
  expect(names).toEqual(expect.arrayContaining(['Kite reel', 'Bicycle']));
});
