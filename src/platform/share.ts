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

/** Called where there is no share sheet and only a press of a button may copy: `offer` shows that button. */
export function onCopyRefused(offer: Offer): void {
  offerToCopy = offer;
}

/**
 * Opens the system's share sheet. Closing it without a choice is no failure. False where there is none: then the
 * text is on the clipboard, and the files are among the downloads. Where the browser refuses to copy by itself, the
 * member is offered a button instead, and nobody waits for what they do with it.
 */
export function openShareSheet(shared: Shared): Promise<boolean> {
  const { text, subject, files = [] } = shared;
  // A picture is drawn anew for each tap.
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

/** Whether the member has been told by now what to do. */
async function copyInstead({ text, files = [] }: Shared): Promise<boolean> {
  for (const file of files) if (!isDownloaded(file)) download(file);
  // An empty text would take the place of what the member has on the clipboard.
  if (!text) return false;
  try {
    await copyText(text);
    return false;
  } catch (error) {
    // WebKit lets a page copy during a tap only, and the link to share has taken a request since.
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

/** Pages without https have no clipboard of their own. */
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
