import { MapPin } from 'lucide-react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { RowIcon } from './RowIcon';

test('the icons of later rows are cut out after the first one', async () => {
  const first = await render(<RowIcon Icon={MapPin} size={14} />);
  expect(first.container.querySelector('svg')).not.toBeNull();

  const later = await render(<RowIcon Icon={MapPin} size={14} />);
  const icon = later.container.firstElementChild!;
  expect(icon.tagName).toBe('SPAN');
  const picture = new Image();
  picture.src = getComputedStyle(icon).maskImage.slice(5, -2);
  await picture.decode();
  expect(picture.width).toBe(14);
});
