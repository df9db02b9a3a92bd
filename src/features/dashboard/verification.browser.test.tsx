/*
 * Drives the verification dialogue in a real browser, from the question sheet through the profile
 * page to the request that reaches the simulated back end. The first test sets the back end's
 * answers by hand and follows failure, refusal and success; the second lets a member without a
 * phone number fill in what is missing. Both put a plain page on `rootStack` before showing it, so
 * that sheets and pages open above something recognisable.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { messages } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { UserEditProfile } from '@/features/profile';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { codesSeed } from '../../../backend/data/codes';
import { membersSeed } from '../../../backend/data/members';
import { offerVerification, verification } from './shared';
import { checkUserVerification } from './verification';

const backend = startBackend();
/**
 * The match is exact because "Verify" is also the beginning of "Verify Number".
 */
const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

test('a refusal leads to the profile and on from there, a failure says so, and only a request that arrived counts', async () => {
  await Pref.setString(Pref.is_verified_phone, '1');
  rootStack.reset(<p>Feed</p>);
  await showStack();
  const request = async (trouble: object) => {
    backend().trouble('requestVerification', trouble);
    offerVerification();
    // The second call must do nothing, as the same question is already on top of the stack.
    offerVerification();
    await press('Verify');
  };

  await request({ status: 404 });
  await expect.poll(() => messages.value.map(({ text }) => text)).toEqual([expect.stringContaining('went wrong')]);

  const refusal = { body: { status: 0, message: 'Please complete your address first.' } };
  await request(refusal);
  await expect.element(page.getByText('Please complete your address first.')).toBeVisible();
  await press('Later');
  // The state becomes "1" only after `ask` succeeds, so neither the failure nor the refusal has
  // touched it.
  expect(verification.state.value).toBe('');

  // Saving the profile sends the request again by itself.
  await request(refusal);
  await press('Update Now');
  await press('Save');
  await expect.poll(() => verification.state.value).toBe('1');
  await expect.element(page.getByText('Feed')).toBeVisible();

  // With the stored phone flag at "0", `request` shows the phone dialog and returns before asking.
  // The state stays "3" although the prepared reply would have made it "1".
  verification.state.set('3');
  await Pref.setString(Pref.is_verified_phone, '0');
  await request({ body: { status: 1 } });
  await expect.element(page.getByText(/verify your phone number/)).toBeVisible();
  expect(verification.state.value).toBe('3');
});

test('who adds the missing address, and proves a new number, can ask for verification at once', async () => {
  const NISHA = 8;
  const nisha = backend().store.of(membersSeed).byId(NISHA)!;
  Object.assign(nisha, { phone: '', is_verified_phone: '0' });
  await signInAs(NISHA);
  // Without this `checkUserVerification` returns false before it loads the profile.
  await Pref.setString(Pref.user_approval_required, '1');
  rootStack.reset(<p>Feed</p>);
  await showStack();
  expect(await checkUserVerification()).toBe(true);
  const request = async () => {
    offerVerification();
    await press('Verify');
  };
  await request();
  await expect.element(page.getByText(/verify your phone number/)).toBeVisible();
  await press('OK');

  rootStack.open('page', <UserEditProfile />);
  await page.getByRole('textbox', { name: 'Phone number' }).fill('9811122233');
  await page.getByLabelText('Pincode').fill('380001');
  await press('Ahmedabad');
  await press('Verify Number');
  const sheet = page.getByRole('dialog');
  await expect.element(sheet.getByRole('textbox')).toBeVisible();
  // The code is taken from the back end's own record of what it sent to this number.
  await sheet.getByRole('textbox').fill(backend().store.of(codesSeed).sentTo('9811122233'));
  await sheet.getByRole('button').click();
  await expect.element(page.getByRole('button', { name: 'Verify Number' })).not.toBeInTheDocument();
  rootStack.back();

  loseReply('/requestVerification');
  await request();
  await expect.poll(() => verification.state.value).toBe('1');
  // The last request counts, and it must carry the number and pincode just saved: `request` reads
  // both from the preferences at the moment it is sent.
  const sent = backend().received.findLast(({ operation }) => operation === 'requestVerification')!.values;
  expect(sent).toEqual({ phone: '9811122233', pincode: '380001' });
});
