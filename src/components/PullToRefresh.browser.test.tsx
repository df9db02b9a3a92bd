/*
 * Plays touches on a scrolling element around `PullToRefresh` and counts the calls of `onRefresh`.
 * First come the pulls that must do nothing, then one that refreshes, one during that refresh, and
 * one after it.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { PullToRefresh } from './PullToRefresh';

test('only one finger that pulls far enough, from the top, asks anew, and not while that is under way', async () => {
  let finish = () => {};
  const refreshed = new Promise<void>((resolve) => {
    finish = resolve;
  });
  // Stays pending until `finish` is called. Later calls return the same promise, by then settled.
  const onRefresh = vi.fn(() => refreshed);
  const screen = await render(
    <main style={{ height: 300, overflowY: 'auto' }}>
      <PullToRefresh onRefresh={onRefresh} />
      <p style={{ height: 900 }}>Rows</p>
    </main>,
  );
  const scroller = screen.getByRole('main').element();
  const pull = (distance: number, fingers = 1) => {
    const at = (clientY: number) =>
      Array.from({ length: fingers }, (_, identifier) => new Touch({ identifier, target: scroller, clientY }));
    const touch = (type: string, touches: Touch[]) => scroller.dispatchEvent(new TouchEvent(type, { touches }));
    touch('touchstart', at(10));
    touch('touchmove', at(10 + distance));
    touch('touchend', []);
  };

  // Below the 90 pixels needed. The next two pulls go far enough, but one has two fingers and the
  // other starts with the page scrolled down.
  pull(60);
  pull(120, 2);
  scroller.scrollTop = 50;
  pull(120);
  scroller.scrollTop = 0;
  expect(onRefresh).not.toHaveBeenCalled();

  pull(120);
  await expect.element(screen.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  pull(120);
  expect(onRefresh).toHaveBeenCalledOnce();
  finish();
  await expect.element(screen.getByRole('progressbar')).not.toBeInTheDocument();
  pull(120);
  expect(onRefresh).toHaveBeenCalledTimes(2);
});
