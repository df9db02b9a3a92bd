/*
 * Checks how `messageRows` groups messages and how `timeAgo` rounds ages, with times built from
 * local dates so that the results don't depend on the time zone.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { ThreadMessage } from '@/api/chat';
import { globals } from '@/core/globals';
import { messageRows } from './messageRows';
import { timeAgo } from './timeAgo';

/**
 * Months count from 0, so 4 is May.
 */
const at = (day: number, minute: number): number => new Date(2026, 4, day, 9, minute, 7).getTime();
const written = (posted_by: string, timestamp: number): ThreadMessage => ({
  posted_by,
  timestamp,
  message: `at ${timestamp}`,
  image_file_fullurl: '',
});

beforeEach(() => {
  globals.userID = '1';
});

test('messages stand in runs of one writer on one day, and what is on its way begins none of its own day', () => {
  const messages = [
    written('2', at(3, 1)),
    written('2', at(3, 2)),
    written('2', at(3, 3)),
    written('1', at(3, 4)),
    written('1', at(4, 5)),
  ];
  // `messageRows` expects the newest message first, hence the reversal.
  const rows = messageRows(messages.toReversed(), [{ text: '  Hello ' }, { text: 'again' }]);
  const marks = rows.map(({ time, sender, isNewDay, startsRun, endsRun }) =>
    [time, sender, isNewDay && 'day', startsRun && 'starts', endsRun && 'ends'].filter(Boolean).join(' '),
  );
  expect(marks).toEqual([
    '09:01:07 partner day starts',
    '09:02:07 partner',
    '09:03:07 partner ends',
    '09:04:07 member starts ends',
    '09:05:07 member day starts ends',
    '--:-- sending starts',
    '--:-- sending ends',
  ]);
  // A text being sent takes the date of the last listed message, so it begins no day.
  expect(rows[5]).toMatchObject({ date: '2026-05-04', message: '  Hello ' });
  // With nothing listed the date is "", which equals the fallback for a missing previous row.
  expect(messageRows([], [{ text: 'Hello' }])[0]).toMatchObject({ isNewDay: false });
});

test('ages are told in whole units', () => {
  // The clock stands still, so the test and `timeAgo` read the same moment.
  vi.useFakeTimers({ now: at(3, 0) });
  const MINUTE = 60;
  const DAY = 24 * 60 * MINUTE;
  // A time ahead of the clock counts as 0; 800 days are 2.19 years, cut to 2.
  const ages: Record<string, number> = {
    '0s ago': -5,
    '59s ago': 59.9,
    '1m ago': MINUTE,
    '23h ago': DAY - 1,
    '364d ago': 364 * DAY,
    '1 year ago': 729 * DAY,
    '2 years ago': 800 * DAY,
  };
  expect(Object.values(ages).map((seconds) => timeAgo(Date.now() - seconds * 1000))).toEqual(Object.keys(ages));
  vi.useRealTimers();
});
