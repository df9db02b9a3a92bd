/*
 * Runs the blood donor pages in a real browser against a back end that the tests control.
 * `beforeEach` puts back the same member, position and empty page stack; each test then opens a
 * page on `rootStack`, works it by its visible names, and checks both the screen and the requests
 * collected by `sent`. Replies can be delayed, refused or lost, which is how the tests reach races
 * and retries. Many checks poll, since lists, maps and messages follow a click only after a while.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { longLink } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { MyApp, messages } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { locationService } from '@/platform/location';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { membersSeed } from '../../../backend/data/members';
import { BloodDonateList, BloodDonorProfile } from '.';
import { UpdateBloodGroupScreen } from './update/UpdateBloodGroupScreen';

/**
 * Taken before `startBackend`, so that the card test can still load the app's own files with it.
 */
const fetchAsset = globalThis.fetch;
const backend = startBackend();
/**
 * Values of the matching requests in the order they came: `[0]` is the first one and `at(-1)` the
 * latest.
 */
const sent = (operation: string) =>
  backend()
    .received.filter((one) => one.operation.endsWith(operation))
    .map(({ values }) => values);
const donors = (props = {}) => (
  <BloodDonateList isFromDeepLink={false} isFromGroup={false} openBloodGroupUpdate={false} groupId="" {...props} />
);
/** Whether the map shows what lies at that longitude. */
const isOnMap = (longitude: number) =>
  document.querySelector(`img[src*="/10/${Math.floor(((longitude + 180) / 360) * 2 ** 10)}/"]`) !== null;
const keepMember = (member: object) => Pref.setString(Pref.userData, JSON.stringify(member));

// Every test starts as member 1 from Ahmedabad, with location allowed and a position in that city.
// The stored blood group matters too: without one, the list would show its request to add it.
beforeEach(async () => {
  vi.restoreAllMocks();
  vi.spyOn(locationService, 'serviceEnabled').mockResolvedValue(true);
  vi.spyOn(locationService, 'permission').mockResolvedValue('granted');
  vi.spyOn(locationService, 'position').mockResolvedValue({ latitude: 23.03, longitude: 72.58 });
  await signInAs(1);
  await keepMember({ id: 1, city: 'Ahmedabad', blood_group: 'B+' });
  MyApp.hideMessage();
  rootStack.reset(null);
  await showStack();
});

test('place, city and blood group ask for one list together, and the latest choice of each counts', async () => {
  rootStack.reset(donors());
  await expect.element(button('WhatsApp: Charu Gandhi')).toBeVisible();
  // The first request joins two sources: the latitude is that of the device, the city that of the
  // stored member.
  expect(sent('bloodDonor')[0]).toMatchObject({ latitude: '23.03', blood_groups: '', city: 'Ahmedabad', groupId: '' });
  await expect.element(button('WhatsApp: Asha Patel')).not.toBeInTheDocument();

  // The reply is held back while the choice moves from B+ to O+, so an answer to the older choice
  // can't be allowed to fill the list.
  const answer = holdReply('/getBloodDonorsList');
  await button('B+').click();
  await button('O+').click();
  await answer();
  await expect.element(button('WhatsApp: Ela Oza')).toBeVisible();
  await button('Select City: Ahmedabad').click();
  await userEvent.keyboard('jaipur');
  await button(/^Jaipur/).click();
  await expect.element(button('WhatsApp: Falguni Kothari')).toBeVisible();
  await expect.element(button('Select City: Jaipur, Rajasthan, India')).toBeVisible();
  // One of each text is the choice button itself. That leaves two more for O+ and none for B+, so
  // no donor of the earlier choice is on the page.
  expect(page.getByText('O+', { exact: true }).elements()).toHaveLength(3);
  expect(page.getByText('B+', { exact: true }).elements()).toHaveLength(1);
  // The latitude is now that of Jaipur, not 23.03: a chosen place goes before the device's
  // position.
  expect(sent('bloodDonor').at(-1)).toMatchObject({ latitude: '26.9196', blood_groups: 'O+', city: 'Jaipur' });
  // At zoom 10, longitude 75.7878 lies in tile column 727, as (75.7878 + 180) / 360 × 1024 is
  // about 727.6. The device's 72.58 lies in column 718.
  await expect.poll(() => isOnMap(75.7878)).toBe(true);

  await button('AB-').click();
  await expect.element(page.getByText('Blood donors not found !')).toBeVisible();
  // A second press on the chosen group takes the choice back, which is why the last request has no
  // blood group.
  await button('AB-').click();
  await button('Clear').click();
  // Clearing the place doesn't bring Ahmedabad back: the city stays empty and the device's
  // position counts again.
  await expect.poll(() => sent('bloodDonor').at(-1)).toMatchObject({ latitude: '23.03', blood_groups: '', city: '' });
});

