/*
 * Renders `PaginationListing` in a browser on top of the real `usePagedList`, with only the `load`
 * function made up. The tests decide when a page comes or fails, then look at what is on the page:
 * the placeholder, the Retry button or the rows. They cover a retry by hand, a retry when the
 * browser reports a connection, and the drawing of a long list in parts.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { RequestFailed } from '@/api/transport';
import { Failure } from '@/core/failures';
import { PaginationListing } from './PaginationListing';
import { type Page, usePagedList } from './usePagedList';

test('a list that is asked for again after a failure shows that it is on its way', async () => {
  // Holds the requests open in the order they were made, so that the test can look at the list
  // between asking and answering.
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
  // By now the first load counts as over, since it failed. The placeholder has to come from there
  // being no rows while a request is under way.
  await expect.element(screen.getByText('On its way')).toBeVisible();
  asked[1]!.resolve({ items: ['A row'], more: false });
  await expect.element(screen.getByText('A row')).toBeVisible();
  expect(screen.getByText('On its way').query()).toBeNull();
});

test('rows that didn’t come for want of a connection come by themselves once it is back', async () => {
  // Replies in the order of the requests, where null stands for a lost connection: page 1 fails,
  // then brings "First"; page 2 fails, then brings "Second". Once the array is used up, `shift`
  // gives undefined, so a request for page 3 fails as well.
  const pages = [null, ['First'], null, ['Second']];
  const load = async () => {
    const items = pages.shift();
    if (!items) throw new RequestFailed('network');
    return { items, more: true };
  };
  function List() {
    const list = usePagedList('', load, (item) => item);
    return <PaginationListing list={list}>{(item) => item}</PaginationListing>;
  }
  const screen = await render(<List />);
  for (const row of ['First', 'Second']) {
    await expect.element(screen.getByRole('button', { name: 'Retry' })).toBeVisible();
    dispatchEvent(new Event('online'));
    await expect.element(screen.getByText(row)).toBeVisible();
  }
});

test('thousands of rows that a page makes of a short list are drawn part by part, too', async () => {
  const days = Array.from({ length: 250 }, (_, index) => `Day ${index + 1}`);
  const load = async () => ({ items: ['A year'], more: false });
  function Days() {
    const years = usePagedList('', load, (item) => item);
    // One loaded row becomes 250 here, after the hook has done its own counting, so the listing
    // itself must limit what it draws.
    const list = { ...years, items: years.items.flatMap(() => days) };
    return <PaginationListing list={list}>{(day) => <p style={{ height: 100 }}>{day}</p>}</PaginationListing>;
  }
  const screen = await render(<Days />);
  await expect.element(screen.getByText('Day 100')).toBeInTheDocument();
  expect(screen.getByText('Day 101').query()).toBeNull();
  // At 100 pixels a row, the end of the first 100 rows lies far below the screen. Scrolling there
  // brings the next 100.
  screen.getByText('Day 100').element().scrollIntoView();
  await expect.element(screen.getByText('Day 200')).toBeInTheDocument();
});
