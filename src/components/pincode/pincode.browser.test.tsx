/*
 * Drives the address pickers in a real browser, against a fake back end and with the clock held
 * still. `openForm` puts a picker on a page stack and returns helpers that type, choose and read
 * the address the form holds. Because the timers are faked, a look-up starts only when a test
 * moves the clock on, in most cases by the 1000 ms that must pass after the last key. The tests
 * then compare three things: the address, the pincodes that were asked for, and the number of open
 * pages.
 */
import { type ComponentType, useState } from 'react';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { messages } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { PageStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { Form } from '../Form';
import {
  type Address,
  noAddress,
  SocialAddBusinessPincode,
  SocialBusinessPincode,
  SocialContactDetailsPincode,
  SocialPincode,
  SocialUserPincode,
} from '.';
import type { PincodeProps } from './address';

const backend = startBackend();
beforeEach(async () => {
  // `countryChoices` prefers a stored list to a request, so a list kept from one test would change
  // what the next one is offered.
  await Pref.setString(Pref.addressMaster, '');
  // Only these two are faked. The test decides when the typing delay ends, while other clocks and
  // promises go on as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => vi.useRealTimers());

/**
 * It has no location id, so a test can add the one that fits its city, such as "7" for Surat or
 * "9" for Bardoli.
 */
const surat = { pincode: '395003', country: 'India', state: 'Gujarat', district: 'Surat', city: 'Surat' };
const saved: Address = { ...surat, location_id: '7' };

/** A form with the picker; `sent()` is what it would send now. */
async function openForm(Picker: ComponentType<PincodeProps>, start = noAddress) {
  // Each render copies the address here, so `sent()` reads the newest one from outside React. A
  // plain value would stay as it was when `openForm` returned.
  let held = start;
  function Form() {
    const [address, setAddress] = useState(start);
    held = address;
    return <Picker value={address} onChange={setAddress} />;
  }
  const stack = new PageStack();
  stack.reset(<Form />);
  const screen = await showStack(stack);
  const pincode = screen.getByRole('textbox', { name: /pincode/i });
  // Only the start of the name is matched, since a row is called "City: Khadia" once it has a
  // value.
  const row = (name: string) => screen.getByRole('button', { name: new RegExp(`^${name}`) });
  async function choose(name: string, entry: string): Promise<void> {
    await row(name).click();
    // Without `exact`, "Surat" would also match a row named "District: Surat".
    await screen.getByRole('button', { name: entry, exact: true }).click();
    // Waiting for the row's new name makes sure that the choice has been rendered before a test
    // reads `sent()`.
    await expect.element(row(name)).toHaveAccessibleName(`${name}: ${entry}`);
  }
  return { screen, stack, pincode, row, choose, sent: () => held };
}

const lookedUp = () =>
  backend()
    .received.filter(({ operation }) => operation === 'getLocationByPincode')
    .map(({ values }) => values.pincode);

test('a pincode is looked up once, a second after the last key, and only when it is complete', async () => {
  const { screen, stack, pincode, row, sent } = await openForm(SocialPincode);
  await pincode.click();
  await userEvent.keyboard('38000');
  // Three seconds are well past the delay, so the empty list proves that five digits are not
  // looked up at all.
  await vi.advanceTimersByTimeAsync(3000);
  expect(lookedUp()).toEqual([]);
  expect(sent()).toEqual({ ...noAddress, pincode: '38000' });

  // "38000" becomes "3800", and 700 ms later "380001". The check at 999 ms after the last key
  // comes 1699 ms after the Backspace, so a delay that didn't start again with each key would have
  // run out by then.
  await userEvent.keyboard('{Backspace}');
  await vi.advanceTimersByTimeAsync(700);
  await userEvent.keyboard('01');
  await vi.advanceTimersByTimeAsync(999);
  expect(lookedUp()).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  await expect.element(screen.getByRole('button', { name: 'Khadia' })).toBeVisible();
  expect(lookedUp()).toEqual(['380001']);

  // If the member leaves the list without a choice, the first place counts, with its own id.
  stack.back();
  await expect.element(row('City')).toHaveAccessibleName('City: Ahmedabad');
  expect(sent()).toMatchObject({ state: 'Gujarat', city: 'Ahmedabad', location_id: '1' });
  // An Indian pincode that was found shows its city only, because `countryCode` defaults to "+91".
  expect(row('Country').query()).toBeNull();
});

test('who has gone on to the next field when the place is found keeps typing there', async () => {
  const Picker = (props: PincodeProps) => (
    <>
      <SocialPincode {...props} />
      <input aria-label="Street" />
    </>
  );
  const { screen, pincode, sent } = await openForm(Picker);
  await pincode.fill('380001');
  // The focus moves before the second is over, so the reply finds the member in another field.
  await screen.getByLabelText('Street').click();
  await vi.advanceTimersByTimeAsync(1000);
  await expect.poll(() => sent().city).toBe('Ahmedabad');
  await expect.element(screen.getByLabelText('Street')).toHaveFocus();
  // The place is filled in, but its list must not open over the field in use.
  expect(screen.getByRole('button', { name: 'Khadia', exact: true }).elements()).toHaveLength(0);
});

test('an address is never sent with a pincode that it does not belong to', async () => {
  const { screen, stack, pincode, row, sent } = await openForm(SocialPincode);
  // The delay holds for a single request: the look-up of 302001 below is answered without it.
  backend().trouble('getLocationByPincode', { delay: 9000 });
  await pincode.fill('380001');
  await vi.advanceTimersByTimeAsync(1000);
  await pincode.fill('302001');
  await vi.advanceTimersByTimeAsync(1000);
  await expect.element(screen.getByRole('button', { name: 'Jaipur' })).toBeVisible();
  await vi.advanceTimersByTimeAsync(9000);
  // 380001 was typed first but comes second, as its request was held back for 9000 ms. Once it is
  // listed, the next checks show that it changed nothing.
  await expect.poll(lookedUp).toEqual(['302001', '380001']);
  expect(sent()).toMatchObject({ pincode: '302001', city: 'Jaipur' });
  // The form and the list for 302001. A third page would have come from the late reply.
  expect(stack.present).toHaveLength(2);
  stack.back();

  await pincode.fill('395003');
  // No time has passed since the typing, so Jaipur's address is dropped at once and not only when
  // the new reply comes.
  expect(sent()).toEqual({ ...noAddress, pincode: '395003' });
  await expect.element(row('City')).toBeDisabled();
});

test('at sign-up, nothing is left of a pincode that is emptied, and whoever doesn’t know theirs goes on by hand', async () => {
  const { screen, stack, pincode, row, choose, sent } = await openForm(SocialPincode);
  const unknown = screen.getByRole('button', { name: 'Don’t know pin code' });
  await pincode.fill('380001');
  await vi.advanceTimersByTimeAsync(1000);
  await screen.getByRole('button', { name: 'Khadia' }).click();
  await expect.element(row('City')).toHaveAccessibleName('City: Khadia');
  expect(stack.present).toHaveLength(1);
  await expect.element(unknown).toBeDisabled();

  await pincode.fill('');
  expect(sent()).toEqual(noAddress);
  // Zero milliseconds are enough: an emptied pincode doesn't wait for the typing delay.
  await vi.advanceTimersByTimeAsync(0);
  await expect.element(row('City')).not.toBeInTheDocument();
  await pincode.fill('38');
  await unknown.click();
  await vi.advanceTimersByTimeAsync(1000);
  await row('City').click();
  // Without a country there is nothing to list, so a message appears and no page opens.
  expect(messages.value.map(({ text }) => text)).toContain('Please choose a country first');
  expect(stack.present).toHaveLength(1);
  await choose('Country', 'India');
  // The "38" is gone too, since the member went on without a pincode.
  expect(sent()).toEqual({ ...noAddress, country: 'India' });
});

test('without a pincode the place is chosen step by step, and another parent empties what lies below', async () => {
  const { screen, row, choose, sent } = await openForm(SocialPincode);
  await screen.getByText('Don’t know pin code').click();
  await choose('Country', 'India');
  await choose('State', 'Gujarat');
  await choose('District', 'Surat');
  await choose('City', 'Bardoli');
  // The pincode comes with the city: `inCity` spreads the entry's own 394601 over the address.
  expect(sent()).toEqual({ ...surat, pincode: '394601', city: 'Bardoli', location_id: '9' });

  await choose('State', 'Rajasthan');
  expect(sent()).toMatchObject({ state: 'Rajasthan', district: '', city: '', location_id: '' });
  // The state is enough to open the cities, even while the district is empty.
  await row('City').click();
  const search = screen.getByRole('textbox', { name: 'Search here' });
  // Blanks alone are no name to add. The query matches part of a name, so it would find "Add
  // Pindwara" as well.
  await search.fill('  ');
  expect(screen.getByRole('button', { name: 'Add' }).query()).toBeNull();
  await search.fill('Pindwara');
  await screen.getByRole('button', { name: 'Add Pindwara' }).click();
  await expect.element(row('City')).toHaveAccessibleName('City: Pindwara');
  expect(sent()).toMatchObject({ city: 'Pindwara', location_id: '' });
});

test('only a place that was found replaces what was chosen by hand', async () => {
  const { screen, stack, pincode, row, choose, sent } = await openForm(SocialPincode);
  await screen.getByText('Don’t know pin code').click();
  await choose('Country', 'India');
  await choose('State', 'Gujarat');
  await choose('District', 'Surat');
  await row('City').click();
  await screen.getByRole('textbox', { name: 'Search here' }).fill('Pindwara');
  await screen.getByRole('button', { name: 'Add Pindwara' }).click();
  // The city was typed by hand, so the location id stays empty.
  const own = { ...noAddress, country: 'India', state: 'Gujarat', district: 'Surat', city: 'Pindwara' };
  const type = async (text: string) => {
    await pincode.fill(text);
    await vi.advanceTimersByTimeAsync(1000);
  };
  await type('999999');
  await expect.poll(sent).toEqual({ ...own, pincode: '999999' });
  // This failure also counts for one request, which is why the same pincode finds Jaipur further
  // down.
  backend().trouble('getLocationByPincode', { status: 500 });
  await type('302001');
  await expect.poll(sent).toEqual({ ...own, pincode: '302001' });
  await type('30200');
  await expect.poll(sent).toEqual({ ...own, pincode: '30200' });
  await expect.element(row('City')).toHaveAccessibleName('City: Pindwara');

  await type('302001');
  await expect.poll(sent).toMatchObject({ pincode: '302001', city: 'Jaipur' });
  stack.back();
  // The address of the old pincode doesn't belong to the new one.
  await type('999999');
  await expect.element(row('Country')).toBeEnabled();
  // The same unknown pincode left the address alone before. Now the address came from a look-up,
  // so it goes.
  expect(sent()).toEqual({ ...noAddress, pincode: '999999' });
});

test('with large text on a small phone, the whole pincode can be read', async () => {
  const root = document.documentElement;
  // Read before the viewport changes, since these values change with it.
  const { innerWidth, innerHeight } = window;
  // Registered before anything is altered, so the page is restored even if a later step fails.
  onTestFinished(async () => {
    root.style.fontSize = '';
    await page.viewport(innerWidth, innerHeight);
  });
  await page.viewport(360, 640);
  root.style.fontSize = '160%';
  const { pincode } = await openForm(SocialPincode, saved);
  const input = pincode.element();
  // Text that is cut off would make `scrollWidth` the larger of the two.
  expect(input.scrollWidth).toBe(input.clientWidth);
});

test('a look-up that brings nothing says why and leaves the rows open for choosing by hand', async () => {
  const { pincode, row, sent } = await openForm(SocialPincode);
  const cases = [
    { reply: { status: 500 }, says: 'Something went wrong. Please try again.' },
    { reply: { body: { status: 1, data: [] } }, says: 'No match found. Please select ' },
  ];
  for (const [index, { reply, says }] of cases.entries()) {
    backend().trouble('getLocationByPincode', reply);
    // Gives 999990 and then 999991, so the second round is a real change and starts its own
    // look-up.
    await pincode.fill(`99999${index}`);
    await vi.advanceTimersByTimeAsync(1000);
    await vi.waitFor(() => expect(messages.value[0]?.text).toBe(says));
    await expect.element(row('Country')).toBeEnabled();
    expect(sent().city).toBe('');
  }
});

test('a saved address is open for changes from the start, and outlives its pincode', async () => {
  const { screen, pincode, choose, sent } = await openForm(SocialUserPincode, saved);
  await pincode.fill('302001');
  expect(sent()).toEqual({ ...noAddress, pincode: '302001' });
  await pincode.fill('');
  await vi.advanceTimersByTimeAsync(1000);
  // The saved address was only set aside while 302001 was complete. It returns when the pincode is
  // emptied.
  expect(sent()).toEqual({ ...saved, pincode: '' });
  await pincode.fill('3');
  expect(sent()).toEqual({ ...saved, pincode: '3' });
  await choose('City', 'Adajan');
  expect(sent()).toEqual({ ...saved, pincode: '3', city: 'Adajan', location_id: '8' });
  await choose('Country', 'Singapore');
  expect(sent()).toEqual({ ...noAddress, pincode: '3', country: 'Singapore' });
  // Singapore can't come from the fallback, which is India alone. The list was therefore fetched,
  // and stored for the next form.
  expect(JSON.parse(await Pref.getString(Pref.addressMaster))).toMatchObject({ status: 1 });
  await expect.element(screen.getByRole('button', { name: 'City' })).toBeVisible();
});

test('a damaged or useless list of countries is not kept', async () => {
  // JSON that breaks off yields no countries, so the back end is asked, and it has none either.
  // India is still offered, and the stored text stays because only a list with entries replaces
  // it.
  await Pref.setString(Pref.addressMaster, '{"status":1,"da');
  backend().trouble('getAddressMaster', { body: { status: 0, message: 'Busy' } });
  const { choose } = await openForm(SocialBusinessPincode, saved);
  await choose('Country', 'India');
  expect(await Pref.getString(Pref.addressMaster)).toBe('{"status":1,"da');
});

test("a group's address changes with its pincode alone", async () => {
  const { screen, stack, pincode, row, sent } = await openForm(SocialContactDetailsPincode, saved);
  // Nothing was typed: the saved pincode is looked up on opening, to offer its cities.
  await vi.waitFor(() => expect(lookedUp()).toEqual(['395003']));
  await expect.element(row('Country')).toBeDisabled();
  await row('City').click();
  await screen.getByRole('textbox', { name: 'Search here' }).fill('Olpad');
  // This form allows no added cities, so a name outside the list leads to no button.
  expect(screen.getByRole('button', { name: /Olpad/ }).query()).toBeNull();
  stack.back();

  await pincode.fill('39500');
  await vi.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual({ ...saved, pincode: '39500' });
  await pincode.fill('999999');
  await vi.advanceTimersByTimeAsync(1000);
  await vi.waitFor(() => expect(row('City').query()).toBeNull());
  // Unlike in the other forms, an unknown pincode leaves no rows for choosing by hand.
  expect(sent()).toEqual({ ...noAddress, pincode: '999999' });
});

test.each([
  SocialPincode,
  SocialUserPincode,
  SocialAddBusinessPincode,
  SocialBusinessPincode,
  SocialContactDetailsPincode,
])('what is wrong with an address stands at its own field: %o', async (Picker) => {
  // A part that is in order gives `false`. Here "3950" has four digits and the city is empty, so
  // both messages are due.
  const problems = (address: Address) => ({
    pincode: address.pincode.length < 6 && 'Six digits, please',
    city: address.city === '' && 'Which city?',
  });
  const Checked = (props: PincodeProps) => (
    <Form onSubmit={() => {}}>
      <Picker {...props} problems={problems} />
      <button type="submit">Save</button>
    </Form>
  );
  const { screen, pincode } = await openForm(Checked, { ...saved, pincode: '3950', city: '' });
  await screen.getByRole('button', { name: 'Save' }).click();
  await expect.element(pincode).toHaveFocus();
  await expect.element(pincode).toHaveAccessibleDescription('Six digits, please');
  const wrong = [...document.querySelectorAll<HTMLInputElement>('[aria-invalid=true]')];
  // The elements come in document order, and the exact list also proves that no other field is
  // marked.
  expect(wrong.map(({ validationMessage }) => validationMessage)).toEqual(['Six digits, please', 'Which city?']);
});
