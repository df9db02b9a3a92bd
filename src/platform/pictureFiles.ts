import { atMost } from './atMost';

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
  atMost(PATIENCE, picture, () => {
    throw new TypeError('The picture did not come in time');
  });

/** The picture behind an address, as a file. */
export const fetchPicture = (address: string): Promise<File> =>
  inTime(fetchContent(address, 'text/').then(pictureFile));

/** The document behind an address, as a file of the same name. */
export const fetchDocument = (address: string): Promise<File> =>
  inTime(fetchContent(address, 'text/html').then((content) => new File([content], fileNameIn(address), content)));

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

/** Instead of a file, some servers send a page that says sorry. */
async function fetchContent(address: string, sorry: string): Promise<Blob> {
  // A copy that the browser keeps from showing the file may lack the server's leave to read it.
  const reply = await fetch(address).catch(() => fetch(address, { cache: 'reload' }));
  const content = await reply.blob();
  if (!reply.ok || content.type.startsWith(sorry)) throw new Error(`There is no such file (HTTP ${reply.status})`);
  return content;
}

export function dataUrl(file: File): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}
