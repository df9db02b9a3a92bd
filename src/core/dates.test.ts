import { expect, test } from 'vitest';
import { dateText, timeText } from './dates';

test('missing dates and times show as nothing', () => {
  expect([dateText('2024-01-05'), dateText('0000-00-00'), dateText('')]).toEqual(['05-Jan-2024', '', '']);
  expect([timeText('18:30:00'), timeText('')]).toEqual(['06:30 PM', '']);
});
