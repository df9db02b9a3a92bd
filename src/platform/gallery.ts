import { isIOS, isPhone } from './device';

const EXTENSIONS: Record<string, string> = { 'image/jpeg': 'jpg', 'image/svg+xml': 'svg' };
let lastStamp = 0;

/** Later than every stamp before, so that no two saved files share a name. */
function stamp(): string {
  lastStamp = Math.max(Date.now(), lastStamp + 1);
  return new Date(lastStamp).toISOString().replace(/\D/g, '');
}

async function download(address: string): Promise<Blob> {
  const reply = await fetch(address);
  const picture = await reply.blob();
  if (!reply.ok || picture.type.startsWith('text/')) throw new Error(`There is no picture (HTTP ${reply.status})`);
  return picture;
}

/** Storage servers often send pictures without saying that they are some. */
const typeOf = (picture: Blob): string =>
  picture.type.startsWith('image/') ? picture.type.replace(/;.*/, '') : 'image/jpeg';

function dataUrl(picture: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(new Blob([picture], { type: typeOf(picture) }));
  });
}

/** Android keeps an app's pictures in an album, named after the app; an iPhone wants none. */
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

async function saveOnPhone(picture: Blob, fileName: string): Promise<boolean> {
  const { Media } = await import('@capacitor-community/media');
  try {
    const albumIdentifier = await ownAlbum();
    await Media.savePhoto({ path: await dataUrl(picture), fileName, albumIdentifier });
    return true;
  } catch (error) {
    if ((error as { code?: string }).code === 'accessDenied') return false;
    throw error;
  }
}

function saveInBrowser(picture: Blob, fileName: string): void {
  const type = typeOf(picture);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(picture);
  link.download = `${fileName}.${EXTENSIONS[type] ?? type.slice('image/'.length)}`;
  link.click();
  // The browser reads the file after the click has returned.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

/**
 * Saves a picture, or the one behind an address, as a new file: into the phone's gallery, or as a download.
 * False when the member doesn't let the app into the gallery.
 */
export async function savePicture(picture: Blob | string, name = 'picture'): Promise<boolean> {
  const content = typeof picture === 'string' ? await download(picture) : picture;
  const fileName = `${name}_${stamp()}`;
  if (isPhone) return saveOnPhone(content, fileName);
  saveInBrowser(content, fileName);
  return true;
}
