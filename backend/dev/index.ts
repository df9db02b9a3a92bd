import { panel } from './panel';
import { places } from './places';
import { shortLinks } from './shortLinks';
import { signIn } from './signIn';

type Page = (request: Request) => Response | Promise<Response>;

/** Stand-ins for services that a browser can't have, by the first part of their path under /dev/. */
const pages: Record<string, Page> = { '': panel, places, 'short-links': shortLinks, 'sign-in': signIn };

export function developerPage(request: Request): Response | Promise<Response> {
  const name = new URL(request.url).pathname.split('/')[2] ?? '';
  const page = Object.hasOwn(pages, name) ? pages[name] : undefined;
  return page ? page(request) : new Response(null, { status: 404 });
}

export const html = (body: string): Response =>
  new Response(
    `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
    <style>body{font:16px/1.5 system-ui;max-width:640px;margin:24px auto;padding:0 16px}button{font:inherit;padding:8px 16px}</style>
    ${body}`,
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );
