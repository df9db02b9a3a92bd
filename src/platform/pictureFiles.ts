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

/** The picture behind an address. */
export async function fetchPicture(address: string): Promise<File> {
  // A copy that the browser keeps from showing the picture may lack the server's leave to read it.
  const reply = await fetch(address).catch(() => fetch(address, { cache: 'reload' }));
  const picture = await reply.blob();
  if (!reply.ok || picture.type.startsWith('text/')) throw new Error(`There is no picture (HTTP ${reply.status})`);
  return pictureFile(picture);
}

export function dataUrl(file: File): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}