test.each([
  ['without a position', () => Promise.reject(new Error('No signal'))],
  ['far away from it', async () => ({ latitude: 18.52, longitude: 73.85 })],
])('%s, the map shows the city that the bar names', async (_, position) => {
  // The usual position wouldn't do here. Longitudes 72.58 and 72.7156 share tile column 718, so
  // the map would pass even if it ignored the city. 73.85 is in column 722.
  vi.mocked(locationService.position).mockImplementation(position);
  await keepMember({ id: 1, city: 'Mount Abu', blood_group: 'B+' });
  rootStack.reset(donors());
  await expect.element(button('Select City: Mount Abu')).toBeVisible();
  await expect.poll(() => isOnMap(72.7156)).toBe(true);
});

test('the list begins with the nearest, goes on below, and starts again at its top for another place', async () => {
  // The first request fails, so the list has to be fetched through its Retry button.
  backend().trouble('getBloodDonorsList', { status: 500 });
  rootStack.reset(donors());
  await button('Retry').click();
  await expect.element(button(/^WhatsApp/).first()).toHaveAccessibleName('WhatsApp: Jatin Kothari');
  const content = page.getByRole('main').element();
  content.scrollTop = content.scrollHeight;
  await expect.poll(() => sent('bloodDonor').map((values) => values.page)).toEqual([1, 2]);
  await button('Clear').click();
  // Needs no polling, because the page sets the scroll position in the click handler itself.
  expect(content.scrollTop).toBe(0);
});

test('a donor is called, written to and opened from the list, and opened from the map', async () => {
  // The name is part of the WhatsApp message that is checked below.
  globals.userName = 'Asha Patel';
  const opened: unknown[] = [];
  // Collects the addresses instead of leaving the test page. Some are opened through `window.open`
  // and others by a click on a link, so both are replaced.
  vi.spyOn(window, 'open').mockImplementation((address) => {
    opened.push(address);
    return null;
  });
  // A plain function, since an arrow function would have no `this` to read the link's address
  // from.
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    opened.push(this.href);
  });
  rootStack.reset(donors());
  for (const name of ['9876510105', 'E-mail: Charu Gandhi', 'WhatsApp: Charu Gandhi']) await button(name).click();
  expect(opened).toEqual([
    'tel:+919876510105',
    expect.stringMatching(/^mailto:charu\.gandhi@example\.com\b/),
    expect.stringMatching(/\/919876510105\?text=I%20am%20Asha%20Patel%20.*O-\.%0A/),
  ]);

  const donor = page.getByText('User Id : 192');
  // The last button with this name is the donor's row in the list.
  await button('Gaurav Doshi').last().click();
  await expect.element(donor).toBeVisible();
  rootStack.back();
  // The pin on the map has the same name, and comes before the row.
  await button('Gaurav Doshi').first().click();
  await button(/^Gaurav Doshi Blood Group : /).click();
  await expect.element(donor).toBeVisible();
});

