import { onDeveloperEvent } from './developer';
import { isPhone } from './device';
import { takeLaunchLink } from './launchLink';
import { readPhoneFile } from './phoneFiles';

/** What reaches the app from outside: links that name a page of it, and what other apps share into it. */
export interface Incoming {
  link(url: string): void;
  /** `atLaunch` tells that this text has started the app. */
  text(text: string, atLaunch: boolean): void;
  /** `areAll` tells that each could be read; those that couldn't are missing. */
  files(files: File[], areAll: boolean): void;
}

/** What launched the app was kept for the first listener and comes at once. */
const LAUNCH_TIME = 1000;

let listening = false;

/** Listens from now on and for good; what launched the app is handed out once, however often this is called. */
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
    // An iPhone tells the link that launched the app here a second time.
    if (url !== launchUrl || Date.now() - start > LAUNCH_TIME) link(url);
  });
  let last = '';
  await CapacitorShareTarget.addListener('shareReceived', async ({ texts, files: shared }) => {
    const atLaunch = Date.now() - start < LAUNCH_TIME;
    const told = JSON.stringify([texts, shared.map(({ name, mimeType }) => [name, mimeType])]);
    // While its plugin isn't mended, Android tells what launched the app twice, with a new copy of each file.
    if (atLaunch && told === last) return;
    last = told;
    if (shared.length === 0) return text(texts[0] ?? '', atLaunch);
    const reading = shared.map(({ uri, name, mimeType }) => readPhoneFile(uri, name, mimeType).catch(() => null));
    const read = (await Promise.all(reading)).filter((file) => file !== null);
    files(read, read.length === shared.length);
  });
}

/** A browser has neither, so the local back end's pages play them; a short link opens the app with `?link=`. */
function listenInBrowser({ link, text, files }: Incoming): void {
  const launchLink = takeLaunchLink();
  if (launchLink) link(launchLink);
  onDeveloperEvent('link', ({ url }) => link(String(url)));
  onDeveloperEvent('shareText', (event) => text(String(event.text), false));
  onDeveloperEvent('shareFiles', (event) => files(event.files as File[], true));
}
