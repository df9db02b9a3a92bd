import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { messages } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { offerVerification, verification } from './shared';

const backend = startBackend();
const press = (name: string) => page.getByRole('button', { name }).click();

test('a refusal leads to the profile, a failure says so, and only a request that arrived counts', async () => {
  await Pref.setString(Pref.is_verified_phone, '1');
  rootStack.reset(<p>Feed</p>);
  await showStack();
  const request = async (trouble: object) => {
    backend().trouble('requestVerification', trouble);
    offerVerification();
    offerVerification();
    await press('Verify');
  };

  await request({ status: 500 });
  await expect.poll(() => messages.value.map(({ text }) => text)).toEqual([expect.stringContaining('went wrong')]);

  await request({ body: { status: 0, message: 'Please complete your address first.' } });
  await expect.element(page.getByText('Please complete your address first.')).toBeVisible();
  await press('Later');
  expect(verification.state.value).toBe('');

  await request({ body: { status: 1, message: 'Thank you' } });
  await expect.poll(() => verification.state.value).toBe('1');
  await expect.element(page.getByText('Feed')).toBeVisible();

  verification.state.set('3');
  await Pref.setString(Pref.is_verified_phone, '0');
  await request({ body: { status: 1 } });
  await expect.element(page.getByText(/verify your phone number/)).toBeVisible();
  expect(verification.state.value).toBe('3');
});
