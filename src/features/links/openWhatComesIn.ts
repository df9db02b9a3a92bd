import { doubtRefresh } from '@/api/sendChange';
import { longLink } from '@/core/dynamicLinks';
import { GivenUp } from '@/core/GivenUp';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { forThisMember } from '@/core/memberValue';
import { firstWebAddress } from '@/core/webAddress';
import { isSignedIn } from '@/features/authentication/shared';
import { rootStack } from '@/navigation/PageStack';
import { listenForIncoming } from '@/platform/incoming';
import { deepLinkingPage, newPostPage } from './opening';

/** Links to these pages open nothing when they are shared into the app. */
const NOT_OPENED = ['update_blood', 'register_business'];

const isOurs = (address: string) =>
  address !== '' &&
  [globals.share_url, globals.web_url].some((own) => own && new URL(own).origin === new URL(address).origin);

/** Opens what came last while nobody was signed in. */
let openWaiting: (() => Promise<void>) | undefined;

/** Runs `open` for the member. If nobody is signed in, or the session ends meanwhile, it runs after the next sign-in. */
async function openForMember(open: () => Promise<void>): Promise<void> {
  try {
    if (await isSignedIn()) return await open();
  } catch (error) {
    if (!(error instanceof GivenUp)) return MyApp.showFailure(error);
  }
  openWaiting = open;
}

async function openLink(link: string): Promise<void> {
  await deepLinkingPage(rootStack, await forThisMember(longLink(link)));
}

/** Opens what one of our links in the text names. Any other text becomes a post. */
async function openText(text: string, atLaunch: boolean): Promise<void> {
  // A short link counts as the address behind it.
  const written = firstWebAddress(text);
  const address = await forThisMember(longLink(written).catch(() => written));
  if (!isOurs(address)) newPostPage(rootStack, false, 'text', text, []);
  else if (!NOT_OPENED.some((page) => address.includes(page))) await deepLinkingPage(rootStack, address);
  // Comes last, since opening a page removes the messages of the one below.
  if (atLaunch) MyApp.showToast(text);
}

async function openFiles(files: File[], areAll: boolean): Promise<void> {
  if (files.length > 0) newPostPage(rootStack, false, 'image', '', files);
  if (!areAll) MyApp.showSnackBar(label('app_str_shared_not_opened', 'A shared file could not be opened.'));
}

function openWhatWaits(): void {
  const open = openWaiting;
  openWaiting = undefined;
  if (open) void openForMember(open);
}
// Raised, too, when a member has signed in again and goes on where their session had ended.
doubtRefresh.subscribe(openWhatWaits);

/** Opens what links and other apps bring into the app. What comes last before a sign-in opens after it. */
export function openWhatComesIn(): Promise<void> {
  openWhatWaits();
  return listenForIncoming({
    link: (url) => void openForMember(() => openLink(url)),
    text: (text, atLaunch) => void (text !== '' && openForMember(() => openText(text, atLaunch))),
    files: (files, areAll) => void openForMember(() => openFiles(files, areAll)),
  });
}
