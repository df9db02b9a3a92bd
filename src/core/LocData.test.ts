/*
 * Checks when LocData stores a new position and when it keeps the old one. Every case starts from
 * the latitude '1', so finding '1' afterwards shows that nothing was written.
 */
import { expect, test } from 'vitest';
import type { LocationPermission, LocationService } from '@/platform/location';
import { globals } from './globals';
import { LocData } from './LocData';

/**
 * `permission` is what holds before the member is asked, `answer` what asking brings.
 */
function device(permission: LocationPermission, answer: LocationPermission, isOn = true): LocationService {
  return {
    serviceEnabled: async () => isOn,
    requestService: async () => isOn,
    permission: async () => permission,
    requestPermission: async () => answer,
    openSettings: async () => false,
    async position() {
      if (permission === 'deniedForever') throw new Error('denied');
      return { latitude: 26.9124, longitude: 75.7873 };
    },
  };
}

// The first case would end with '1' if LocData asked without need, since its answer is 'denied'.
test.each<[string, LocationService, string]>([
  ['allowed before', device('granted', 'denied'), '26.9124'],
  ['allowed now', device('denied', 'granted'), '26.9124'],
  ['allowed roughly', device('denied', 'limited'), '26.9124'],
  ['refused', device('denied', 'deniedForever'), '1'],
  ['switched off', device('granted', 'granted', false), '1'],
])('the position of a device, %s', async (_, service, latitude) => {
  globals.currentLatitude = '1';
  await new LocData(service).getLocationData();
  expect(globals.currentLatitude).toBe(latitude);
});

// Only 'denied' leads to a question, so this goes straight to position(), whose error reaches the
// caller.
test('a position refused for ever fails and changes nothing', async () => {
  globals.currentLatitude = '1';
  await expect(new LocData(device('deniedForever', 'denied')).getLocationData()).rejects.toThrow();
  expect(globals.currentLatitude).toBe('1');
});
