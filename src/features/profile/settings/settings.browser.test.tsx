import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { ask as askBackend } from '@/api/ask';
import { onSessionEnded } from '@/api/authorization';
import { getProfile } from '@/api/profile';
import { MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { leaveEndedSession } from '@/features/authentication/shared';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator, setNamedPages } from '@/navigation/RouteGenerator';
import { signInAs, startBackend } from '@/testing/backend';
import { button, toldText } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { membersSeed } from '../../../../backend/data/members';
import { UserDynamicSettings } from './UserDynamicSettings';

const backend = startBackend();
const asked = () => backend().received.filter(({ operation }) => operation === 'getUserDynamicSettings').length;
const member = (id: number) => backend().store.of(membersSeed).byId(id);

async function open(id: number): Promise<void> {
  await signInAs(id);
  rootStack.reset(<p>Profile</p>);
  RouteGenerator.newPageWithouName(rootStack, <UserDynamicSettings />);
}

beforeEach(async () => {
  MyApp.hideMessage();
  rootStack.reset(null);
  await showStack();
});

test('switches are saved together, and stay as they were set while that fails', async () => {
  await open(5);
  const before = member(5)!.shown;
  await page.getByRole('switch', { name: 'location' }).click();
  backend().trouble('saveDyanmicSettings', { status: 500 });
  await button('Save').click();
  await expect.poll(toldText).not.toBe('');
  await expect.element(page.getByRole('switch', { name: 'location' })).toBeChecked();
  expect(member(5)!.shown).toEqual(before);
  // After the failure, the page may be old, so it loads the switches again.
  await expect.poll(() => asked()).toBe(3);
  await expect.element(page.getByRole('switch', { name: 'location' })).toBeChecked();

  // Another phone has changed a switch meanwhile.
  member(5)!.shown = [...before, 'interests'];
  await button('Save').click();
  await expect.poll(() => rootStack.present.length).toBe(1);
  expect(new Set(member(5)!.shown)).toEqual(new Set([...before, 'interests', 'location']));
});

test('the way to blocked people and out of the club stays open while the switches are missing', async () => {
  backend().trouble('getUserDynamicSettings', { status: 500 });
  await open(1);
  await expect.element(button('Retry')).toBeVisible();
  expect(button('Save').query()).toBeNull();
  await button('Blocked Accounts').click();
  await expect.element(button('Unblock').first()).toBeVisible();
});

test('nobody is skipped when people are unblocked before the next page has come', async () => {
  member(1)!.blocked = Array.from({ length: 60 }, (_, index) => 101 + index);
  const names = member(1)!.blocked.map((id) => member(id)!.name);
  const shown = () => [...document.querySelectorAll('li')].map(({ textContent }) => textContent.replace('Unblock', ''));
  await open(1);
  await button('Blocked Accounts').click();
  await expect.poll(() => shown().length).toBeGreaterThan(0);
  backend().trouble('blockUnBlockUser', { body: { status: 0, message: 'Not now' } });
  await button('Unblock').first().click();
  await button('OK').click();
  await expect.poll(toldText).toBe('Not now');
  expect(shown()).toContain(names[0]);

  await button('Unblock').first().click();
  await button('OK').click();
  await expect
    .poll(() => {
      [...document.querySelectorAll('li')].at(-1)?.scrollIntoView();
      return shown();
    })
    .toEqual(names.slice(1));
});

test('an account is deleted with a reason and the terms accepted, and leaves nothing on the phone', async () => {
  setNamedPages({ '/': () => null, '/login': () => rootStack.reset(<h1>Sign in</h1>) });
  const ask = button('Request delete account');
  await open(1);
  await button('Delete my account').click();
  await ask.click();
  await expect.element(page.getByRole('textbox')).toHaveAccessibleDescription('Please enter reason');
  await page.getByLabelText('I have a privacy concern.').click();
  await ask.click();
  await expect.element(page.getByRole('checkbox')).toBeVisible();
  await ask.click();
  await expect.element(page.getByRole('checkbox')).toHaveAccessibleDescription('Please accept terms & Condition');
  await page.getByRole('checkbox').click();
  await ask.click();
  await expect.poll(toldText).toMatch('delete your groups first');
  expect(member(1)).toBeTruthy();

  await open(4);
  await Pref.setString(Pref.userData, '{"id":4,"name":"Imran","phone":"9876543213"}');
  await button('Delete my account').click();
  await page.getByLabelText('Others').click();
  await page.getByRole('textbox').fill('Moving away');
  await ask.click();
  await page.getByRole('checkbox').click();
  onSessionEnded(leaveEndedSession);
  const bringBack = loseReply('/deleteAccount', { goesDown: true });
  await ask.click();
  await expect.poll(toldText).toContain('No connection');
  bringBack();
  // The session has ended with the account. The app learns that from any request.
  askBackend(getProfile).catch(() => {});
  await expect.element(page.getByRole('heading', { name: 'Sign in' })).toBeVisible();
  await expect.poll(toldText).toContain('Your account has been deleted.');
  expect(backend().received.findLast(({ operation }) => operation === 'deleteAccount')!.values).toEqual({
    delete_reason: 'Moving away',
  });
  expect(await Pref.getString(Pref.userData)).toBe('');
  expect(member(4)).toBeFalsy();
});
