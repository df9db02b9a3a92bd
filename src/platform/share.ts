import { isPhone } from './device';
import { download } from './download';
import { isDownloaded } from './gallery';
import { openOnce } from './openOnce';
import { writePhoneFile } from './phoneFiles';

/** A text, files, or both. */
export interface Shared {
  text?: string;
  subject?: string;
  files?: File[];
}

type Offer = (refused: Shared & { text: string }) => unknown;
let offerToCopy: Offer | undefined;

/** Sets what happens where a browser only copies a text when a button is pressed: `offer` shows that button. */
export function onCopyRefused(offer: Offer): void {
  offerToCopy = offer;
}

/**
 * Opens the system's share sheet. Where there is none, copies the text, downloads the files, and returns false: the
 * caller then tells the member. Where the browser refuses to copy, a button for that shows instead.
 */
export function openShareSheet(shared: Shared): Promise<boolean> {
  const { text, subject, files = [] } = shared;
  // Files count as the same by name and size, since a picture is drawn anew for each tap.
  const what = JSON.stringify([text, subject, files.map(({ name, size }) => [name, size])]);
  return openOnce(what, () => share(shared));
}

async function share(shared: Shared): Promise<boolean> {
  if (isPhone) await shareOnPhone(shared);
  else if (!(await shareInBrowser(shared))) return copyInstead(shared);
  return true;
}

async function shareOnPhone({ text, subject, files = [] }: Shared): Promise<void> {
  const { Share } = await import('@capacitor/share');
  const uris = await Promise.all(files.map(writePhoneFile));
  await Share.share({ text, title: subject, ...(uris.length > 0 ? { files: uris } : {}) }).catch((error) => {
    if (!/cancel/i.test(String(error?.message))) throw error;
  });
}

async function shareInBrowser({ text, subject, files = [] }: Shared): Promise<boolean> {
  const data: ShareData = {
    ...(text ? { text } : {}),
    ...(subject ? { title: subject } : {}),
    ...(files.length > 0 ? { files } : {}),
  };
  if (!navigator.canShare?.(data)) return false;
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    // Browsers refuse a sheet when the tap that asked for it is too long ago.
    return error instanceof DOMException && error.name === 'AbortError';
  }
}

/** Downloads the files and copies the text. True if the member has been told what to do, by a button that copies. */
async function copyInstead({ text, files = [] }: Shared): Promise<boolean> {
  for (const file of files) if (!isDownloaded(file)) download(file);
  // An empty text would take the place of what the member has on the clipboard.
  if (!text) return false;
  try {
    await copyText(text);
    return false;
  } catch (error) {
    // WebKit only copies during a tap. That is over if a link had to be requested first.
    if (!offerToCopy) throw error;
    await offerToCopy({ text, files });
    return true;
  }
}

export async function copyText(text: string): Promise<void> {
  const copied = await navigator.clipboard?.writeText(text).then(
    () => true,
    () => false,
  );
  if (!copied && !copyByHand(text)) throw new Error('The text could not be copied');
}

/** Copies a text on pages without https, which have no `navigator.clipboard`. */
function copyByHand(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  field.style.cssText = 'position:fixed;opacity:0';
  document.body.append(field);
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  return copied;
}
