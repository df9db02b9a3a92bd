import { afterEach, describe, expect, test, vi } from 'vitest';
import { Strings } from './Strings';

afterEach(() => {
  vi.useRealTimers();
});

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const DAY = 24 * HOUR;

test.each([
  [-5 * DAY, 'Just now'],
  [2 * SECOND, 'Just now'],
  [3 * SECOND, '3 seconds ago'],
  [119 * SECOND, 'A minute ago'],
  [120 * SECOND, '2 minutes ago'],
  [2 * HOUR - SECOND, 'An hour ago'],
  [23 * HOUR, '23 hours ago'],
  [30 * HOUR, 'Yesterday'],
  [6 * DAY, '6 days ago'],
  [7 * DAY, 'Last week'],
  [8 * DAY, 'Last week'],
  [9 * DAY, '1 week ago'],
  [21 * DAY, '3 week ago'],
])('%i ms ago reads "%s"', (elapsed, text) => {
  vi.useFakeTimers({ now: 1.7e12 });
  expect(Strings.readTimestamp(1.7e12 - elapsed)).toBe(text);
});

describe('dates and times of the back end', () => {
  test.each([
    [Strings.getUserSideTime, '09:05', '09:05 AM'],
    [Strings.getUserSideTime, '12:00', '12:00 PM'],
    [Strings.getUserSideTime, '23:59:59', '11:59 PM'],
    [Strings.getUserSideTime, '00:15', '00:15 AM'],
    [Strings.getFormattedDateTime, '2024-05-17T14:03:09.000000Z', '17-05-2024 02:03 PM'],
    [Strings.getFormattedDateTime, '2024-05-17 00:03:09', '17-05-2024 12:03 AM'],
    [Strings.getUserSideDate, '2024-05-07', '07-May-2024'],
    [Strings.getUserSideDate, '2024-05-17T23:59:59.000000Z', '17-May-2024'],
    [Strings.getUserSideDate, '2024-05-17 00:00:00', '17-May-2024'],
    [Strings.getUserSideDate, '2024-01-01T02:00:00+05:30', '31-Dec-2023'],
    [Strings.dayOfTheWeek, '2024-05-17', 'Friday'],
    [Strings.getDateOfBirth, '1990-05-07', 'May 07,1990'],
    [Strings.getDateOfBirth, '1990-05-07T00:00:00', 'May 07,1990'],
    [Strings.getDateOfBirth, '1990-13-01', ' 01,1990'],
    [Strings.getDateOfBirth, '0000-00-00', ''],
    [Strings.getDateOfBirth, '1990-5-7', ''],
  ])('%o reads "%s" as "%s"', (format, text, shown) => {
    expect(format(text)).toBe(shown);
  });

  test.each([
    [Strings.getUserSideTime, ['', '9:05', 'noon!']],
    [Strings.getFormattedDateTime, ['', '2024-05-17', '2024-13-17 10:00:00']],
    [Strings.getUserSideDate, ['', 'null', '0000-00-00', '2024-02-30', '17-05-2024']],
    [Strings.get24FormatHours, ['', 'Closed']],
    [Strings.getMinutesFromString, ['', '9 AM']],
  ])('%o throws for an unreadable text', (format, texts) => {
    for (const text of texts) expect(() => format(text), text).toThrow(RangeError);
  });
});

describe('opening hours', () => {
  test.each([
    [0, 5, '12:05  AM'],
    [9, 5, '9:05  AM'],
    [12, 30, '12:30  PM'],
    [13, 0, '1:00  PM'],
    [23, 59, '11:59  PM'],
  ])('%i:%i is kept as "%s" and read back', (hour, minute, text) => {
    expect(Strings.getTimeFromPicker({ hour, minute })).toBe(text);
    expect(Strings.get24FormatHours(text)).toBe(hour);
    expect(Strings.getMinutesFromString(text)).toBe(minute);
  });

  test.each([
    ['0:05  AM', 0],
    ['6:45 PM', 18],
    ['18:45', 18],
  ])('"%s" of another app version begins at hour %i', (text, hour) => {
    expect(Strings.get24FormatHours(text)).toBe(hour);
  });
});

test('capitals, tags and codes', () => {
  expect(Strings.toCapitalize('new  delhi aB\ncD')).toBe('New  Delhi AB\ncD');
  expect(Strings.toCapitalize('')).toBe('');
  expect(Strings.toTitleCase('ROHAN  éric meHTA ')).toBe('Rohan Éric Mehta ');
  expect(Strings.getFirstLatterCap('new delhi')).toBe('New delhi');
  expect(Strings.getFirstLatterCap(null)).toBe('');
  expect(Strings.removeAllHtmlTags('<p class="a">1 &amp; <b>2</b></p> < 3')).toBe('1 &amp; 2 < 3');
  expect([0, 1, 2, 3].map(Strings.surveyStatus)).toEqual(['PENDING', 'PUBLISHED', 'PAUSED', '']);
});
