import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { AppBar } from './AppBar';

test('a title is whole, however little room its one line would lack', async () => {
  for (let length = 14; length < 34; length += 1) {
    const { container, unmount } = await render(
      <div style={{ width: 360 }}>
        <AppBar title={`A ${'n'.repeat(length - 8)} title`} start={<b style={{ width: 48 }} />} end="Save" />
      </div>,
    );
    const heading = container.querySelector('h1')!;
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
