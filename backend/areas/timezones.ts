/*
 * Serves a fixed list of five time zones, made once from the short rows in ZONES.
 */
import { type Handlers, ok } from '../call';

/**
 * The offsets are plain texts for standard time and don't follow summer time.
 */
const ZONES = [
  [7, 'America/New_York', '(GMT-05:00)'],
  [12, 'Europe/London', '(GMT+00:00)'],
  [16, 'Asia/Dubai', '(GMT+04:00)'],
  [19, 'Asia/Kolkata', '(GMT+05:30)'],
  [24, 'Asia/Singapore', '(GMT+08:00)'],
] as const;

export const timezones = ZONES.map(([id, name, value]) => ({
  id,
  name,
  value,
  created_at: '2022-01-10T08:00:00.000000Z',
  updated_at: null,
  deleted_at: null,
}));

export const handlers: Handlers = {
  getTimezones: () => ok(timezones),
};
