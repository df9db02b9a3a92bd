/*
 * Checks how an edit is merged into a record that was saved elsewhere since it was read.
 */
import { expect, test } from 'vitest';
import { withChanges } from './withChanges';

test('a change leaves alone what another device has saved, but for what belongs together', () => {
  const before = { name: 'Loom', phone: '1', city: 'Surat', pincode: '395001' };
  const now = { name: 'Loom House', phone: '1', city: 'Udaipur', pincode: '313001' };
  expect(withChanges(now, before, { ...before, phone: '2' })).toEqual({ ...now, phone: '2' });
  // Only the pincode is edited, but its group brings "Surat" along, or "Udaipur" would stand
  // beside 395002.
  const moved = { ...before, pincode: '395002' };
  expect(withChanges(now, before, moved, [['city', 'pincode']])).toEqual({
    name: 'Loom House',
    phone: '1',
    city: 'Surat',
    pincode: '395002',
  });
});
