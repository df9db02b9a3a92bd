import { expect, test, vi } from 'vitest';
import { openDirections } from './directions';
import { openOutside } from './links';

vi.mock('./device', () => ({ isPhone: true, isIOS: false }));
vi.mock('./links', () => ({ openOutside: vi.fn(async (address: string) => address.startsWith('https:')) }));

test('a phone without a navigation app opens the map page', async () => {
  vi.stubEnv('VITE_MAP_PAGE', 'https://map.example/?to=');
  expect(await openDirections({ latitude: 23.02, longitude: 72.5 })).toBe(true);
  expect(vi.mocked(openOutside).mock.calls.flat()).toEqual([
    'google.navigation:q=23.02,72.5&mode=d',
    'https://map.example/?to=23.02,72.5',
  ]);
});
