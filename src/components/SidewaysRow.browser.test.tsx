import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { SidewaysRow } from './SidewaysRow';

test('the keyboard brings a button that is cut by the edge wholly into view', async () => {
  const screen = await render(
    <div style={{ width: 300 }}>
      <SidewaysRow>
        {['One', 'Two', 'Three'].map((name) => (
          <button key={name} type="button" style={{ width: 120 }}>
            {name}
          </button>
        ))}
      </SidewaysRow>
    </div>,
  );
  const right = (name: string) => screen.getByRole('button', { name }).element().getBoundingClientRect().right;
  const edge = screen.container.firstElementChild!.getBoundingClientRect().right;
  expect(right('Three')).toBeGreaterThan(edge);
  screen.getByRole('button', { name: 'Two' }).element().focus();
  await userEvent.tab();
  await expect.element(screen.getByRole('button', { name: 'Three' })).toHaveFocus();
  await expect.poll(() => right('Three')).toBeLessThanOrEqual(edge);
});
