import { expect, test } from 'vitest';
import { dateText, dayIn, timeText } from './dates';

test('missing dates and times show as nothing', () => {
  expect([dateText('2024-01-05'), dateText('0000-00-00'), dateText('')]).toEqual(['05-Jan-2024', '', '']);
  expect([dayIn('2024-01-05 00:00:00'), dayIn('0000-00-00'), dayIn(null)]).toEqual(['2024-01-05', '', '']);
  expect([timeText('18:30:00'), timeText('')]).toEqual(['06:30 PM', '']);
});
