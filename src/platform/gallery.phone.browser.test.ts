/*
 * Saves pictures as on an Android phone, with the device and the media plugin mocked. `albums`
 * plays the phone's gallery and grows when the app creates an album.
 */
import { expect, test, vi } from 'vitest';
import { savePicture } from './gallery';

vi.mock('./device', () => ({ isPhone: true, isIOS: false }));

/**
 * Another app's album has the same name, so only the path tells that it isn't ours.
 */
const albums: { name: string; identifier: string }[] = [{ name: 'Club', identifier: '/other-app/Club' }];
const savePhoto = vi.hoisted(() => vi.fn());
vi.mock('@capacitor/app', () => ({ App: { getInfo: async () => ({ name: 'Club' }) } }));
vi.mock('@capacitor-community/media', () => ({
  Media: {
    savePhoto,
    getAlbums: async () => ({ albums }),
    getAlbumsPath: async () => ({ path: '/ours' }),
    createAlbum: async ({ name }: { name: string }) => void albums.push({ name, identifier: `/ours/${name}` }),
  },
}));

test("a phone keeps pictures in the app's own album, if the member lets it", async () => {
  const picture = new Blob(['picture'], { type: 'image/png' });
  expect(await savePicture(picture)).toBe(true);
  expect(await savePicture(picture)).toBe(true);
  // The first call added our album to the other app's, and the second found it there.
  expect(albums).toHaveLength(2);
  expect(savePhoto).toHaveBeenLastCalledWith({
    path: `data:image/png;base64,${btoa('picture')}`,
    fileName: expect.stringMatching(/^picture_\d+$/),
    albumIdentifier: '/ours/Club',
  });

  // A file keeps its own name, without the ending and without a number.
  await savePicture(new File([picture], 'receipt7.png', { type: 'image/png' }));
  expect(savePhoto).toHaveBeenLastCalledWith(expect.objectContaining({ fileName: 'receipt7' }));

  // A refusal by the member is an answer, false; other errors reach the caller.
  savePhoto.mockRejectedValue(Object.assign(new Error('denied'), { code: 'accessDenied' }));
  expect(await savePicture(picture)).toBe(false);
  savePhoto.mockRejectedValue(new Error('The disk is full'));
  await expect(savePicture(picture)).rejects.toThrow('full');
});
