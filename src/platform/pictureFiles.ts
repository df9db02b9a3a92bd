import { isIOS, isPhone } from './device';
import { withTimeout } from './withTimeout';

const ENDINGS: Record<string, string> = { 'image/jpeg': 'jpg', 'image/svg+xml': 'svg' };
let lastStamp = 0;

/** Returns the time in digits, always a later one, so that no two files share a name. */
function stamp(): string {
  lastStamp = Math.max(Date.now(), lastStamp + 1);
  return new Date(lastStamp).toISOString().replace(/\D/g, '');
}

/** Returns a picture's type. Storage servers often don't say that a file is a picture: then it counts as a JPEG. */
const typeOf = (picture: Blob): string =>
  picture.type.startsWith('image/') ? picture.type.replace(/;.*/, '') : 'image/jpeg';

/** Returns a picture as a file, with a name that no other has. */
export function pictureFile(picture: Blob, name = 'picture'): File {
  const type = typeOf(picture);
  return new File([picture], `${name}_${stamp()}.${ENDINGS[type] ?? type.slice('image/'.length)}`, { type });
}

const TIMEOUT = 30_000;

/** Waits for a picture. Throws if it takes too long, just as `fetch` does without a connection. */
export const inTime = <T>(picture: Promise<T>): Promise<T> =>
  withTimeout(TIMEOUT, picture, () => {
    throw new TypeError('The picture did not come in time');
  });

/** Downloads the picture at an address. `stop` ends the download. */
export const fetchPicture = async (address: string, stop?: AbortController): Promise<File> =>
  pictureFile(await fetchContent(address, 'text/', stop));

/** Downloads the document at an address, as a file of the same name. `stop` ends the download. */
export async function fetchDocument(address: string, stop?: AbortController): Promise<File> {
  const content = await fetchContent(address, 'text/html', stop);
  return new File([content], fileNameIn(address), content);
}

/** Returns the name of the file at an address. */
export function fileNameIn(address: string): string {
  const [name] = /[^/]*$/.exec(address.replace(/[?#].*/, ''))!;
  try {
    return decodeURIComponent(name);
  } catch {
    // Some servers leave a "%" in a name as it is.
    return name;
  }
}

/**
 * A download is given up after so many milliseconds without new data, however long all of it takes. On an iPhone, all
 * data comes at once at the end.
 */
const LONGEST_SILENCE = isPhone && isIOS ? 5 * 60_000 : TIMEOUT;

/** Downloads a file. Throws if its type begins with `sorry`: some servers send a page instead of a missing file. */
async function fetchContent(address: string, sorry: string, stop = new AbortController()): Promise<Blob> {
  const { signal } = stop;
  const giveUp = () => stop.abort(new TypeError('The file did not come in time'));
  let timer = setTimeout(giveUp, LONGEST_SILENCE);
  const waitOn = () => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, LONGEST_SILENCE);
  };
  const watched = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(bytes, output) {
      waitOn();
      output.enqueue(bytes);
    },
  });
  try {
    // The browser may have a copy from showing the file, which the app isn't allowed to read.
    const reply = await fetch(address, { signal }).catch(() => fetch(address, { signal, cache: 'reload' }));
    waitOn();
    const content = await new Response(reply.body?.pipeThrough(watched), reply).blob();
    if (!reply.ok || content.type.startsWith(sorry)) throw new Error(`There is no such file (HTTP ${reply.status})`);
    return content;
  } finally {
    clearTimeout(timer);
  }
}

export function dataUrl(file: File): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}
