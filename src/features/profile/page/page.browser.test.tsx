/*
 * Runs the profile page in a browser against the test backend. `open` signs a member in and puts
 * the page on the root stack, and `choose` goes through the member menu up to the confirmation.
 * The tests change records directly in the backend's store, or make it refuse a request or lose a
 * reply. They then check the page, the message told and what the store holds.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { MyApp } from '@/core/MyApp';
import { profileImage } from '@/core/member';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { takePhoto } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { button, toldText } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { membersSeed } from '../../../../backend/data/members';
import { UserProfileTab } from './UserProfileTab';

// With `spy`, the module's functions keep working as they are until a test replaces one, as the
// picture test does with `takePhoto`.
vi.mock(import('@/platform/photos'), { spy: true });
const backend = startBackend();
/**
 * Reads the page as it is at that moment, without waiting. Tests therefore first await something
 * that shows that the profile has loaded.
 */
const captions = () => [...document.querySelectorAll('dt')].map(({ textContent }) => textContent);

async function open(userId: string, member = 1): Promise<void> {
  await signInAs(member);
  rootStack.reset(<UserProfileTab userId={userId} />);
}
async function choose(entry: string): Promise<void> {
  await button('Report or block').click();
  await button(entry).click();
  await button('OK').click();
}

// The message and the stack are shared by the tests. A message left over from the test before
// could satisfy `toldText` too early.
beforeEach(async () => {
  MyApp.hideMessage();
  rootStack.reset(null);
  await showStack();
});

test('others see what a member shows, and nothing else', async () => {
  await open('5');
  await expect.element(page.getByText('lakshmi@example.com')).toBeVisible();
  expect(captions()).toEqual(['E-mail']);
  expect(page.getByText('India').query()).toBeNull();
  expect(button('View picture').query()).toBeNull();
  await page.getByRole('tab', { name: 'Groups' }).click();
  await expect.element(page.getByText('oops! Group visibility is private')).toBeVisible();
  // The notice alone wouldn't prove that the groups stayed unasked for, so the requests that
  // arrived are checked as well.
  expect(backend().received.some(({ operation }) => operation.startsWith('myGroup'))).toBe(false);

  await open('6');
  await expect.element(page.getByText('Profile visibility private')).toBeVisible();
});

test('a visible phone stays on its line without a number, and then calls nobody', async () => {
  const rohan = backend().store.of(membersSeed).byId(2)!;
  // Without a code and a number the line is just the dash between them, and it has no button
  // because `open` is undefined.
  Object.assign(rohan, { phone: '', country_code: '', gender: 0, dob: '0000-00-00', shown: [...rohan.shown] });
  await open('2');
  await expect.element(page.getByText('-', { exact: true })).toBeVisible();
  expect(button('-').query()).toBeNull();
  expect(captions()).not.toContain('Gender');
  expect(captions()).not.toContain('Birthday');
});

test('members who meet their own profile get all of it, with marks at what others don’t see', async () => {
  await open('5', 5);
  await expect.element(button('Edit Profile')).toBeVisible();
  expect(button('Report or block').query()).toBeNull();
  expect(captions()).toContain('Phone number');
  // The address, and each line but the e-mail's
  await expect.poll(() => page.getByLabelText('Hidden from others').elements().length).toBe(captions().length);
  // The mark at the picture has a text of its own and so isn't part of the count above.
  await expect.element(page.getByLabelText('Others still see your picture')).toBeVisible();
  await page.getByRole('tab', { name: 'Groups' }).click();
  await expect.element(page.getByText('Groups you manage')).toBeVisible();

  // The list and the map of blood donors show their phone number, e-mail address, blood group and place.
  Object.assign(backend().store.of(membersSeed).byId(5)!, { is_blood_donor: 1, blood_group: 'O+' });
  // Opened anew, because the page on screen still holds the profile from before the change.
  await open('5', 5);
  await expect.element(page.getByText('O+')).toBeVisible();
  // Three captions have no mark: the e-mail address, the phone number and the blood group. The
  // address has lost its mark too, so it adds nothing to the count.
  expect(page.getByLabelText('Hidden from others').elements().length).toBe(captions().length - 3);
});

