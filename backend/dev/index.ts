import type { Store } from '../store';
import { banner } from './banner';
import { panel } from './panel';
import { payment } from './payment';
import { places } from './places';
import { shortLinks } from './shortLinks';
import { signIn } from './signIn';
import { translate } from './translate';
import { upi } from './upi';

type Page = (request: Request, store: Store) => Response | Promise<Response>;

/** Pages that play services which a browser can't have, by the first part of their path under /dev/. */
const pages: Record<string, Page> = {
  '': panel,
  banner,
  payment,
  places,
  'short-links': shortLinks,
  'sign-in': signIn,
  translate,
  upi,
};

export function developerPage(request: Request, store: Store): Response | Promise<Response> {
  const name = new URL(request.url).pathname.split('/')[2] ?? '';
  const page = Object.hasOwn(pages, name) ? pages[name] : undefined;
  return page ? page(request, store) : new Response(null, { status: 404 });
}
