import { expect, test, vi } from 'vitest';
import type { ForYou } from '@/api/events';
import { clockIn, momentIn, momentOf, startText } from './moments';
import { nextText } from './nextText';
import { atNextTime, hasBegun, hasEnded, lastDay, nextDay } from './schedule';

const HOUR = 3_600_000;
const two = (value: number) => String(value).padStart(2, '0');
/** The date and time so many hours from now, by the device's clock, as the back end writes them. */
function inHours(hours: number) {
  const moment = new Date(Date.now() + hours * HOUR);
  const start_date = [moment.getFullYear(), moment.getMonth() + 1, moment.getDate()].map(two).join('-');
  return { start_date, start_time: `${two(moment.getHours())}:${two(moment.getMinutes())}:00` };
}
const UNKNOWN = { id: '', name: '', value: '' };
const event = (fields: Partial<ForYou>) => ({ event_repeat: 'Not repeat', timezone: UNKNOWN, ...fields }) as ForYou;
const lastDate = (hours: number) => ({ event_repeat: 'Weekly', event_end_date: inHours(hours).start_date });

test.each([
  ['one that begins in an hour', inHours(1), false],
  ['one that began an hour ago', inHours(-1), true],
  ['a repeated one that goes on next month', { ...inHours(-1), ...lastDate(700) }, false],
  ['a repeated one that was over last month', { ...inHours(-1000), ...lastDate(-700) }, true],
  ['one that has begun where it takes place', { ...inHours(1), timezone: { ...UNKNOWN, value: '(GMT+23:00)' } }, true],
  ['one whose start nobody knows', { start_date: '0000-00-00', start_time: '' }, false],
])('%s', (_, fields, begun) => {
  expect(hasBegun(event(fields))).toBe(begun);
});

const endsIn = (hours: number) => {
  const { start_date: end_date, start_time: end_time } = inHours(hours);
  return { end_date, end_time };
};
test.each([
  ['one of several days that goes on', { ...inHours(-30), ...endsIn(20) }, false],
  ['one that ended an hour ago', { ...inHours(-3), ...endsIn(-1) }, true],
  [
    'a repeated one that takes place for the last time now',
    { ...inHours(-169), ...endsIn(-167), ...lastDate(-1) },
    false,
  ],
  ['one that has begun, and whose end nobody knows', { ...inHours(-1), end_date: '0000-00-00', end_time: '' }, true],
])('%s is over: %s', (_, fields, isOver) => {
  expect(hasEnded(event(fields))).toBe(isOver);
});

test.each([
  ['Asia/Kolkata', '', '2027-03-10', '2027-03-10T08:30:00.000Z'],
  // In this night the clocks change.
  ['America/New_York', '(GMT-05:00)', '2027-03-14', '2027-03-14T18:00:00.000Z'],
  ['Europe/London', '', '2027-01-10', '2027-01-10T14:00:00.000Z'],
  ['Home', '(GMT+04:00)', '2027-01-10', '2027-01-10T10:00:00.000Z'],
  ['Home', 'Home', '2027-01-10', new Date('2027-01-10T14:00').toISOString()],
])('14:00 in %s %s on %s', (name, value, day, expected) => {
  expect(momentIn({ name, value }, day, '14:00:00')!.toISOString()).toBe(expected);
});

test('a missing date is no moment, and clocks elsewhere show another time', () => {
  expect(momentOf('0000-00-00', '')).toBeUndefined();
  expect(momentIn(UNKNOWN, '0000-00-00', '')).toBeUndefined();
  const [here, there] = ['+00:00', '+05:30'].map((value) => clockIn({ name: '', value }).getTime());
  expect(Math.round(((there! - here!) / HOUR) * 2)).toBe(11);
});

