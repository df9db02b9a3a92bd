/*
 * Runs the magazine screens in a real browser against the test back end, covering paging, opening
 * a magazine and retrying a failed load. Each test starts signed in as member 1 with an emptied
 * stack.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { MagazineDetails, MagazineListScreen } from '.';

const backend = startBackend();
const button = (name: string | RegExp) => page.getByRole('button', { name });

beforeEach(async () => {
  await signInAs(1);
  rootStack.reset(null);
  await showStack();
});

test('the list ends at a page that isn’t full, and opens the magazine that was tapped', async () => {
  rootStack.reset(<MagazineListScreen />);
  const rows = page.getByRole('listitem');
  await expect.element(rows.nth(9)).toBeInTheDocument();
  rows.nth(9).element().scrollIntoView();
  // Scrolling to the tenth row brings the second page, 17 rows in all. Scrolling to the last one
  // must not ask for a third, which the received page numbers confirm below.
  await expect.poll(() => rows.elements().length).toBe(17);
  rows.nth(16).element().scrollIntoView();

  await button(/Club News/)
    .nth(1)
    .click();
  await expect.element(button('Page 3 of 3')).toBeInTheDocument();
  const pages = backend().received.filter(({ operation }) => operation === 'magazineList');
  expect(pages.map(({ values }) => values.page)).toEqual([1, 2]);
});

test('a magazine from a link can be asked for again', async () => {
  // The first request for the magazine fails, and the one made by Retry succeeds.
  backend().trouble('magazineDetail', { status: 500 });
  rootStack.reset(<MagazineDetails magazineId="15" />);
  await button('Retry').click();
  await expect.element(page.getByRole('heading', { name: 'Spring/Summer' })).toBeVisible();
  await expect.element(button('Page 1 of 4')).toBeVisible();
});
