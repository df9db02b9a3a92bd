import { expect, test } from 'vitest';
import { momentOf } from '../schedule';
import { eventToSend, movedEnd, movedStart, movedStartTime, newEvent, priceProblem } from './eventDraft';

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

test('an event costs a number from 1 up, which goes out without its commas', () => {
  const sent = (event_price: string) => eventToSend({ ...days, event_price }).event_price;
  for (const price of ['1', '250', '99.50']) expect([priceProblem(price), sent(price)]).toEqual([false, price]);
  expect([priceProblem('1,000'), sent('1,000'), sent('1,00,000.50 ')]).toEqual([false, '1000', '100000.50']);
  for (const price of ['0', '0.5', '-5']) expect(priceProblem(price)).toContain('less than 1');
  for (const price of ['', 'abc', '1e3', '1,5', ',100']) expect(priceProblem(price)).toContain('lease enter');
});

test('a new event is still open to join once it is made', () => {
  const { start_date, start_time } = newEvent('');
  expect(momentOf(start_date, start_time)!.getTime()).toBeGreaterThan(Date.now());
});
