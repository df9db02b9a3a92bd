/*
 * Checks in a real browser how `ActionButton` answers a key that repeats.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { DOUBLE_TAP } from '@/platform/openOnce';
import { ActionButton } from './ActionButton';

test('a key that is held down presses once, also where the caller listens to keys', async () => {
  const onKeyDown = vi.fn();
  const onClick = vi.fn();
  const screen = await render(
    <ActionButton onClick={onClick} onKeyDown={onKeyDown}>
      Send
    </ActionButton>,
  );
  await new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP));
  screen.getByRole('button').element().focus();
  // Enter goes down five times without being let go, then up once.
  await userEvent.keyboard('{Enter>5/}');
  expect(onClick).toHaveBeenCalledOnce();
  // The caller's own listener still hears each repeat, though just one click comes of them.
  expect(onKeyDown).toHaveBeenCalledTimes(5);
});