test('a group’s donors are listed without a position, too, and anew once it comes; then it stays', async () => {
  rootStack.reset(donors());
  await expect.element(button('WhatsApp: Charu Gandhi')).toBeVisible();
  // The promise's executor runs as soon as the promise is made, so `tell` is the real resolver
  // before the group's page opens. The empty function only gives the variable its type and a first
  // value.
  let tell = (_: { latitude: number; longitude: number }) => {};
  vi.mocked(locationService.position).mockReturnValue(
    new Promise((resolve) => {
      tell = resolve;
    }),
  );
  rootStack.open('page', donors({ isFromGroup: true, groupId: '6' }));
  const asked = (groupId: string) => sent('bloodDonor').filter((values) => values.groupId === groupId);
  // While the position is pending, the group's list is asked for with fixed coordinates. The city
  // is empty although the member has one, as a group isn't narrowed to it.
  await expect.poll(() => asked('6')[0]).toMatchObject({ latitude: '24.585445', longitude: '73.712479', city: '' });
  tell({ latitude: 23.03, longitude: 72.58 });
  await expect.poll(() => asked('6').at(-1)).toMatchObject({ latitude: '23.03' });
  // The list of the whole club, one page below, has waited for the position, too.
  expect(new Set(asked('').map(({ latitude }) => latitude))).toEqual(new Set(['23.03']));
});

test('a blood group is saved with the whole profile, or stays in the form', async () => {
  // A member without a blood group, which makes the list offer 'Update Now'.
  await signInAs(8);
  await keepMember({ id: 8, city: '', blood_group: '' });
  // This date stands for no birthday, and has to go out as an empty text when the profile is
  // saved.
  backend().store.of(membersSeed).byId(8)!.dob = '0000-00-00';
  rootStack.reset(donors());
  // The form must not open without the profile: saving sends all of it, so blank fields would
  // overwrite what is stored.
  backend().trouble('getprofile', { body: { status: 0, message: 'Not today.' } });
  await button('Update Now').click();
  await expect.element(page.getByText('Not today.')).toBeVisible();
  await expect.element(button('SAVE')).not.toBeInTheDocument();
  await button('Retry').click();
  const willing = page.getByRole('switch');
  // Willingness can't be switched on before a blood group is chosen. The switch stays off and a
  // message tells why.
  await willing.click();
  expect(messages.value).toMatchObject([{ text: 'Please Select your blood group' }]);
  await expect.element(willing).not.toBeChecked();

  await page.getByRole('radio', { name: 'O+' }).click();
  await willing.click();
  // A refused save keeps the form open with its choices, so that SAVE can simply be pressed again.
  backend().trouble('saveprofile', { body: { status: 0, message: 'Not now.' } });
  await button('SAVE').click();
  await expect.poll(() => messages.value).toMatchObject([{ text: 'Not now.' }]);
  await expect.element(willing).toBeChecked();
  // Going back with unsaved changes asks first, and Cancel stays in the form.
  rootStack.back();
  await button('Cancel').click();
  await button('SAVE').click();
  // Saving closes the form.
  await expect.element(button('Select City')).toBeVisible();
  // The list below has read the member again after the save, so its request for a blood group is
  // gone.
  await expect.element(button('Update Now')).not.toBeInTheDocument();
  expect(sent('saveProfile').at(-1)).toMatchObject({
    name: 'Nisha Dave',
    email: 'nisha@example.com',
    dob: '',
    blood_group: 'O+',
    is_blood_donor: '1',
  });
  expect(await Pref.getUserData()).toMatchObject({ blood_group: 'O+' });

  // With both flags the list opens the form by itself, and the group saved above is already chosen
  // there.
  rootStack.reset(donors({ isFromDeepLink: true, openBloodGroupUpdate: true }));
  await expect.element(page.getByRole('radio', { name: 'O+' })).toBeChecked();
});

test('a blood group leaves what another phone has saved, and one sent in vain can be taken back', async () => {
  // This is the back end's own record, so changing it acts like a save from another phone.
  const asha = backend().store.of(membersSeed).byId(1)!;
  rootStack.reset(<p>Below</p>);
  rootStack.open('page', <UpdateBloodGroupScreen />);
  await page.getByRole('radio', { name: 'O-' }).click();
  // Changed while the form is already open, so a form that sent back the e-mail it had loaded
  // would undo it.
  asha.email = 'asha@new.example';
  // The save arrives but its reply doesn't, and there is no connection until `bringBack` is
  // called. The member sees an error although O- is stored.
  const bringBack = loseReply('/saveprofile', { goesDown: true });
  await button('SAVE').click();
  await expect.poll(() => asha).toMatchObject({ email: 'asha@new.example', blood_group: 'O-' });
  await expect.poll(() => messages.value).toMatchObject([{ text: expect.stringContaining('No connection') }]);
  // `exact` is needed because the name 'AB+' contains 'B+'. Choosing B+ now has to replace the O-
  // that was stored unnoticed.
  await page.getByRole('radio', { name: 'B+', exact: true }).click();
  bringBack();
  await button('SAVE').click();
  await expect.element(page.getByText('Below')).toBeVisible();
  expect(asha).toMatchObject({ email: 'asha@new.example', blood_group: 'B+' });
});

