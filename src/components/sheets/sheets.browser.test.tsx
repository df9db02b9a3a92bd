/*
 * Opens sheets on the root stack and pulls them with made-up touch events. Whether a sheet is
 * still open is read from the top entry of the stack.
 */
import { expect, test } from 'vitest';
import { rootStack } from '@/navigation/PageStack';
import { showSheet } from '@/navigation/RouteGenerator';
import { showStack } from '@/testing/showStack';
import { Sheet } from '.';

async function show() {
  rootStack.reset(<p>page</p>);
  return showStack();
}
const isOpen = () => rootStack.top?.kind === 'sheet';

/**
 * Moves one finger down by `distance` pixels in five equal steps, or up if it is negative. A
 * second finger lands before the release, and the final event has no touches left, as with a real
 * one.
 */
function pull(element: Element, distance: number, { secondFinger = false } = {}): void {
  const { x, y } = element.getBoundingClientRect();
  const at = (offset: number, identifier = 1) =>
    new Touch({ identifier, target: element, clientX: x, clientY: y + offset });
  const touch = (type: string, touches: Touch[]) =>
    element.dispatchEvent(new TouchEvent(type, { touches, bubbles: true, cancelable: true }));
  touch('touchstart', [at(0)]);
  for (let step = 1; step <= 5; step++) touch('touchmove', [at((distance * step) / 5)]);
  if (secondFinger) touch('touchstart', [at(distance), at(0, 2)]);
  touch('touchend', []);
}

test('a sheet stops below the top of the screen and is pulled down to close it, unless its text is scrolled', async () => {
  const screen = await show();
  const lines = Array.from({ length: 60 }, (_, line) => <p key={String(line)}>line {line}</p>);
  showSheet(
    <Sheet label="Lines">
      <button type="button">Close</button>
      {lines}
    </Sheet>,
  );
  const first = screen.getByText('line 0', { exact: true });
  await expect.element(first).toBeVisible();
  const panel = first.element().closest<HTMLElement>('[role=dialog]')!;
  // Sixty lines are meant to be more than fit, so the panel reaches its greatest height.
  expect(panel.getBoundingClientRect().height).toBe(innerHeight - 100);

  // With the text scrolled, a pull down belongs to the scrolling and must not move the sheet.
  panel.scrollTop = 300;
  pull(first.element(), 400);
  expect(isOpen()).toBe(true);
  panel.scrollTop = 0;
  // The first step is already 40 pixels up, which ends the pull for good.
  pull(first.element(), -200);
  expect(isOpen()).toBe(true);
  pull(first.element(), 90, { secondFinger: true });
  // The second finger puts the panel back at once and ends the pull, so the release neither closes
  // nor animates it.
  expect(panel.style.translate).toBe('');
  pull(first.element(), 400);
  expect(isOpen()).toBe(false);
});

test('a sheet that has to be answered stays until it closes itself', async () => {
  const screen = await show();
  const close = showSheet(<Sheet label="Why?">Because</Sheet>, { dismissible: false });
  await expect.element(screen.getByText('Because')).toBeVisible();
  pull(screen.getByRole('dialog').element(), 400);
  // Going back is refused as well; only the function that `showSheet` returned closes this one.
  rootStack.back();
  expect(isOpen()).toBe(true);
  close();
  expect(isOpen()).toBe(false);
});
