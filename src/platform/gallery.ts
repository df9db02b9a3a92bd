import { isIOS, isPhone } from './device';
import { download } from './download';
import { dataUrl, fetchPicture, pictureFile } from './pictureFiles';

/** Returns the id of the album for the app's pictures, which is made if missing. An iPhone needs none. */
async function ownAlbum(): Promise<string | undefined> {
  if (isIOS) return undefined;
  const [{ Media }, { App }] = await Promise.all([import('@capacitor-community/media'), import('@capacitor/app')]);
  const { name } = await App.getInfo();
  const { path } = await Media.getAlbumsPath();
  const find = async () =>
    (await Media.getAlbums()).albums.find((album) => album.name === name && album.identifier.startsWith(path));
  const album = (await find()) ?? (await Media.createAlbum({ name }).then(find));
  return album?.identifier;
}

async function saveOnPhone(picture: File): Promise<boolean> {
  const { Media } = await import('@capacitor-community/media');
  const fileName = picture.name.replace(/\.\w+$/, '');
  try {
    const albumIdentifier = await ownAlbum();
    await Media.savePhoto({ path: await dataUrl(picture), fileName, albumIdentifier });
    return true;
  } catch (error) {
    if ((error as { code?: string }).code === 'accessDenied') return false;
    throw error;
  }
}

const downloaded = new WeakSet<Blob>();
/** Whether `savePicture` has already downloaded this very picture. */
export const isDownloaded = (picture: Blob): boolean => downloaded.has(picture);

/**
 * Saves a picture, or the one behind an address, in the phone's gallery or as a download. The new file's name begins
 * with `name`; without `name`, a file keeps its own. False if the member doesn't let the app into the gallery.
 */
export async function savePicture(picture: Blob | string, name?: string): Promise<boolean> {
  const isNamed = picture instanceof File && !name;
  const file = isNamed
    ? picture
    : pictureFile(typeof picture === 'string' ? await fetchPicture(picture) : picture, name);
  if (isPhone) return saveOnPhone(file);
  download(file);
  if (picture instanceof Blob) downloaded.add(picture);
  return true;
}
