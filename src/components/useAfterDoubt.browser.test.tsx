/*
 * Puts one page over another on the root stack and raises the doubt signal, counting how often
 * each page reloads.
 */
import { expect, test, vi } from 'vitest';
import { doubtRefresh } from '@/api/sendChange';
import { rootStack } from '@/navigation/PageStack';
import { showStack } from '@/testing/showStack';
import { useAfterDoubt } from './useAfterDoubt';

test('what is in use loads anew at once, what lies below only when it is seen again', async () => {
  const reloads = { below: vi.fn(), above: vi.fn() };
  function Shown({ name }: { name: keyof typeof reloads }) {
    useAfterDoubt(reloads[name]);
    return <p>{name}</p>;
  }
  rootStack.reset(<Shown name="below" />);
  const screen = await showStack();
  const above = rootStack.open('page', <Shown name="above" />);
  await expect.element(screen.getByText('above')).toBeVisible();
  // Each round waits for its own reload, so that two signals can't merge into one on the page in
  // use.
  for (const times of [1, 2]) {
    doubtRefresh.raise();
    await expect.poll(() => reloads.above.mock.calls.length).toBe(times);
  }
  expect(reloads.below).not.toHaveBeenCalled();
  rootStack.close(above);
  // Two signals came while the page was covered, yet it reloads once.
  await expect.poll(() => reloads.below.mock.calls.length).toBe(1);
  doubtRefresh.raise();
  await expect.poll(() => reloads.below.mock.calls.length).toBe(2);
  // The closed page no longer listens, so its count stays at two.
  expect(reloads.above).toHaveBeenCalledTimes(2);
});
