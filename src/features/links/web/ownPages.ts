import { useEffect, useState } from 'react';
import { globals } from '@/core/globals';
import { isWebAddress } from '@/core/webAddress';
import { goHome } from '@/navigation/home';
import { useClose, useReplace } from '@/navigation/hooks';

const isOurs = (url: string) =>
  isWebAddress(url) &&
  [location.href, globals.web_url, globals.share_url].some(
    (own) => isWebAddress(own) && new URL(own).origin === new URL(url).origin,
  );

const manifestIn = (page: Document) => page.querySelector('link[rel="manifest"]')?.getAttribute('href') ?? '';

/** Whether a server answers with the app itself, which it may do for every address that has no page. */
async function leadsToApp(url: string): Promise<boolean> {
  const reply = await fetch(url);
  if (!reply.headers.get('content-type')?.includes('text/html')) {
    await reply.body?.cancel();
    return false;
  }
  const page = new DOMParser().parseFromString(await reply.text(), 'text/html');
  return manifestIn(page) !== '' && manifestIn(page) === manifestIn(document);
}

/**
 * Returns true once `url` is known to be an ordinary web page. For an address of the app, the page that it names takes
 * the place of the screen, or Home if it names none: in a web view the app would start a second time, signed out.
 */
export function useOwnPages(url: string): boolean {
  const giveWayTo = useReplace();
  const close = useClose();
  const [webPage, setWebPage] = useState('');
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the address counts
  useEffect(() => {
    if (!isOurs(url)) return;
    let isLeft = false;
    async function open(): Promise<void> {
      const { pageNamedBy } = await import('../links');
      const page = pageNamedBy(url);
      const isApp = !page && (await leadsToApp(url).catch(() => false));
      if (isLeft) return;
      if (page) return giveWayTo(page);
      if (!isApp) return setWebPage(url);
      close();
      goHome();
    }
    void open().catch(() => setWebPage(url));
    return () => {
      isLeft = true;
    };
  }, [url]);
  return webPage === url || !isOurs(url);
}
