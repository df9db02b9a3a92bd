import { onDeveloperEvent } from './developer';
import { isPhone } from './device';
import { takeLaunchLink } from './launchLink';
import { readPhoneFile } from './phoneFiles';

/** Called for what reaches the app from outside: links to its pages, and what other apps share with it. */
export interface Incoming {
  link(url: string): void;
  /** `atLaunch` is true if this text has started the app. */
  text(text: string, atLaunch: boolean): void;
  /** `areAll` is false if some of the files couldn't be read. Those are missing. */
  files(files: File[], areAll: boolean): void;
}

/** What comes within so many milliseconds has started the app: the phone stores that for the first listener. */
const LAUNCH_TIME = 1000;

let listening = false;

/** Has `incoming` called from now on. Only the first call of this function counts. */
export async function listenForIncoming(incoming: Incoming): Promise<void> {
  if (listening) return;
  listening = true;
  await (isPhone ? listenOnPhone(incoming) : listenInBrowser(incoming));
}

async function listenOnPhone({ link, text, files }: Incoming): Promise<void> {
  const [{ App }, { CapacitorShareTarget }] = await Promise.all([
    import('@capacitor/app'),
    import('@capgo/capacitor-share-target'),
  ]);
  const start = Date.now();
  const launchUrl = (await App.getLaunchUrl())?.url;
  if (launchUrl) link(launchUrl);
  await App.addListener('appUrlOpen', ({ url }) => {
    // An iPhone reports the link that started the app here once more.
    if (url !== launchUrl || Date.now() - start > LAUNCH_TIME) link(url);
  });
  let last = '';
  await CapacitorShareTarget.addListener('shareReceived', async ({ texts, files: shared }) => {
    const atLaunch = Date.now() - start < LAUNCH_TIME;
    const told = JSON.stringify([texts, shared.map(({ name, mimeType }) => [name, mimeType])]);
    // Without the mend in `phone/plugins`, Android reports what started the app twice, with new copies of the files.
    if (atLaunch && told === last) return;
    last = told;
    if (shared.length === 0) return text(texts[0] ?? '', atLaunch);
    const reading = shared.map(({ uri, name, mimeType }) => readPhoneFile(uri, name, mimeType).catch(() => null));
    const read = (await Promise.all(reading)).filter((file) => file !== null);
    files(read, read.length === shared.length);
  });
}

/**
 * Browsers get no links or shares from other apps: pages of the local back end play them. `?link=` opens a short link.
 */
function listenInBrowser({ link, text, files }: Incoming): void {
  const launchLink = takeLaunchLink();
  if (launchLink) link(launchLink);
  onDeveloperEvent('link', ({ url }) => link(String(url)));
  onDeveloperEvent('shareText', (event) => text(String(event.text), false));
  onDeveloperEvent('shareFiles', (event) => files(event.files as File[], true));
}
