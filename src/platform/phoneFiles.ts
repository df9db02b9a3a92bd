import { isPhone } from './device';

/** In the cache, for files that other apps read. */
const SHARED = 'shared';
/** There the share target keeps what other apps have given. */
const RECEIVED = 'shared_files';

/** Some plugins tell a bare path, of which a "%" or "#" would be read as an address has them. */
const addressOf = (uri: string) =>
  uri.startsWith('/') ? `file://${uri.split('/').map(encodeURIComponent).join('/')}` : uri;

/** A phone's files travel through the app as `File` objects, as a browser's do. */
export async function readPhoneFile(uri: string, name: string, type: string): Promise<File> {
  const { Filesystem } = await import('@capacitor/filesystem');
  const { data } = await Filesystem.readFile({ path: addressOf(uri) });
  const content = typeof data === 'string' ? await (await fetch(`data:${type};base64,${data}`)).blob() : data;
  return new File([content], name, { type });
}

/** Writes a file where other apps may read it; each gets a folder of its own, so none takes another's place. */
export async function writePhoneFile(file: File): Promise<string> {
  const { Directory, Filesystem } = await import('@capacitor/filesystem');
  const folder = `${Date.now()}-${Math.random().toString(36).slice(2)}`;
  const { uri } = await Filesystem.writeFile({
    path: `${SHARED}/${folder}/${file.name.replace(/[/\\]/g, '_')}`,
    data: await base64Of(file),
    directory: Directory.Cache,
    recursive: true,
  });
  return uri;
}

/** Removes the files that went to other apps or came from them, such as receipts and a member's papers. */
export async function removePhoneFiles(): Promise<void> {
  if (!isPhone) return;
  const { Directory, Filesystem } = await import('@capacitor/filesystem');
  for (const path of [SHARED, RECEIVED]) {
    // One that was never made can't be removed.
    await Filesystem.rmdir({ path, directory: Directory.Cache, recursive: true }).catch(() => {});
  }
}

function base64Of(file: File): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^data:[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}
