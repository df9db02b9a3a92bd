import { isPhone } from './device';

/** The folder in the cache for files that other apps read. */
const SHARED = 'shared';
/** The folder in which the plugin for sharing stores files from other apps. */
const RECEIVED = 'shared_files';

/** Returns the address of a file. Some plugins give a bare path, whose "%" and "#" have to be encoded. */
const addressOf = (uri: string) =>
  uri.startsWith('/') ? `file://${uri.split('/').map(encodeURIComponent).join('/')}` : uri;

/** Reads a file of the phone into a `File`, as browsers have them. */
export async function readPhoneFile(uri: string, name: string, type: string): Promise<File> {
  const { Filesystem } = await import('@capacitor/filesystem');
  const { data } = await Filesystem.readFile({ path: addressOf(uri) });
  const content = typeof data === 'string' ? await (await fetch(`data:${type};base64,${data}`)).blob() : data;
  return new File([content], name, { type });
}

/**
 * Writes a file where other apps may read it, and returns its address. A folder of its own keeps it from replacing
 * another.
 */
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
    // Fails for a folder that was never made.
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
