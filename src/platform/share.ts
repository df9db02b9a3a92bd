import { isPhone } from './device';
import { download } from './download';
import { writePhoneFile } from './phoneFiles';

/** A text, files, or both. */
export interface Shared {
  text?: string;
  subject?: string;
  files?: File[];
}

/**
 * Without a share sheet the text is `copied` to the clipboard, and the files are among the downloads;
 * `downloaded` says that there were only files.
 */
export type ShareOutcome = 'asked' | 'copied' | 'downloaded';

/** Opens the system's share sheet. Closing it without a choice is no failure. */
export async function openShareSheet(shared: Shared): Promise<ShareOutcome> {
  if (isPhone) return shareOnPhone(shared);
  return (await shareInBrowser(shared)) ? 'asked' : copyInstead(shared);
}

async function shareOnPhone({ text, subject, files = [] }: Shared): Promise<ShareOutcome> {
  const { Share } = await import('@capacitor/share');
  const uris = await Promise.all(files.map(writePhoneFile));
  await Share.share({ text, title: subject, ...(uris.length > 0 ? { files: uris } : {}) }).catch((error) => {
    if (!/cancel/i.test(String(error?.message))) throw error;
  });
  return 'asked';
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

async function copyInstead({ text, files = [] }: Shared): Promise<ShareOutcome> {
  for (const file of files) download(file);
  // An empty text would take the place of what the member has on the clipboard.
  if (!text) return 'downloaded';
  await copyText(text);
  return 'copied';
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
