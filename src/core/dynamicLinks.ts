import { isIOS } from '@/platform/device';
import { withTimeout } from '@/platform/withTimeout';
import { Failure, noConnectionText } from './failures';
import { globals } from './globals';
import { label } from './LanguageLabels';
import { withLoading } from './MyApp';
import { isObject } from './record';
import { byFlavour, settings } from './settings';

/** Milliseconds to wait for a short link. If the tap is too long ago, browsers don't open the share sheet any more. */
const TIMEOUT = 4000;

/** Removes the slash that `settings` puts behind an address that is only a host. */
const service = () => settings.shortLinkService.replace(/\/$/, '');

const appStoreId = (page: string) => /\/id(\d+)/.exec(page)?.[1] ?? '';

/** The ids by which a short link finds the app on a phone. The iOS id of the first flavour is a setting. */
const apps = {
  '1': { androidPackageName: 'club.mymeruland', iosBundleId: import.meta.env?.VITE_IOS_BUNDLE_1 ?? '' },
  '2': { androidPackageName: 'club.pexon.zolt', iosBundleId: 'club.pexon.zolt' },
};

/**
 * Returns a short link that opens `url` in the app, or `url` itself if there is none. Throws `GivenUp` if the member
 * goes back meanwhile, so that no share sheet opens over what they do next.
 */
export async function generateDynamicLinks(url: string): Promise<string> {
  if (!settings.shortLinkService) return url;
  const app = byFlavour(apps, globals.application_id);
  const store = byFlavour(settings.storePages, globals.application_id);
  const dynamicLinkInfo = {
    link: url,
    domainUriPrefix: service() + (isIOS ? '' : '/'),
    androidInfo: { androidPackageName: app?.androidPackageName ?? '', androidMinPackageVersionCode: '0' },
    iosInfo: { iosBundleId: app?.iosBundleId ?? '', iosAppStoreId: appStoreId(store?.ios ?? '') },
  };
  const request = ask(settings.shortLinkService, { method: 'POST', body: JSON.stringify({ dynamicLinkInfo }) });
  const reply = await withLoading(request, { backCancels: true });
  return typeof reply?.shortLink === 'string' ? reply.shortLink : url;
}

/**
 * Returns a short link to a page of the app: `detailsLink('news', 'newsId', '7')`. The link also tells who has shared
 * it. `more` are other values that the page needs.
 */
export function detailsLink(page: string, idName: string, id: string, more?: Record<string, string>): Promise<string> {
  const reopenUrl = `${globals.web_url}${page}/details/${encodeURIComponent(id)}`;
  const values = { reopenUrl, [idName]: id, userId: globals.userID ?? '', ...more };
  const query = Object.entries(values).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return generateDynamicLinks(`${globals.share_url}share?${query.join('&')}`);
}

/** Milliseconds to wait for the page behind a link that the member has tapped. */
const PATIENCE = 20_000;

/** Returns the address behind one of our short links, or any other link as it is. Throws if the service doesn't tell. */
export async function longLink(link: string): Promise<string> {
  if (!settings.shortLinkService || !link.startsWith(`${service()}/`)) return link;
  const reply = await ask(link, {}, PATIENCE);
  if (!reply) throw new Failure(noConnectionText());
  if (typeof reply.link === 'string') return reply.link;
  throw new Failure(label('app_str_link_unknown', 'This link is no longer known.'));
}

/** Asks the service. Null if no usable answer comes in time. */
async function ask(address: string, request: RequestInit, timeout = TIMEOUT): Promise<Record<string, unknown> | null> {
  const headers = { accept: 'application/json', 'content-type': 'application/json' };
  // That the service doesn't know a link is an answer, too.
  const isUnknown = ({ status }: Response) => [400, 404, 410].includes(status);
  const read = (response: Response) => (response.ok ? response.json() : isUnknown(response) ? {} : null);
  const reply = fetch(address, { ...request, headers }).then(read);
  // No signal ends this request: phones send it by their own HTTP, which ignores signals.
  const answer: unknown = await withTimeout(timeout, reply).catch(() => null);
  return isObject(answer) ? answer : null;
}
