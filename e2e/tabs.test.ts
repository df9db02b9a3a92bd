import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { fillSignIn, signIn, startApp } from './app';

const app = startApp();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

test('who signs out in one tab has left them all, and the next member finds nothing of the last one there', async () => {
  const first = await app.open();
  await signIn(first);
  await first.getByText('Asha Patel').first().waitFor();
  const second = await first.context().newPage();
  await second.goto(app.address);
  await press(second, 'Menu');
  await press(second, 'Logout');
  await second.getByRole('alertdialog').waitFor();
  await press(second, 'Log out');

  await first.getByRole('button', { name: 'Sign in with mobile' }).waitFor();
  await fillSignIn(second, 'member123', '9876543211');
  for (const page of [first, second]) {
    await press(page, 'Menu');
    await page.getByRole('dialog', { name: 'Menu' }).getByText('Rohan Mehta').waitFor();
    const stored = await page.evaluate(() => Object.keys(localStorage).map((key) => `${key}: ${localStorage[key]}`));
    expect(stored.filter((entry) => /Asha|9876543210/.test(entry) && !entry.includes('languageLabel'))).toEqual([]);
  }
});

test('a session that ends in one tab loses nothing in the others, and goes on in all of them', async () => {
  const first = await app.open();
  await signIn(first);
  const second = await first.context().newPage();
  await second.goto(app.address);
  await press(second, 'Menu');
  await press(second, 'Contact us');
  const letter = second.getByRole('textbox').last();
  await letter.fill('Where is my pass?');

  await first.route('**/api/**', (route) => route.fulfill({ status: 401, json: { status: 0 } }));
  await press(first, 'Groups');
  for (const page of [first, second]) await page.getByText('Your session has ended').first().waitFor();
  await first.unroute('**/api/**');
  await fillSignIn(first, 'member123');
  await first.getByRole('navigation').waitFor();
  await letter.click();
  expect(await letter.inputValue()).toBe('Where is my pass?');
  expect(await second.getByRole('alert').count()).toBe(0);
});
