import { expect, test, vi } from 'vitest';
import { openDirections } from './directions';
import { openOutside } from './links';
import { choosePhotos } from './photos';

vi.mock('./device', () => ({ isPhone: true, isIOS: false }));
vi.mock('./links', () => ({ openOutside: vi.fn(async (address: string) => address.startsWith('https:')) }));
vi.mock('./phoneFiles', () => ({ readPhoneFile: async (uri: string, name: string) => new File([uri], name) }));
const chooseFromGallery = vi.hoisted(() => vi.fn());
vi.mock('@capacitor/camera', () => ({
  Camera: { chooseFromGallery },
  CameraErrorCode: { ChooseMediaCancelled: 'cancelled' },
  CameraDirection: {},
  MediaTypeSelection: {},
}));

test('a phone without a navigation app opens the map page', async () => {
  vi.stubEnv('VITE_MAP_PAGE', 'https://map.example/?to=');
  expect(await openDirections({ latitude: 23.02, longitude: 72.5 })).toBe(true);
  expect(vi.mocked(openOutside).mock.calls.flat()).toEqual([
    'google.navigation:q=23.02,72.5&mode=d',
    'https://map.example/?to=23.02,72.5',
  ]);
});

test('photos keep the order in which they were chosen; none is no failure, a broken gallery is', async () => {
  chooseFromGallery.mockResolvedValue({ results: [{ uri: 'first' }, { uri: 'second' }] });
  const photos = await choosePhotos();
  expect(await Promise.all(photos.map((photo) => photo.text()))).toEqual(['first', 'second']);
  expect(new Set(photos.map(({ name }) => name)).size).toBe(2);

  chooseFromGallery.mockRejectedValue({ code: 'cancelled' });
  expect(await choosePhotos()).toEqual([]);
  chooseFromGallery.mockRejectedValue(new Error('no gallery'));
  await expect(choosePhotos()).rejects.toThrow('no gallery');
});
