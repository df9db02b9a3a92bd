import { MapPin } from 'lucide-react';
import { expect, test } from 'vitest';
import { cdp } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { RowIcon } from './RowIcon';

test('the icons of later rows are cut out after the first one', async () => {
  const first = await render(<RowIcon Icon={MapPin} size={14} />);
  expect(first.container.querySelector('svg')).not.toBeNull();

  const later = await render(<RowIcon Icon={MapPin} size={14} />);
  later.container.style.color = 'white';
  const icon = later.container.firstElementChild!;
  expect(icon.tagName).toBe('SPAN');
  const picture = new Image();
  picture.src = getComputedStyle(icon).maskImage.slice(5, -2);
  await picture.decode();
  expect(picture.width).toBe(14);

  // If members have chosen their own colours in the system, the icon is as visible as the words beside it.
  const choose = (value: 'active' | 'none') => {
    const features = Object.entries({ 'forced-colors': value, 'prefers-reduced-motion': 'reduce' });
    return cdp().send('Emulation.setEmulatedMedia', { features: features.map(([name, value]) => ({ name, value })) });
  };
  await choose('active');
  const [words, drawn] = [getComputedStyle(later.container).color, getComputedStyle(icon).backgroundColor];
  await choose('none');
  expect(words).not.toBe('rgb(255, 255, 255)');
  expect(drawn).toBe(words);
});
