import { html } from '../markup';

/** The long links by their short names. They last as long as the server runs. */
const links = new Map<string, string>();

const json = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });

const isWebAddress = (link: unknown): link is string => typeof link === 'string' && /^https?:\/\//i.test(link);

/**
 * Plays the short-link service. A POST returns a short link. Opening that starts the app with the long link, as on a
 * phone. If the app is already running, it asks for the long link as JSON.
 */
export async function shortLinks(request: Request): Promise<Response> {
  const { pathname, origin } = new URL(request.url);
  if (request.method === 'POST') {
    const { dynamicLinkInfo } = (await request.json()) as { dynamicLinkInfo?: { link?: unknown } };
    const link = dynamicLinkInfo?.link;
    if (!isWebAddress(link)) return json({ error: { message: 'The link is no web address' } }, 400);
    const name = Math.random().toString(36).slice(2, 9);
    links.set(name, link);
    return json({ shortLink: `${origin}/dev/short-links/${name}` });
  }
  const link = links.get(pathname.split('/')[3] ?? '');
  if (request.headers.get('accept') === 'application/json') return link ? json({ link }) : json({}, 404);
  if (!link) return html('<p>This link is no longer known.</p>');
  return openInApp(link);
}

/** Starts the app with one of its links, as a phone does that knows to which app they belong. */
export const openInApp = (link: string): Response =>
  new Response(null, { status: 302, headers: { location: `/?link=${encodeURIComponent(link)}` } });
