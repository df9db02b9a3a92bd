import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ListEnd } from './ListEnd';

test('an end that went and came back between two looks still asks for the next page', async () => {
  class BusyObserver {
    constructor(readonly report: (seen: { isIntersecting: boolean }[]) => void) {}
    observe = () => this.report([{ isIntersecting: false }, { isIntersecting: true }]);
    disconnect() {}
  }
  vi.stubGlobal('IntersectionObserver', BusyObserver);
  const next = vi.fn();
  await render(<ListEnd list={{ more: true, failure: null, isLoading: false, next }} />);
  expect(next).toHaveBeenCalledOnce();
  vi.unstubAllGlobals();
});