test('a linked donor is reached by code and number, and their card leads back to them', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  rootStack.reset(<BloodDonorProfile donorId="134" />);
  await expect.element(page.getByText('Blood Group : A-')).toBeVisible();
  await button('Chat').click();
  await expect.poll(() => open.mock.lastCall?.[0]).toMatch(/\/659876510134\?text=I%20am.*A-\.%0A/);

  // The card's own background comes with the app, not from the back end.
  const askBackend = globalThis.fetch;
  // Requests for assets go to the browser's real `fetch`, and the rest still reach the test's back
  // end.
  globalThis.fetch = (...request) => (/assets/.test(String(request[0])) ? fetchAsset : askBackend)(...request);
  const download = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();
  await button('Download').click();
  await expect.poll(() => messages.value).toMatchObject([{ text: 'Image saved to photos' }]);
  expect(download).toHaveBeenCalledOnce();
  const shared: ShareData[] = [];
  // Stands in for the system's share sheet and keeps what it would have been given.
  Object.assign(navigator, { canShare: () => true, share: async (data: ShareData) => shared.push(data) });
  await button('Share').click();
  await expect.poll(() => shared).toHaveLength(1);
  expect(shared[0]!.text).toContain('\n*Harsh Amin*\nBlood Group : A-\n');
  // The link is the last line of the shared text. Expanded, it has to name the same donor.
  expect(await longLink(shared[0]!.text!.split('\n').at(-1)!)).toContain('&donorId=134&');
  expect(shared[0]!.files?.[0]?.type).toBe('image/png');

  // An unknown id must end in a message with a way back, not in an empty page.
  rootStack.reset(<BloodDonorProfile donorId="99999" />);
  await expect.element(page.getByText('This member is no longer there.')).toBeVisible();
  await expect.element(button('Back')).toBeVisible();
});

test('a link to a donor who has stopped says so, and offers no way to ask them for blood', async () => {
  // The type makes the field optional, so that it can be deleted further down.
  const donor: { is_blood_donor?: 0 | 1 } = backend().store.of(membersSeed).byId(134)!;
  donor.is_blood_donor = 0;
  rootStack.reset(<BloodDonorProfile donorId="134" />);
  await expect.element(page.getByText('This member has stopped giving blood.')).toBeVisible();
  for (const name of ['Chat', 'Call', 'Share']) await expect.element(button(name)).not.toBeInTheDocument();

  // Without `is_blood_donor` in the reply, the member counts as a donor.
  delete donor.is_blood_donor;
  rootStack.reset(<BloodDonorProfile donorId="134" />);
  await expect.element(button('Call')).toBeVisible();
});

test('a long name leaves the card its shape, so that its background is whole', async () => {
  const donor = { name: 'Venkatanarasimha Krishnamurthy Iyer '.repeat(2), blood_group: 'A-', profile_url: '' };
  rootStack.reset(<BloodDonorProfile donorId="134" donor={{ ...donor, country_code: '+91', phone: '' }} />);
  const line = page.getByText('Blood Group : A-');
  await expect.element(line).toBeVisible();
  // Finds the card as the nearest element around the line that has a background image.
  const card = line.element().closest<HTMLElement>('[style*="background-image"]')!;
  // The name has 72 characters and would stretch a card that grew with its text. The ratio must
  // stay within 0.005 of 240 / 460, about 0.522.
  expect(card.offsetHeight / card.offsetWidth).toBeCloseTo(240 / 460, 2);
});
