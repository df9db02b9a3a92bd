import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ListEnd } from './ListEnd';

const list = { more: true, failure: null, isLoading: false };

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