test('what is offered follows whether the member is blocked, which a refusal leaves as it was', async () => {
  await open('4');
  backend().trouble('blockUnBlockUser', { body: { status: 0, message: 'Not now' } });
  await choose('Block User');
  await expect.poll(toldText).toBe('Not now');
  // The entry still says `Block User`, as a refusal doesn't reach `onChange`. This second request
  // is no longer refused.
  await choose('Block User');
  await expect.poll(toldText).toBe('Imran Shaikh is blocked now.');
  await choose('Unblock User');
  await expect.poll(toldText).toBe('Imran Shaikh is no longer blocked.');
});

test('who is blocked stays so, though the member blocks them again: after a lost reply, or on an older page', async () => {
  await open('4');
  const blocked = () => backend().store.of(membersSeed).byId(1)!.blocked.includes(4);
  // The reply is lost and the connection stays down until `bringBack` runs, so the page can't
  // learn what became of the request.
  const bringBack = loseReply('/blockUnBlockUser', { goesDown: true });
  await choose('Block User');
  await expect.poll(toldText).toContain('No connection');
  bringBack();
  // The page still offers to block. Doing so again must leave the member blocked rather than
  // switch them back.
  await choose('Block User');
  await expect.poll(toldText).toBe('Done');
  expect(blocked()).toBe(true);
  // This time only the reply is lost and the connection stays up, so a single attempt ends with
  // `Done`.
  loseReply('/blockUnBlockUser');
  await choose('Unblock User');
  await expect.poll(toldText).toBe('Done');
  expect(blocked()).toBe(false);
  // The member is blocked on another device.
  backend().store.of(membersSeed).byId(1)!.blocked.push(4);
  // The page doesn't know of the change in the store and still offers to block, which must not
  // unblock the member.
  await choose('Block User');
  await expect.poll(toldText).toBe('Done');
  expect(blocked()).toBe(true);
});

test('what was changed elsewhere while the profile was open outlives an edit of it', async () => {
  await open('', 2);
  await expect.element(page.getByText('O+')).toBeVisible();
  const rohan = backend().store.of(membersSeed).byId(2)!;
  // Changed only after the page has shown `O+`, so that the page now holds an outdated value.
  rohan.blood_group = 'AB-';
  await button('Edit').click();
  await page.getByRole('textbox', { name: 'Interest' }).fill('Chess');
  await button('Save').click();
  await expect.element(page.getByText('Chess')).toBeVisible();
  // The edit must store the new interest without writing the outdated `O+` over `AB-`.
  expect(rohan).toMatchObject({ interest: 'Chess', blood_group: 'AB-' });
});

test('a new picture shows everywhere, and a refused one is told', async () => {
  // A small made-up file takes the place of a real photo, and its name can be recognised later.
  vi.mocked(takePhoto).mockImplementation(async () => new File(['…'], 'new.png', { type: 'image/png' }));
  await open('', 2);
  backend().trouble('saveProfilePicture', { body: { status: 0, message: 'Too large' } });
  await button('Choose a picture').click();
  await expect.poll(toldText).toBe('Too large');
  await button('Choose a picture').click();
  // The new picture has to reach both the shared `profileImage` and the stored user data.
  await expect.poll(() => profileImage.value).toContain('new.png');
  expect(await Pref.getString(Pref.userData)).toContain('new.png');
});

test('work that a member looks for shows on their own profile only', async () => {
  await open('', 2);
  await page.getByRole('button', { name: /Looking for job/ }).click();
  await expect.element(page.getByText('Plant dyes')).toBeVisible();
  await open('2');
  // Waits for the e-mail address first; on a page that is still loading, the missing card would
  // prove nothing.
  await expect.element(page.getByText('rohan@example.com')).toBeVisible();
  expect(page.getByText(/Looking for job/).query()).toBeNull();
});
