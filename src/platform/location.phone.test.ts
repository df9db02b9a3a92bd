import { beforeEach, expect, test, vi } from 'vitest';
import { locationService } from './location';

const phone = vi.hoisted(() => ({ isPhone: true, isIOS: false, isOn: true, location: 'granted' }));
const openAppSettings = vi.hoisted(() => vi.fn(async () => true));
vi.mock('./device', () => phone);
vi.mock('./appSettings', () => ({ openAppSettings }));
vi.mock('@capacitor/geolocation', () => ({
  Geolocation: {
    async checkPermissions() {
      if (!phone.isOn) throw new Error('Location services are not enabled.');
      return { location: phone.location, coarseLocation: phone.location };
    },
    /** Asks the member to switch the location on. Here they do. */
    async getCurrentPosition() {
      phone.isOn = true;
      return { coords: { latitude: 23, longitude: 72 } };
    },
  },
}));
beforeEach(() => openAppSettings.mockClear());

test.each([
  ['refused for good', { location: 'denied' }, true],
  ['not asked yet', { location: 'prompt' }, false],
  ['switched off on an Android phone, which can ask for it', { isOn: false }, false],
  ['switched off on an iPhone', { isOn: false, isIOS: true }, true],
])('a location that is %s', async (_, state, opensSettings) => {
  Object.assign(phone, { isOn: true, isIOS: false, location: 'granted' }, state);
  expect(await locationService.openSettings()).toBe(opensSettings);
  expect(openAppSettings).toHaveBeenCalledTimes(opensSettings ? 1 : 0);
});

test('asking for the location has Android switch it on', async () => {
  Object.assign(phone, { isOn: false, isIOS: false });
  expect(await locationService.serviceEnabled()).toBe(false);
  expect(await locationService.requestService()).toBe(true);
});
