import { type Handlers, ok } from '../call';

const ZONES = [
  ['Asia/Kolkata', '(GMT+05:30) Chennai, Kolkata, Mumbai, New Delhi'],
  ['Asia/Dubai', '(GMT+04:00) Abu Dhabi, Muscat'],
  ['Asia/Singapore', '(GMT+08:00) Kuala Lumpur, Singapore'],
  ['Europe/London', '(GMT+00:00) London'],
  ['America/New_York', '(GMT-05:00) Eastern Time'],
] as const;

export const handlers: Handlers = {
  getTimezones: () =>
    ok(
      ZONES.map(([value, name], index) => ({
        id: index + 1,
        name,
        value,
        created_at: '2022-01-10T08:00:00.000000Z',
        updated_at: null,
        deleted_at: null,
      })),
    ),
};
