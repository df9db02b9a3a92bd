import { isIOS, isPhone } from './device';
import { withTimeout } from './withTimeout';

const ENDINGS: Record<string, string> = { 'image/jpeg': 'jpg', 'image/svg+xml': 'svg' };
let lastStamp = 0;

/** Later than every stamp before, so that no two files share a name. */
function stamp(): string {
  lastStamp = Math.max(Date.now(), lastStamp + 1);
  return new Date(lastStamp).toISOString().replace(/\D/g, '');
}

/** Storage servers often send pictures without saying that they are some. */
const typeOf = (picture: Blob): string =>
  picture.type.startsWith('image/') ? picture.type.replace(/;.*/, '') : 'image/jpeg';

/** A picture as a file with a name of its own. */
export function pictureFile(picture: Blob, name = 'picture'): File {
  const type = typeOf(picture);
  return new File([picture], `${name}_${stamp()}.${ENDINGS[type] ?? type.slice('image/'.length)}`, { type });
}

const PATIENCE = 30_000;

/** Fails when a picture keeps the member waiting for too long, as `fetch` does without a connection. */
export const inTime = <T>(picture: Promise<T>): Promise<T> =>
  withTimeout(PATIENCE, picture, () => {
    throw new TypeError('The picture did not come in time');
  });

/** The picture behind an address, as a file. `stop` ends the download. */
export const fetchPicture = async (address: string, stop?: AbortController): Promise<File> =>
  pictureFile(await fetchContent(address, 'text/', stop));

/** The document behind an address, as a file of the same name. `stop` ends the download. */
export async function fetchDocument(address: string, stop?: AbortController): Promise<File> {
  const content = await fetchContent(address, 'text/html', stop);
  return new File([content], fileNameIn(address), content);
}

/** The name that an address gives to its file. */
export function fileNameIn(address: string): string {
  const [name] = /[^/]*$/.exec(address.replace(/[?#].*/, ''))!;
  try {
    return decodeURIComponent(name);
  } catch {
    // Not every server writes a "%" as it should.
    return name;
  }
}

/**
 * Milliseconds without a single byte after which a download is given up, however long all of it takes. The iPhone's app
 * gets a file in one piece, once all of it is there.
 */
const LONGEST_SILENCE = isPhone && isIOS ? 5 * 60_000 : PATIENCE;

/** Fetches a file. Fails for a page whose type begins with `sorry`: some servers send one instead of the file. */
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
    // A copy that the browser keeps from showing the file may lack the server's leave to read it.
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
