import { doubtRefresh } from '@/api/sendChange';
import { longLink } from '@/core/dynamicLinks';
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

/** A link that came while nobody was signed in. It opens after the next sign-in. */
let waitingLink = '';

async function openLink(link: string): Promise<void> {
  if (!(await isSignedIn())) waitingLink = link;
  else await deepLinkingPage(rootStack, await forThisMember(longLink(link)));
}

/** Opens what one of our links in the text names. Any other text becomes a post. */
async function openText(text: string, atLaunch: boolean): Promise<void> {
  if (text === '' || !(await isSignedIn())) return;
  // A short link counts as the address behind it.
  const written = firstWebAddress(text);
  const address = await forThisMember(longLink(written).catch(() => written));
  if (!isOurs(address)) newPostPage(rootStack, false, 'text', text, []);
  else if (!NOT_OPENED.some((page) => address.includes(page))) await deepLinkingPage(rootStack, address);
  // Comes last, since opening a page removes the messages of the one below.
  if (atLaunch) MyApp.showToast(text);
}

async function openFiles(files: File[], areAll: boolean): Promise<void> {
  if (!(await isSignedIn())) return;
  if (files.length > 0) newPostPage(rootStack, false, 'image', '', files);
  if (!areAll) MyApp.showSnackBar(label('app_str_shared_not_opened', 'A shared file could not be opened.'));
}

const orTell = (work: Promise<void>) => void work.catch(MyApp.showFailure);

function openWaitingLink(): void {
  const link = waitingLink;
  waitingLink = '';
  if (link) orTell(openLink(link));
}
// Raised, too, when a member has signed in again and goes on where their session had ended.
doubtRefresh.subscribe(openWaitingLink);

/** Opens what links and other apps bring into the app. Links wait until a member is signed in. */
export function openWhatComesIn(): Promise<void> {
  openWaitingLink();
  return listenForIncoming({
    link: (url) => orTell(openLink(url)),
    text: (text, atLaunch) => orTell(openText(text, atLaunch)),
    files: (files, areAll) => orTell(openFiles(files, areAll)),
  });
}
