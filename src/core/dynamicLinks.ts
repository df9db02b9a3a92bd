import { isIOS } from '@/platform/device';
import { withTimeout } from '@/platform/withTimeout';
import { globals } from './globals';
import { withLoading } from './MyApp';
import { isObject } from './record';
import { byFlavour, settings } from './settings';

/** Somebody waits for the share sheet, and browsers open none when the tap is too long ago. */
const PATIENCE = 4000;

/** An address that is only a host ends with a slash. */
const service = () => settings.shortLinkService.replace(/\/$/, '');

const appStoreId = (page: string) => /\/id(\d+)/.exec(page)?.[1] ?? '';

/** How a short link finds the app on a phone; the flavour without an iOS bundle id of its own has a setting. */
const apps = {
  '1': { androidPackageName: 'club.mymeruland', iosBundleId: import.meta.env?.VITE_IOS_BUNDLE_1 ?? '' },
  '2': { androidPackageName: 'club.pexon.zolt', iosBundleId: 'club.pexon.zolt' },
};

/**
 * The short link that opens `url` in the app; the long one where none can be had. Who goes back meanwhile wants to share
 * it no longer: it fails with `GivenUp`, so that no share sheet opens over what they do next.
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
  return typeof reply.shortLink === 'string' ? reply.shortLink : url;
}

/**
 * The short link to a page of the app, which tells who has shared it: `detailsLink('news', 'newsId', '7')`. What else
 * the page has to know goes into `more`.
 */
export function detailsLink(page: string, idName: string, id: string, more?: Record<string, string>): Promise<string> {
  const reopenUrl = `${globals.web_url}${page}/details/${encodeURIComponent(id)}`;
  const values = { reopenUrl, [idName]: id, userId: globals.userID ?? '', ...more };
  const query = Object.entries(values).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return generateDynamicLinks(`${globals.share_url}share?${query.join('&')}`);
}

/** The link behind one of our short links; any other link is its own. */
export async function longLink(link: string): Promise<string> {
  if (!settings.shortLinkService || !link.startsWith(`${service()}/`)) return link;
  const reply = await ask(link, {});
  return typeof reply.link === 'string' ? reply.link : link;
}

async function ask(address: string, request: RequestInit): Promise<Record<string, unknown>> {
  const headers = { accept: 'application/json', 'content-type': 'application/json' };
  const reply = fetch(address, { ...request, headers }).then((response) => (response.ok ? response.json() : null));
  // Not by a signal: a phone's requests go through its own HTTP, which knows none.
  const answer: unknown = await withTimeout(PATIENCE, reply).catch(() => null);
  return isObject(answer) ? answer : {};
}
