import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { getProfile } from '@/api/profile';
import { globals } from '@/core/globals';
import { MyApp, messages } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { openApp } from '@/platform/lifecycle';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { said } from '@/testing/openPage';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { directorySeed } from '../../../../backend/data/directory';
import { membersSeed } from '../../../../backend/data/members';
import { FreeBusinessListingScreen } from '..';

const backend = startBackend();
beforeEach(async () => {
  globals.languageLabelsString = '{"app_str_successful_business_register_popup_msg":"Done. Write to club@example.com"}';
  MyApp.hideMessage();
  forgetMember();
  const home = { country: 'India', state: 'Gujarat', district: 'Ahmedabad', city: 'Ahmedabad' };
  const rohan = { id: 2, country_code: '+91', phone: '9876543211', business_id: null, business_name: null, ...home };
  await Pref.setString(Pref.userData, JSON.stringify(rohan));
  await Pref.setString(Pref.pincode, '380001');
  await signInAs(2);
});

async function openForm() {
  rootStack.reset(<p>list</p>);
  rootStack.open('page', <FreeBusinessListingScreen />);
  const screen = await showStack();
  const button = (name: string) => screen.getByRole('button', { name, exact: true });
  const yes = screen.getByRole('radio', { name: 'Yes' });
  // The page slides in from beside the window. Before it begins to, it seems to stand still, and a tap would miss it.
  await expect.element(yes).toBeInViewport();
  await yes.click();
  return { screen, button };
}

test('a registered business is the member’s from then on, and no way back leads to its form', async () => {
  const { screen, button } = await openForm();
  await button('Register').click();
  await said('Please enter the business name');
  await screen.getByLabelText('Business name').fill('Mehta Looms');
  await screen.getByLabelText('Address').fill('4, Mill Road');
  rootStack.back();
  await button('Cancel').click();
  await screen.getByRole('radio', { name: 'No' }).click();
  await expect.element(screen.getByLabelText('Business name')).not.toBeInTheDocument();
  await screen.getByRole('radio', { name: 'Yes' }).click();
  backend().trouble('addBusiness', { body: { status: 0, message: 'Not today' } });
  await button('Register').click();
  await said('Not today');
  await button('Register').click();

  await expect.element(button('club@example.com')).toBeVisible();
  expect(sent('addBusiness').at(-1)!.values).toMatchObject({
    name: 'Mehta Looms',
    country_code: '+91',
    mobile: '9876543211',
    email_id: '',
    address: '4, Mill Road',
    pincode: '380001',
    city: 'Ahmedabad',
    location_id: '',
  });
  expect(await Pref.getUserData()).toMatchObject({ business_id: 151, business_name: 'Mehta Looms' });
  expect(thisBusinessId.value).toBe('151');
  rootStack.back();
  expect(rootStack.present).toHaveLength(2);
  expect(rootStack.top?.element).toMatchObject({ props: { businessId: '151', isOtherUser: false } });
});

test.each([
  ['Description', '', 'Done'],
  ['Description', 'Cotton', 'Your business has been saved.'],
  ['Business name', 'Mehta Weavers', 'Your business has been saved.'],
  ['Business name', 'Mehta Cotton', 'Your first try has arrived.'],
])('a business whose confirmation got lost is registered once; then typed as %s: "%s"', async (field, text, told) => {
  const { screen, button } = await openForm();
  await screen.getByLabelText('Business name').fill('Mehta Looms');
  await screen.getByLabelText('Address').fill('4, Mill Road');
  const bringBack = loseReply('addBusiness', { goesDown: true });
  await button('Register').click();
  await expect.poll(() => messages.value[0]?.text).toContain('No connection');
  bringBack();
  await screen.getByLabelText(field).fill(text);
  const isRefused = told.startsWith('Your first try');
  if (isRefused) backend().trouble('saveBusiness', { body: { status: 0, message: 'No' } });
  else if (text) {
    backend().trouble('saveBusiness', { status: 500 });
    await button('Register').click();
    await said('Something went wrong. Please try again.');
  }
  await button('Register').click();
  await expect.element(button('View business')).toBeVisible();
  expect(messages.value[0]?.text).toContain(told);
  expect(sent('addBusiness')).toHaveLength(1);
  expect(thisBusinessId.value).toBe('151');
  const { name, descriptions } = backend().store.of(directorySeed).find(151)!;
  expect([name, descriptions].includes(text)).toBe(!isRefused);
  expect(await Pref.getString(Pref.businessName)).toBe(name);
});

test('who has registered a business on another device is led to that instead of registering another', async () => {
  const { screen, button } = await openForm();
  await signInAs(1);
  await screen.getByLabelText('Business name').fill('Patel Looms');
  await screen.getByLabelText('Address').fill('4, Mill Road');
  await button('Register').click();
  await expect.element(screen.getByText('You have registered a business already.')).toBeVisible();
  await button('View business').click();
  expect(rootStack.top?.element).toMatchObject({ props: { businessId: '1' } });
  expect(sent('addBusiness')).toEqual([]);
});

test('the form starts with the number and the place that the member has by now', async () => {
  Object.assign(backend().store.of(membersSeed).byId(2)!, { phone: '9876599999', pincode: '307001', city: 'Sirohi' });
  await ask(getProfile);
  const { screen } = await openForm();
  await expect.element(screen.getByLabelText('Mobile number')).toHaveValue('+91 - 9876599999');
  await expect.element(screen.getByLabelText('Pincode')).toHaveValue('307001');
  await expect.element(screen.getByRole('button', { name: 'City: Sirohi' })).toBeVisible();
});

test('the browser asks before a reload loses what was typed, and only then', async () => {
  const { screen, button } = await openForm();
  const asks = () => !dispatchEvent(new Event('beforeunload', { cancelable: true }));
  expect(asks()).toBe(false);
  await screen.getByLabelText('Business name').fill('Mehta Looms');
  const link = document.createElement('a');
  const opened = new Promise((resolve) => link.addEventListener('click', () => resolve(asks())));
  openApp(link);
  expect(await opened).toBe(false);
  expect(asks()).toBe(true);
  await button('Skip').click();
  await expect.poll(asks).toBe(false);
});

test.each([
  ['is looked up', { body: { status: 1, data: { business_id: 77, business_name: 'Mehta Looms' } } }, '77', 3],
  ['isn’t sent again where nobody can tell', { status: 500 }, '', 1],
])('a new business that the reply doesn’t name %s', async (_, profile, id, pages) => {
  const { screen, button } = await openForm();
  await screen.getByLabelText('Business name').fill('Mehta Looms');
  await screen.getByLabelText('Address').fill('4, Mill Road');
  backend().trouble('addBusiness', { body: { status: 1, message: 'Registered' } });
  const answer = holdReply('/addBusiness');
  const known = sent('getprofile').length;
  await button('Register').click();
  await expect.poll(() => sent('getprofile').length).toBeGreaterThan(known);
  backend().trouble('getprofile', profile);
  await answer();
  await said('Registered');
  await expect.poll(() => rootStack.present).toHaveLength(pages);
  expect(thisBusinessId.value).toBe(id);
});