test.each([
  ['Weekly', '2026-12-07', '2027-02-01', '2027-01-11'],
  ['Daily', '2020-01-01', '0000-00-00', '2027-01-05'],
  ['Monthly', '2026-10-31', '2027-06-01', '2027-01-31'],
  ['Monthly', '2026-11-30', '2027-01-29', ''],
  ['Yearly', '2024-02-29', '2030-01-01', '2028-02-29'],
  ['Weekly', '2027-01-11', '2027-02-01', ''],
  ['Not repeat', '2026-12-07', '2026-12-07', ''],
  // All objects have a property of this name. An event with such a word must not break the lists of all members.
  ['constructor', '2026-12-07', '2027-02-01', ''],
])('%s from %s to %s takes place next on "%s"', (event_repeat, start_date, event_end_date, next) => {
  const repeated = event({ event_repeat, start_date, event_end_date, start_time: '07:00:00' });
  expect(nextDay(repeated, new Date('2027-01-04T07:30'))).toBe(next);
});

test.each([
  ['Weekly', '2026-12-05', '2027-01-03', '2027-01-02'],
  ['Weekly', '2026-12-05', '2026-12-06', '2026-12-05'],
  ['Monthly', '2026-10-31', '2027-03-30', '2027-01-31'],
  ['Yearly', '2024-02-29', '2031-12-01', '2028-02-29'],
  ['Not repeat', '2026-12-05', '2026-12-31', '2026-12-05'],
])('%s from %s to %s takes place last on %s', (event_repeat, start_date, event_end_date, last) => {
  expect(lastDay(event({ event_repeat, start_date, event_end_date, start_time: '07:00:00' }))).toBe(last);
});

test('the next time of a repeated event is as long as its first, and missing ends stay so', () => {
  vi.setSystemTime('2027-01-04T12:00:00Z');
  const night = { event_repeat: 'Weekly', start_date: '2026-12-08', start_time: '22:00:00', end_date: '2026-12-09' };
  const days = (fields: Partial<ForYou>) => {
    const { start_date, end_date } = atNextTime(event({ ...night, event_end_date: '2027-02-02', ...fields }));
    return [start_date, end_date];
  };
  expect(days({})).toEqual(['2027-01-05', '2027-01-06']);
  expect(days({ end_date: '0000-00-00' })).toEqual(['2027-01-05', '0000-00-00']);
  expect(days({ event_end_date: '2026-12-31' })).toEqual(['2026-12-08', '2026-12-09']);
  expect(days({ event_repeat: 'Not repeat' })).toEqual(['2026-12-08', '2026-12-09']);
  vi.useRealTimers();
});

test('while a repeated event is on, its next time is today', () => {
  const weekly = { event_repeat: 'Weekly', start_date: '2026-12-07', event_end_date: '2027-02-01' };
  const night = event({ ...weekly, start_time: '23:00:00', end_date: '2026-12-08', end_time: '00:30:00' });
  for (const [now, next] of [
    ['2027-01-04T22:00', '04-Jan-2027'],
    ['2027-01-05T00:20', '04-Jan-2027'],
    ['2027-01-05T00:40', '11-Jan-2027'],
  ] as const) {
    vi.setSystemTime(now);
    expect(nextText(night)).toContain(next);
  }
  // The host has taken the end of the first time for that of the last.
  const daily = {
    event_repeat: 'Daily',
    start_date: '2027-01-02',
    start_time: '18:00:00',
    event_end_date: '2027-01-10',
  };
  vi.setSystemTime('2027-01-05T19:00');
  expect(nextText(event({ ...daily, end_date: '2027-01-10', end_time: '20:00:00' }))).toContain('05-Jan-2027');
  vi.useRealTimers();
});

test('a time names its zone where the clocks of the device show another', () => {
  const start = { start_date: '2027-01-05', start_time: '18:30:00' };
  const here = { ...UNKNOWN, name: Intl.DateTimeFormat().resolvedOptions().timeZone };
  expect(startText({ ...start, timezone: here })).toBe('06:30 PM');
  const there = { ...UNKNOWN, name: 'Pacific/Chatham' };
  expect(startText({ ...start, timezone: there })).toBe('06:30 PM (Pacific/Chatham)');
});
