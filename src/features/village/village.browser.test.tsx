/*
 * Follows a member's village from the first choice to its effects on the map and the page of tabs,
 * with a test back end and a mocked device location. The tests read the stored profile and the
 * stored centre beside the screen, because the map depends on both. The stack, the stored values
 * and the mocks are shared, so they are set up again before a page is opened.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getProfile } from '@/api/profile';
import { MyApp, messages } from '@/core/MyApp';
import { keepProfile } from '@/core/member';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { pauses } from '@/core/pauses';
import { rootStack } from '@/navigation/PageStack';
import { locationService } from '@/platform/location';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { MyVillageDashboard, MyVillageLocation } from '.';
import { findCentre } from './location/village';

const ASHA = 1;
const NISHA = 8;
const JAIPUR = { latitude: 26.9196, longitude: 75.7878 };

const backend = startBackend();
/** Whether the map shows what lies at that longitude. */
const isOnMap = (longitude: number) =>
  document.querySelector(`img[src*="/10/${Math.floor(((longitude + 180) / 360) * 2 ** 10)}/"]`) !== null;
const sent = (wanted: string) =>
  backend()
    .received.filter(({ operation }) => operation === wanted)
    .map(({ values }) => values);

/**
 * Leaves opening a page to the test, so that it can read or change the stored profile first.
 */
async function signIn(id: number): Promise<void> {
  forgetMember();
  MyApp.hideMessage();
  await signInAs(id);
  await keepProfile((await ask(getProfile)).data);
  await showStack();
}

// Old spies are removed before new ones are set, so changes and call counts of one test don't
// reach the next. By default the permission is denied until it is requested, and then granted.
beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(locationService, 'serviceEnabled').mockResolvedValue(true);
  vi.spyOn(locationService, 'permission').mockResolvedValue('denied');
  vi.spyOn(locationService, 'requestPermission').mockResolvedValue('granted');
  vi.spyOn(locationService, 'position').mockResolvedValue(JAIPUR);
  // Shortens the pause after typing, so the search needn't be waited for as long.
  pauses.typing = 20;
  rootStack.reset(<p>Home</p>);
});

test('a first village is told to the back end; until that agrees, the search stays open', async () => {
  await signIn(NISHA);
  // Read before the move, to compare with afterwards: choosing a village must leave the dialling
  // code alone.
  const { country_code } = await Pref.getUserData();
  rootStack.open('page', <MyVillageLocation />);
  // Without a village the app may ask for the permission, so the map centres on the device's
  // position. At zoom 10 the longitude 75.7878 lies in tile column floor(255.7878 / 360 × 1024) =
  // 727.
  await expect.poll(() => isOnMap(JAIPUR.longitude)).toBe(true);
  vi.mocked(locationService.permission).mockResolvedValue('granted');
  await button('Search Location').click();
  const search = page.getByRole('textbox', { name: 'Search here' });
  backend().trouble('getCityListBySearch', { body: { status: 0, message: 'No such place', data: [] } });
  await search.fill('nowhere');
  await expect.element(page.getByText('No data found')).toBeVisible();
  await search.fill('mo');
  await expect.element(page.getByText('No data found')).not.toBeInTheDocument();
  await expect.element(page.getByText(/at least three letters/)).toBeVisible();
  // Waits well beyond the typing pause of 20, so that a request for the two letters would have
  // been sent by now and be found below.
  await new Promise((resolve) => setTimeout(resolve, 100));
  await search.fill('mount');
  const place = button(/^Mount Abu/);
  await expect.element(place).toBeVisible();
  // "nowhere" was answered by the trouble and isn't recorded; "mo" is too short to be sent. That
  // leaves one request.
  expect(sent('getCityListBySearch')).toEqual([{ searchText: 'mount' }]);
  // Emptying the field keeps the last results, so the place can still be tapped.
  await search.fill('');
  await expect.element(place).toBeVisible();

  backend().trouble('updateUserLocation', { body: { status: 0, message: 'Not today' } });
  await place.click();
  await expect.poll(() => messages.value.map(({ text }) => text)).toEqual(['Not today']);
  // moveTo waits for the back end before it stores anything, so a refusal leaves the profile
  // without a village.
  expect((await Pref.getUserData()).location_id).toBe(null);
  // This time the reply gets lost, yet one more tap must be enough to complete the move.
  loseReply('/updateUserLocation');
  await place.click();
  await expect.element(page.getByText('Mount Abu, Sirohi, Rajasthan', { exact: true })).toBeVisible();
  // The search has closed: the first page and the location page remain.
  await expect.poll(() => rootStack.entries.value.length).toBe(2);
  const { location_id, ...member } = await Pref.getUserData();
  expect(sent('updateUserLocation').at(-1)).toEqual({ userId: String(NISHA), locationId: location_id });
  expect(member).toMatchObject({ city: 'Mount Abu', pincode: '307501', country_code });
  // The map has moved to the new centre: 72.7156 lies in column floor(252.7156 / 360 × 1024) =
  // 718, no longer in 727.
  await expect.poll(() => isOnMap(72.7156)).toBe(true);
  expect([await Pref.getString(Pref.currentLat), await Pref.getString(Pref.currentLong)]).toEqual([
    '24.5926',
    '72.7156',
  ]);
});

test('a village without a known centre is looked for by its district, once', async () => {
  await signIn(ASHA);
  const open = async () => {
    rootStack.open('page', <MyVillageLocation />);
    await expect.element(page.getByTitle('Asha Patel')).toBeInTheDocument();
  };
  await open();
  // The member has a village, so their own position is only an extra and must not bring up a
  // request for permission.
  expect(locationService.requestPermission).not.toHaveBeenCalled();
  expect(await Pref.getString(Pref.currentLat)).toBe('23.0225');
  // Opening the page again must add no request, since the centre is now read from the device.
  const asked = backend().received.length;
  rootStack.back();
  await expect.poll(() => rootStack.entries.value.length).toBe(1);
  await open();
  expect(backend().received).toHaveLength(asked);

  // This copy keeps the former village while the stored profile moves on to 12345. findCentre
  // still returns the district's position, but the two ids differ, so it stores nothing. The
  // centre kept earlier must have gone with the change of village, too.
  const before = await Pref.getUserData();
  await keepProfile({ ...before, location_id: 12345 });
  expect(await findCentre(before)).toMatchObject({ latitude: 23.0225 });
  // The position came too late to be stored: the member has another village now.
  expect(await Pref.getString(Pref.currentLat)).toBe('');
});

test('another village starts the page of tabs afresh, and only that does', async () => {
  await signIn(ASHA);
  rootStack.open('page', <MyVillageDashboard />);
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  // Opens the settings over the tabs and leaves them again; what is passed in runs while they are
  // open. Waiting for two entries makes sure that the tabs are on top again.
  const visitSettings = async (meanwhile?: () => Promise<void>) => {
    await button('Village settings').click();
    await expect.element(page.getByText('Want to change location?')).toBeVisible();
    await meanwhile?.();
    await button('Exit').last().click();
    await expect.poll(() => rootStack.entries.value.length).toBe(2);
  };
  await tab('Jobs').click();
  // Nothing changed meanwhile, so the chosen tab must survive the visit.
  await visitSettings();
  await expect.element(tab('Jobs')).toHaveAttribute('aria-selected', 'true');
  await visitSettings(async () => keepProfile({ ...(await Pref.getUserData()), location_id: 12345 }));
  await expect.element(tab('Home')).toHaveAttribute('aria-selected', 'true');
});
