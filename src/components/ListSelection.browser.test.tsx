import { expect, test, vi } from 'vitest';
import { rootStack } from '@/navigation/PageStack';
import { showStack } from '@/testing/showStack';
import { entriesOf, ListSelection } from './ListSelection';

test('thousands of entries are drawn part by part, and each can be found', async () => {
  const names = Array.from({ length: 10_000 }, (_, index) => `Town ${index + 1}`);
  const onSelect = vi.fn();
  rootStack.reset(<ListSelection title="Towns" items={entriesOf(names)} onSelect={onSelect} hasSearch />);
  const screen = await showStack();
  const rows = () => screen.getByRole('listitem').elements().length;
  await expect.poll(rows).toBe(500);
  screen.getByText('Town 500', { exact: true }).element().scrollIntoView();
  await expect.poll(rows).toBe(1000);
  await screen.getByRole('textbox').fill('town 9999');
  await screen.getByRole('button', { name: 'Town 9999' }).click();
  expect(onSelect).toHaveBeenCalledWith({ id: '9998', name: 'Town 9999' });
});
