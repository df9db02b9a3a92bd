/*
 * Checks in a real browser where `AppBar` puts its title and that none of it is cut off. The bar
 * is 360 pixels wide in each test. Its layout is corrected by a `ResizeObserver` after the first
 * drawing, so the tests poll for the final state.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { AppBar } from './AppBar';

test('a title is whole, however little room its one line would lack', async () => {
  for (let length = 14; length < 34; length += 1) {
    // The title has exactly `length` letters: at 14, "A " and " title" take 8 and six are "n".
    const { container, unmount } = await render(
      <div style={{ width: 360 }}>
        <AppBar title={`A ${'n'.repeat(length - 8)} title`} start={<b style={{ width: 48 }} />} end="Save" />
      </div>,
    );
    const heading = container.querySelector('h1')!;
    // Text wider than its box is cut off. One pixel of difference is let through, as both widths
    // are rounded.
    await expect
      .poll(() => heading.scrollWidth - heading.clientWidth, { message: heading.textContent! })
      .toBeLessThan(2);
    await unmount();
  }
});

test('the words of a wide button wrap, and leave the title its room', async () => {
  const { container } = await render(
    <div style={{ width: 360 }}>
      <AppBar
        title="Job list"
        start={<b style={{ width: 48 }} />}
        end={<button type="button">Everything that you have already applied for</button>}
      />
    </div>,
  );
  const heading = container.querySelector('h1')!;
  await expect.poll(() => heading.scrollWidth - heading.clientWidth).toBeLessThan(2);
});

test('a title stands in the middle where 16px stay free at both sides, else beside the way back', async () => {
  const places = new Set<string>();
  for (let length = 4; length < 34; length += 2) {
    const { container, unmount } = await render(
      <div style={{ width: 360 }}>
        <AppBar title={'n'.repeat(length)} start={<b style={{ width: 48 }} />} end={<b style={{ width: 96 }} />} />
      </div>,
    );
    // Each part becomes a function that measures it anew, because the title may still move between
    // two polls.
    const [start, heading, end] = [...container.querySelector('header')!.children].map((part) => () => {
      const { left, right } = part.getBoundingClientRect();
      return { left, right };
    });
    const place = () => {
      const { left, right } = heading!();
      const bar = container.querySelector('header')!.getBoundingClientRect();
      // The sums are twice the centres: a title from 100 to 260 in a bar from 0 to 360 gives 360 -
      // 360 = 0.
      const isInMiddle = Math.abs(left + right - bar.left - bar.right) < 2;
      // The right side is the one to check, since its 96 pixels are wider than the 48 at the left.
      if (isInMiddle && end!().left - right >= 16) return 'middle';
      return left - start!().right === 8 ? 'start' : 'between';
    };
    await expect.poll(place, { message: `${length} letters` }).not.toBe('between');
    places.add(place());
    await unmount();
  }
  // A set keeps the order of first appearance, so the short titles must have been in the middle
  // first.
  expect([...places]).toEqual(['middle', 'start']);
});
