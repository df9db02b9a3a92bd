import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Failure } from '@/core/failures';
import { PaginationListing } from './PaginationListing';
import { type Page, usePagedList } from './usePagedList';

test('a list that is asked for again after a failure shows that it is on its way', async () => {
  const asked: { resolve: (page: Page<string>) => void; reject: (error: Error) => void }[] = [];
  const load = () => new Promise<Page<string>>((resolve, reject) => asked.push({ resolve, reject }));
  function List() {
    const list = usePagedList('', load, (item) => item);
    return (
      <PaginationListing list={list} placeholder={<p>On its way</p>} empty={<p>Nothing</p>}>
        {(item) => item}
      </PaginationListing>
    );
  }
  const screen = await render(<List />);
  asked[0]!.reject(new Failure('Busy'));
  await screen.getByRole('button', { name: 'Retry' }).click();
  await expect.element(screen.getByText('On its way')).toBeVisible();
  asked[1]!.resolve({ items: ['A row'], more: false });
  await expect.element(screen.getByText('A row')).toBeVisible();
  expect(screen.getByText('On its way').query()).toBeNull();
});
