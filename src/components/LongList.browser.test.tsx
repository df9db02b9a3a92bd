import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { LongList } from './LongList';
import { SidewaysRow } from './SidewaysRow';

test('thousands of rows come part by part as one scrolls on, until all are there', async () => {
  const items = Array.from({ length: 1050 }, (_, index) => ({ id: index + 1 }));
  const screen = await render(
    // biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it can be tapped, and keys must scroll it
    <main tabIndex={0} style={{ height: 400, overflow: 'auto' }}>
      <LongList items={items}>{({ id }) => <p style={{ height: 50 }}>Row {id}</p>}</LongList>
    </main>,
  );
  const rows = () => screen.container.querySelectorAll('li').length;
  await expect.poll(rows).toBeGreaterThan(0);
  expect(rows()).toBeLessThan(300);
  const list = screen.container.querySelector('main')!;
  await expect
    .poll(() => {
      list.scrollTop = list.scrollHeight;
      return rows();
    })
    .toBe(1050);
  await expect.element(screen.getByText('Row 1050')).toBeInTheDocument();
});

test('so do thousands of things in a row that one pushes sideways', async () => {
  const names = Array.from({ length: 450 }, (_, index) => `Shop ${index + 1}`);
  const screen = await render(
    <SidewaysRow>
      {names.map((name) => (
        <button key={name} type="button" style={{ width: 200 }}>
          {name}
        </button>
      ))}
    </SidewaysRow>,
  );
  const shops = () => screen.getByRole('button', { name: /^Shop/ }).elements();
  await expect.poll(() => shops().length).toBe(100);
  const height = () => shops()[0]!.parentElement!.offsetHeight;
  const before = height();
  await expect
    .poll(() => {
      shops().at(-1)!.scrollIntoView();
      return shops().length;
    })
    .toBe(450);
  expect(height()).toBe(before);
});

test('what comes first in a row is in view, though it comes late', async () => {
  const shops = (names: string[]) => (
    <SidewaysRow>
      {names.map((name) => (
        <button key={name} type="button" style={{ width: 300 }}>
          {name}
        </button>
      ))}
    </SidewaysRow>
  );
  const screen = await render(shops(['Bakery', 'Dairy', 'Tailor']));
  const row = screen.getByText('Bakery').element().parentElement!;
  const frame = () => new Promise(requestAnimationFrame);
  await frame();
  await frame();
  await screen.rerender(shops(['Florist', 'Bakery', 'Dairy', 'Tailor']));
  await frame();
  await frame();
  expect(row.scrollLeft).toBe(0);
});
