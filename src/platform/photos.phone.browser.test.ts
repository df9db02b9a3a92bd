import { expect, test, vi } from 'vitest';
import { choosePhotos } from './photos';

const chooseFromGallery = vi.hoisted(() => vi.fn());
vi.mock('./device', () => ({ isPhone: true, isIOS: false }));
vi.mock('@capacitor/camera', () => ({
  Camera: { chooseFromGallery },
  CameraErrorCode: { ChooseMediaCancelled: 'cancelled' },
  CameraDirection: {},
  MediaTypeSelection: {},
}));
/** Plays a gallery that doesn't shrink its photos. Their address says how wide they are. */
vi.mock('./phoneFiles', () => ({
  async readPhoneFile(width: string, name: string, type: string) {
    const canvas = new OffscreenCanvas(Number(width), 100);
    canvas.getContext('2d')!.fillRect(0, 0, 10, 10);
    return new File([await canvas.convertToBlob({ type })], name, { type });
  },
}));

test('photos keep the order in which they were chosen, made ready to send; none is no failure, a broken gallery is', async () => {
  chooseFromGallery.mockResolvedValue({ results: [{ uri: '3000' }, { uri: '400', metadata: { format: 'JPG' } }] });
  const photos = await choosePhotos({ longestSide: 1000 });
  const widths = await Promise.all(photos.map(async (photo) => (await createImageBitmap(photo)).width));
  expect(widths).toEqual([1000, 400]);
  expect(new Set(photos.map(({ name }) => name)).size).toBe(2);
  expect(photos.map(({ type }) => type)).toEqual(['image/jpeg', 'image/jpeg']);

  chooseFromGallery.mockRejectedValue({ code: 'cancelled' });
  expect(await choosePhotos()).toEqual([]);
  chooseFromGallery.mockRejectedValue(new Error('no gallery'));
  await expect(choosePhotos()).rejects.toThrow('no gallery');
});
