import { expect, test } from 'vitest';
import type { ForYou } from '@/api/events';
import { hasBegun } from '../schedule';
import {
  eventToSend,
  lastDayProblem,
  movedEnd,
  movedStart,
  movedStartTime,
  newEvent,
  priceProblem,
} from './eventDraft';

const days = { ...newEvent(''), start_date: '2027-03-10', end_date: '2027-03-12', event_end_date: '2027-03-12' };
const series = { ...days, event_end_date: '2027-05-07' };

test.each([
  ['a later start moves the end', movedStart(days, '2027-03-20'), ['2027-03-20', '2027-03-20', '2027-03-20']],
  ['an earlier start doesn’t', movedStart(days, '2027-03-01'), ['2027-03-01', '2027-03-12', '2027-03-12']],
  ['the last day goes with the end', movedEnd(days, '2027-03-15'), ['2027-03-10', '2027-03-15', '2027-03-15']],
  ['unless it comes later', movedEnd(series, '2027-03-15'), ['2027-03-10', '2027-03-15', '2027-05-07']],
  ['or would come first', movedEnd(series, '2027-06-01'), ['2027-03-10', '2027-06-01', '2027-06-01']],
])('%s', (_, moved, expected) => {
  const { start_date, end_date, event_end_date } = { ...days, ...moved };
  expect([start_date, end_date, event_end_date]).toEqual(expected);
});

test('another hour moves the end along, over midnight too', () => {
  const evening = { ...days, end_date: '2027-03-10', start_time: '16:00', end_time: '17:30' };
  expect(movedStartTime(evening, '18:30')).toMatchObject({
    start_time: '18:30',
    end_date: '2027-03-10',
    end_time: '20:00',
  });
  expect(movedStartTime(evening, '23:00')).toMatchObject({ end_date: '2027-03-11', end_time: '00:30' });
  expect(movedStartTime(evening, '')).toEqual({ start_time: '' });
});

test.each([
  ['Weekly', '2027-03-10', '2027-03-16', '17-Mar-2027'],
  ['Weekly', '2027-03-10', '2027-03-17', ''],
  ['Daily', '2027-03-10', '2027-03-10', '11-Mar-2027'],
  ['Monthly', '2027-01-31', '2027-03-30', '31-Mar-2027'],
  ['Yearly', '2027-03-10', '2027-12-31', '10-Mar-2028'],
  ['Fortnightly', '2027-03-10', '2027-03-10', ''],
])('%s from %s on: %s as its last date needs to be "%s"', (event_repeat, day, event_end_date, earliest) => {
  const event = { ...days, event_repeat, start_date: day, end_date: day, event_end_date };
  const problem = earliest && expect.stringContaining(earliest);
  expect(lastDayProblem(event, newEvent('')) || '').toEqual(problem);
  const stored = { ...event, id: '3' };
  expect(lastDayProblem({ ...stored, title: 'New name' }, stored)).toBe(false);
  expect(lastDayProblem(stored, { ...stored, event_repeat: 'Not repeat' }) || '').toEqual(problem);
});

test.each([
  ['nothing', {}, true],
  ['a house number', { street_address: 'Flat 4, 12 station road, Navrangpura' }, true],
  ['the street', { street_address: 'Athwa Lines, Surat' }, false],
  ['the pincode', { location_id: '9' }, false],
  [
    'a street that was searched for, then its pincode',
    { pin: { street: '', location_id: '' }, location_id: '9' },
    true,
  ],
])('whoever changes %s of a place: its pin stays: %s', (_, changes, stays) => {
  const street_address = '12 Station Road, Navrangpura';
  const place = { street_address, location_id: '1', latitude: '23.04', longitude: '72.55' };
  const stored = { ...days, ...place, pin: { street: street_address, location_id: '1' } };
  const { latitude, longitude } = eventToSend({ ...stored, ...changes });
  expect([latitude, longitude]).toEqual(stays ? ['23.04', '72.55'] : ['0.0', '0.0']);
});

test('an event costs a number from 1 up, which goes out without its commas', () => {
  const sent = (event_price: string) => eventToSend({ ...days, event_price }).event_price;
  for (const price of ['1', '250', '99.50']) expect([priceProblem(price), sent(price)]).toEqual([false, price]);
  expect([priceProblem('1,000'), sent('1,000'), sent('1,00,000.50 ')]).toEqual([false, '1000', '100000.50']);
  for (const price of ['0', '0.5', '-5']) expect(priceProblem(price)).toContain('less than 1');
  for (const price of ['', 'abc', '1e3', '1,5', ',100']) expect(priceProblem(price)).toContain('lease enter');
});

test('a new event is still open to join once it is made', () => {
  const { timezoneName, ...event } = newEvent('');
  expect(hasBegun({ ...event, timezone: { name: timezoneName } } as unknown as ForYou)).toBe(false);
});
