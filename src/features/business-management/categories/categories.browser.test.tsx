import { beforeEach, expect, test, vi } from 'vitest';
import { ask } from '@/api/ask';
import { saveBusinessCategories } from '@/api/businessManagement';
import { MyApp, messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { EditCategoryPage } from '..';

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  await signInAs(1);
});

async function open() {
  const closed = vi.fn();
  rootStack.reset(<p>editor</p>);
  rootStack.open('page', <EditCategoryPage businessId="1" />, { callback: closed });
  const screen = await showStack();
  const row = (name: string) => screen.getByRole('checkbox', { name });
  const done = () => screen.getByRole('button', { name: 'Done' }).click();
  return { screen, row, done, closed };
}
const sentIds = () => backend().received.flatMap(({ values }) => values.sub_category_ids ?? []);
const said = (text: string) => vi.waitFor(() => expect(messages.value[0]?.text).toBe(text));

test('what is ticked is sent in its order, the first once more at the end, and stays ticked when that fails', async () => {
  const { row, done, closed } = await open();
  await expect.element(row('Handlooms')).toBeChecked();
  await row('Tailors').click();
  backend().trouble('saveBusinessCategories', { status: 500 });
  await done();
  await said('Something went wrong. Please try again.');
  await done();
  await vi.waitFor(() => expect(closed).toHaveBeenCalledExactlyOnceWith('success'));
  expect(sentIds()).toEqual(['[108,110,109,108]']);
});

test('a save leaves alone what another device has chosen since', async () => {
  const { row, done, closed } = await open();
  await row('Tailors').click();
  await ask(saveBusinessCategories, { business_id: '1', sub_category_ids: [110, 102] });
  await done();
  await vi.waitFor(() => expect(closed).toHaveBeenCalledOnce());
  expect(sentIds().at(-1)).toBe('[110,102,109,110]');
});

test('without a category the page stays, and a back press asks before it loses the ticks', async () => {
  const { screen, row, done, closed } = await open();
  await row('Handlooms').click();
  await row('Sarees').click();
  await done();
  await said('Please select a category');
  rootStack.back();
  await screen.getByRole('button', { name: 'Leave' }).click();
  expect(closed).toHaveBeenCalledExactlyOnceWith(undefined);
  expect(sentIds()).toEqual([]);
});
