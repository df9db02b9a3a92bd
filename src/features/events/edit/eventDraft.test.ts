import { expect, test, vi } from 'vitest';
import type { ForYou } from '@/api/events';
import { hasBegun } from '../schedule';
import {
  type EventDraft,
  eventToSend,
  lastDayProblem,
  linkToSave,
  movedEnd,
  movedStart,
  movedStartTime,
  newEvent,
  priceProblem,
  startTimeProblem,
} from './eventDraft';
import { isElsewhere } from './pin';

const days = { ...newEvent(''), start_date: '2027-03-10', end_date: '2027-03-12', event_end_date: '2027-03-12' };
const oneDay = { ...days, end_date: '2027-03-10', event_end_date: '2027-03-10' };
const night = { ...days, start_time: '23:30', end_date: '2027-03-11', end_time: '00:30', event_end_date: '2027-03-11' };
const series = { ...days, event_end_date: '2027-05-07' };

test.each([
  ['a later start moves the end', movedStart(days, '2027-03-20'), ['2027-03-20', '2027-03-20', '2027-03-20']],
  [
    'so does an earlier one of a single day',
    movedStart(oneDay, '2027-03-09'),
    ['2027-03-09', '2027-03-09', '2027-03-09'],
  ],
  ['an earlier start of several doesn’t', movedStart(days, '2027-03-01'), ['2027-03-01', '2027-03-12', '2027-03-12']],
  ['a single night stays one', movedStart(night, '2027-03-09'), ['2027-03-09', '2027-03-10', '2027-03-10']],
  ['later, too', movedStart(night, '2027-03-31'), ['2027-03-31', '2027-04-01', '2027-04-01']],
  ['the last day goes with the end', movedEnd(days, '2027-03-15'), ['2027-03-10', '2027-03-15', '2027-03-15']],
  ['unless it comes later', movedEnd(series, '2027-03-15'), ['2027-03-10', '2027-03-15', '2027-05-07']],
  ['or would come first', movedEnd(series, '2027-06-01'), ['2027-03-10', '2027-06-01', '2027-06-01']],
])('%s', (_, moved, expected) => {
  const { start_date, end_date, event_end_date } = { ...days, ...moved };
  expect([start_date, end_date, event_end_date]).toEqual(expected);
});

test('an event that two devices have changed keeps a link if it needs one', () => {
  const stored: EventDraft = { ...days, event_nature: 'offline', external_link: '' };
  const draft: EventDraft = { ...stored, event_nature: 'online', external_link: 'https://example.com' };
  expect(linkToSave({ ...draft, external_link: '' }, [draft, stored])).toBe('https://example.com');
  expect(linkToSave({ ...draft, external_link: '' }, [stored, draft])).toBe('https://example.com');
  expect(linkToSave(stored, [draft])).toBe('');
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

test('a new start has to come, where the event takes place, and a stored one may be past', () => {
  vi.setSystemTime('2027-03-10T09:00:00Z');
  const start: EventDraft = { ...oneDay, start_time: '14:00' };
  const stored = { ...start, id: '3' };
  const problem = (changes: Partial<EventDraft>, before = start) =>
    startTimeProblem({ ...before, ...changes }, before) || '';
  expect(problem({})).toBe('10-Mar-2027 02:00 PM has passed in Asia/Kolkata. Please choose a later time.');
  expect(problem({ start_time: '14:45' })).toBe('');
  expect(problem({ start_time: '14:45', timezoneName: 'Asia/Tokyo (GMT+09:00)' })).toContain('passed in Asia/Tokyo');
  expect(problem({ timezoneName: 'Europe/London (GMT+00:00)' })).toBe('');
  expect(problem({ event_repeat: 'Weekly' })).toBe('');
  expect(problem({ title: 'Tea' }, stored)).toBe('');
  expect(problem({ start_time: '05:00' }, stored)).toContain('05:00 AM has passed');
  vi.useRealTimers();
});

const FOUND = { pin: { street: 'Sabarmati Ashram', isFound: true, location_id: '' }, location_id: '9' };
test.each([
  ['nothing', {}, true],
  ['a house number', { street_address: 'Flat 4, 12 station road, Navrangpura' }, true],
  ['the end', { street_address: '12 Station Road' }, true],
  ['the number', { street_address: '14 Station Road, Navrangpura' }, false],
  ['the street', { street_address: 'Athwa Lines, Surat' }, false],
  ['the pincode', { location_id: '9' }, false],
  ['all but the name of a found place', { ...FOUND, street_address: 'Gate 2, Sabarmati Ashram' }, true],
  ['the name of a found place', { ...FOUND, street_address: 'Ashram' }, false],
])('whoever changes %s of a place: its pin stays: %s', (_, changes, stays) => {
  const street_address = '12 Station Road, Navrangpura';
  const place = { street_address, location_id: '1', latitude: '23.04', longitude: '72.55' };
  const stored = { ...days, ...place, pin: { street: street_address, isFound: false, location_id: '1' } };
  const { latitude, longitude } = eventToSend({ ...stored, ...changes });
  expect([latitude, longitude]).toEqual(stays ? ['23.04', '72.55'] : ['0.0', '0.0']);
});

test.each([
  ['Kankaria Lake, Maninagar, Ahmedabad, Gujarat, India', 'Khadia, Ahmedabad, Gujarat, India', false],
  ['Athwa Lines, Surat, Gujarat, India', 'Khadia, Ahmedabad, Gujarat, India', true],
  ['Surat, Gujarat, India', 'Surat, Surat, Gujarat - 395003', false],
  ['India', 'Khadia, Ahmedabad, Gujarat, India', false],
])('%s is in another city than %s: %s', (street, locationName, expected) => {
  expect(isElsewhere(street, locationName)).toBe(expected);
});

test('an event costs a number from 1 up, which goes out without its commas', () => {
  const sent = (event_price: string) => eventToSend({ ...days, event_price }).event_price;
  for (const price of ['1', '250', '99.50']) expect([priceProblem(price), sent(price)]).toEqual([false, price]);
  expect([priceProblem('1,000'), sent('1,000'), sent('1,00,000.50 ')]).toEqual([false, '1000', '100000.50']);
  for (const price of ['0', '0.5', '-5']) expect(priceProblem(price)).toContain('less than 1');
  for (const price of ['', 'abc', '250.555', '1e3', '1,5', ',100'])
    expect(priceProblem(price)).toContain('lease enter');
});

test('a new event is still open to join once it is made', () => {
  const { timezoneName, ...event } = newEvent('');
  expect(hasBegun({ ...event, timezone: { name: timezoneName } } as unknown as ForYou)).toBe(false);
});
