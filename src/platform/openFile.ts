import { isPhone } from './device';
import { download } from './download';
import { mayOpen, openOutside } from './links';
import { openOnce } from './openOnce';
import { writePhoneFile } from './phoneFiles';

/** Types that a tab can show without running anything in the file. */
const SHOWN = /^(application\/pdf|text\/plain|image\/(?!svg))/;

async function showInTab(file: File): Promise<boolean> {
  if (!SHOWN.test(file.type)) {
    download(file);
    return true;
  }
  const url = URL.createObjectURL(file);
  // The tab reads the file after it has opened.
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
  const tab = window.open(url, '_blank');
  // A link in the file could lead to a page that puts another one in the app's place.
  if (tab) tab.opener = null;
  return tab !== null;
}

async function showOnPhone(file: File | string): Promise<boolean> {
  const { FileViewer } = await import('@capacitor/file-viewer');
  try {
    if (typeof file === 'string') await FileViewer.openDocumentFromUrl({ url: file });
    else {
      // The plugin wants an encoded path, with "%20" for a blank.
      const { pathname } = new URL(await writePhoneFile(file));
      await FileViewer.openDocumentFromLocalPath({ path: pathname });
    }
    return true;
  } catch {
    return false;
  }
}

/** Opens a file, or the one at a web address, in whatever the device has for its kind. False if nothing can. */
export async function openFile(file: File | string): Promise<boolean> {
  if (typeof file === 'string' && !(/^https?:/i.test(file) && mayOpen(file))) return false;
  if (isPhone) return openOnce(file, () => showOnPhone(file));
  return typeof file === 'string' ? openOutside(file) : openOnce(file, () => showInTab(file));
}
