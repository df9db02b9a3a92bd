import { useCallback, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ListBody } from './ListBody';
import { ListEnd } from './ListEnd';

const list = { items: [], more: true, failure: null, isLoading: false };

test('an end that went and came back between two looks still asks for the next page', async () => {
  class BusyObserver {
    constructor(readonly report: (seen: { isIntersecting: boolean }[]) => void) {}
    observe = () => this.report([{ isIntersecting: false }, { isIntersecting: true }]);
    disconnect() {}
  }
  vi.stubGlobal('IntersectionObserver', BusyObserver);
  const next = vi.fn();
  await render(<ListEnd list={{ ...list, next }} />);
  expect(next).toHaveBeenCalledOnce();
  vi.unstubAllGlobals();
});

test('the next page is asked for before the end comes into sight', async () => {
  const next = vi.fn();
  await render(
    <div style={{ height: 200, overflow: 'auto' }}>
      <button type="button" style={{ height: 600 }}>
        Rows
      </button>
      <ListEnd list={{ ...list, next }} />
    </div>,
  );
  await vi.waitFor(() => expect(next).toHaveBeenCalledOnce());
});

test.for([0, 1])('where page after page leaves it at %i rows, the member decides how far to look', async (count) => {
  function Tab() {
    const [pages, setPages] = useState(0);
    const next = useCallback(() => setPages(pages + 1), [pages]);
    const rows = { ...list, items: Array(count).fill('A row'), isFirstLoad: false, refresh: async () => {}, next };
    return (
      <>
        <p>{pages} pages</p>
        <ListBody list={rows} placeholder="On its way" empty="Nothing so far">
          {rows.items}
        </ListBody>
      </>
    );
  }
  const screen = await render(<Tab />);
  await screen.getByRole('button', { name: 'Show more' }).click();
  await expect.element(screen.getByText('10 pages')).toBeVisible();
  await expect.element(screen.getByRole('button', { name: 'Show more' })).toBeVisible();
  await expect.element(screen.getByText(count === 0 ? 'Nothing so far' : 'A row')).toBeVisible();
});

test('a list that is refreshed again and again still goes on by itself', async () => {
  const next = vi.fn();
  const screen = await render(<ListEnd list={{ ...list, items: ['1'], next }} />);
  for (const asked of [1, 2, 3, 4, 5, 6, 7]) {
    await vi.waitFor(() => expect(next).toHaveBeenCalledTimes(asked));
    await screen.rerender(<ListEnd list={{ ...list, more: false, items: ['1', '2'], next }} />);
    await screen.rerender(<ListEnd list={{ ...list, items: ['1'], next }} />);
  }
});
