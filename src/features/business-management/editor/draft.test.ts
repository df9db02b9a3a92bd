import { expect, test } from 'vitest';
import { type BusinessDataList, businessDetails } from '@/api/businesses';
import { draftOf, isAddressLeftBehind, requestOf, unsavedKeys } from './draft';
import { clockOf, timeOf, weekOf, withOpen } from './hours';
import { placeProblems } from './problems';

const business = (fields: object = {}): BusinessDataList =>
  businessDetails({ status: 1, data: { id: 7, name: 'Looms', ...fields } }).data;

const opened = business({
  full_address: null,
  address: '1, Lake Road',
  latitude: 'null',
  longitude: null,
  timezone: 'Asia/Kolkata',
  metatags: 'cotton, sarees,, cotton',
  business_activities: [
    { id: 5, activity_title: 'Weaving' },
    { id: 6, activity_title: 'Dyeing' },
  ],
});

test('what nobody has touched goes back as it came, and without "null"', () => {
  expect(unsavedKeys(opened, draftOf(opened))).toEqual([]);
  expect(requestOf(opened, draftOf(opened))).toMatchObject({
    id: 7,
    address: '1, Lake Road',
    latitude: '',
    longitude: '',
    location_id: '0',
    metatags: 'cotton, sarees',
    working_hours: { timezone: 'Asia/Kolkata' },
  });
});

test.each([
  ['one is added', ['Weaving', 'Dyeing', 'Classes'], ['5 Weaving', '6 Dyeing', '0 Classes']],
  ['one is mended', ['Hand weaving', 'Dyeing'], ['5 Hand weaving', '6 Dyeing']],
  ['one goes', ['Dyeing'], ['6 Dyeing', '5 Weaving delete']],
  ['one goes and one comes', ['Dyeing', 'Classes'], ['6 Dyeing', '0 Classes', '5 Weaving delete']],
  ['one stands there twice', ['Weaving', 'Dyeing', 'Weaving'], ['5 Weaving', '6 Dyeing', '0 Weaving']],
])('activities keep their ids where %s', (_, activities, rows) => {
  const changed = { ...draftOf(opened), activities };
  const sent = requestOf(opened, changed).business_activities;
  expect(sent.map((row) => `${row.id} ${row.activity_title} ${row.operation}`.trim())).toEqual(rows);
  expect(unsavedKeys(opened, changed)).toEqual(['business_activities']);
});

const [lake, here] = [{ address: '1, Lake Road' }, { latitude: '23.1' }];
test.each([
  ['the address stays, though the position is new', { city: 'Surat', ...lake, ...here }, { latitude: '26.9' }, true],
  ['the address is new', { city: 'Surat', ...lake, ...here }, { address: '2, Hill Road' }, false],
  ['there is only a position, which stays', { city: 'Surat', ...here }, {}, true],
  ['there is neither', { city: 'Surat' }, {}, false],
  ['no city was known', lake, {}, false],
])('a shop that moves leaves its address behind where %s', (_, stored, changed, isLeft) => {
  const before = business(stored);
  const draft = draftOf(before);
  expect(isAddressLeftBehind(before, { ...draft, ...changed })).toBe(false);
  expect(isAddressLeftBehind(before, { ...draft, ...changed, place: { ...draft.place, city: 'Jaipur' } })).toBe(isLeft);
});

test('a week has seven days from Monday on, whichever the record tells', () => {
  const day = (name: string, open_close: string | null, start_time: string | null = null) => ({
    name,
    open_close,
    start_time,
    end_time: null,
  });
  const names = (rows: Parameters<typeof weekOf>[0]) => Object.values(weekOf(rows)).map(({ name }) => name);
  const english = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
  const hindi = ['सोमवार', 'मंगलवार', 'बुधवार', 'गुरुवार', 'शुक्रवार', 'शनिवार', 'रविवार'];
  expect(names([])).toEqual(english);
  expect(names([day('Sunday', 'Open'), day('Friday', 'Closed')])).toEqual(english);
  expect(names(hindi.map((name) => day(name, 'Open')))).toEqual(hindi);

  const { Monday, Tuesday } = weekOf([day('Monday', 'Open', '10:00 AM'), day('Tuesday', 'open')]);
  // Without a time to close, the day gets the one that its field shows.
  expect(Monday).toMatchObject({ start_time: '10:00 AM', end_time: '6:00 PM' });
  expect(Tuesday).toMatchObject({ start_time: null });
  const closed = withOpen(Monday, false);
  const { working_hours } = requestOf(opened, { ...draftOf(opened), Monday: closed, Tuesday: withOpen(Tuesday, true) });
  expect(working_hours).toMatchObject({
    mon_open_close: '0',
    mon_start_time: '10:00',
    mon_start_time_am_pm: 'AM',
    mon_end_time: '6:00',
    mon_end_time_am_pm: 'PM',
    tue_open_close: '1',
    tue_start_time: '9:00',
    tue_start_time_am_pm: 'AM',
    tue_end_time: '6:00',
    tue_end_time_am_pm: 'PM',
    timezone: 'Asia/Kolkata',
  });
});

test.each([
  ['12:05 AM', '00:05'],
  ['9:00 AM', '09:00'],
  ['12:30  PM', '12:30'],
  ['11:59 PM', '23:59'],
])('"%s" is shown as %s and back', (text, clock) => {
  expect(clockOf(text)).toBe(clock);
  expect(timeOf(clock).replace(/ +/, ' ')).toBe(text.replace(/ +/, ' '));
});

test('a pincode has six digits, but not in every country', () => {
  const place = { ...draftOf(opened).place, city: 'Pokhara' };
  const isRight = (country: string, pincode: string, stored = '380002') =>
    !placeProblems({ ...place, country, pincode }, { ...place, pincode: stored }).pincode;
  const indian = ['4', '38000', 'abcdef', '3800011', '380001', '380 001'];
  expect(indian.filter((pincode) => isRight('India', pincode))).toEqual(['380001', '380 001']);
  expect(['', '4', '33700'].map((pincode) => isRight('Nepal', pincode))).toEqual([false, false, true]);
});

test('a place is asked for only once it is changed', () => {
  const { place } = draftOf(opened);
  const problems = (changed: object, stored = place) => {
    const { pincode, city } = placeProblems({ ...stored, ...changed }, stored);
    return [pincode && 'pincode', city && 'city'].filter(Boolean);
  };
  expect(problems({})).toEqual([]);
  expect(problems({}, { ...place, pincode: '33700' })).toEqual([]);
  expect(problems({ pincode: '380001' })).toEqual(['city']);
  expect(problems({ pincode: '3800' })).toEqual(['pincode', 'city']);
});
