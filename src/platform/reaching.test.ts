import { beforeEach, expect, test, vi } from 'vitest';
import { addToCalendar } from './calendar';
import { openDirections, positionOf } from './directions';
import { download } from './download';
import { openOutside } from './links';
import { callNumber, openWhatsApp } from './phoneNumbers';

vi.mock('./download', () => ({ download: vi.fn() }));
vi.mock('./links', () => ({ openOutside: vi.fn() }));
beforeEach(() => {
  vi.stubEnv('VITE_WHATSAPP_CHAT', 'https://chat.example/');
  vi.stubEnv('VITE_MAP_PAGE', 'https://map.example/?to=');
});

test.each([
  ['+91', '98765 43210', 'tel:+919876543210'],
  ['+91', '+91 98765-43210', 'tel:+919876543210'],
  ['91', '0044 20 7946 0000', 'tel:+442079460000'],
  ['+91', '079-26580000', 'tel:+917926580000'],
  ['', '079-26580000', 'tel:07926580000'],
  ['+91', '9198765432', 'tel:+919198765432'],
  ['+91', '919876543210', 'tel:+919876543210'],
])('code %j and number %j', async (code, number, address) => {
  await callNumber(code, number);
  expect(openOutside).toHaveBeenLastCalledWith(address);
  await openWhatsApp(code, number, 'Tea & talk?');
  const digits = address.replace(/\D/g, '');
  expect(openOutside).toHaveBeenLastCalledWith(`https://chat.example/${digits}?text=Tea%20%26%20talk%3F`);
});

test('the way to a record with a position, in whatever form it comes', async () => {
  const position = positionOf({ latitude: '23.02', longitude: 0 })!;
  await openDirections(position);
  expect(openOutside).toHaveBeenLastCalledWith('https://map.example/?to=23.02,0');
  for (const latitude of [null, '', 'null', '0.0', 0, undefined]) {
    expect(positionOf({ latitude, longitude: latitude })).toBeNull();
  }
  expect(positionOf({ latitude: '23.02', longitude: '' })).toBeNull();
});

test('an event without an end takes an hour in the calendar', async () => {
  await addToCalendar({ title: 'Tea, cake; and', location: 'Hall', start: new Date('2027-01-05T18:30:00Z') });
  const text = await vi.mocked(download).mock.lastCall![0].text();
  for (const line of ['SUMMARY:Tea\\, cake\\; and', 'DTSTART:20270105T183000Z', 'DTEND:20270105T193000Z']) {
    expect(text).toContain(line);
  }
});

test('no text adds a line of its own to the calendar file', async () => {
  const text = 'Fair\r\nATTENDEE:a\rATTENDEE:b\nATTENDEE:c';
  await addToCalendar({ title: text, description: text, location: text, start: new Date('2027-01-05T18:30:00Z') });
  expect(await vi.mocked(download).mock.lastCall![0].text()).not.toMatch(/[\r\n]ATTENDEE/);
});
