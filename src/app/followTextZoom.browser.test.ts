import { expect, test } from 'vitest';
import { followTextZoom } from './followTextZoom';

test("style sheets hear of the phone's own letter size, and of very large letters", async () => {
  const page = document.documentElement;
  const isLarge = () => page.hasAttribute('data-large-text');
  followTextZoom();
  await expect.poll(() => page.style.getPropertyValue('--text-zoom')).toBe('1');
  expect(isLarge()).toBe(false);
  // Stands in for the phone's setting, which computers lack.
  const setting = document.head.appendChild(document.createElement('style'));
  for (const [percent, large] of [
    [140, false],
    [150, true],
    [100, false],
  ]) {
    setting.textContent = `body > span { font-size: ${percent}px !important }`;
    await expect.poll(() => page.style.getPropertyValue('--text-zoom')).toBe(String(Number(percent) / 100));
    expect(isLarge()).toBe(large);
  }
});
