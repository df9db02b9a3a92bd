import { areas } from './areas';
import { type Call, type Reply, refuse } from './call';
import { membersSeed } from './data/members';
import { developerPage } from './dev';
import { openInApp } from './dev/shortLinks';
import { file } from './files';
import { type Language, languageOf, rememberLanguage } from './language';
import { protocol } from './protocol';
import { faultsOf, readRequest, type Sent } from './protocol/check';
import { Store } from './store';
import { textIn } from './texts';
import { webPage } from './webPages';

/** What happens to the next reply of an operation's path. */
export interface Trouble {
  /** Milliseconds until the reply is sent. */
  delay?: number;
  /** The HTTP status, instead of the real one. */
  status?: number;
  /** The body, instead of the real one: a text as it is, anything else as JSON. */
  body?: unknown;
  /** The number of replies that this happens to. Without it, one. */
  times?: number;
}

export interface Recorded {
  operation: string;
  path: string;
  values: Record<string, unknown>;
  headers: Headers;
}

export interface Backend {
  fetch(request: Request): Promise<Response>;
  store: Store;
  /** The requests that fit the protocol, oldest first. */
  received: Recorded[];
  /** For each request that broke the protocol, what was wrong with it. */
  mistakes: string[];
  /** Makes the next reply of a path fail, come late or come damaged. */
  trouble(path: string, trouble: Trouble): void;
}

/** The app first asks the fixed address, which names the other one. Here, one server answers both. */
const ADDRESSES = /^\/(?:live\/)?api\/(.+)$/;

const json = (body: unknown, status = 200, headers = {}) =>
  new Response(typeof body === 'string' ? body : JSON.stringify(body), {
    status,
    headers: { 'content-type': 'application/json', 'access-control-allow-origin': '*', ...headers },
  });

/**
 * Returns the call of the protocol that a request fits. If there is none, says what is wrong, compared to the closest
 * call.
 */
function understand(request: Request, path: string, sent: Sent | null): Call | string {
  const candidates = protocol.filter((call) => call.path === path && call.method === request.method);
  if (candidates.length === 0) return `${request.method} ${path} is unknown`;
  if (!sent) return `${path} came with a body that can't be read`;
  const [closest] = candidates
    .map((call) => ({ call, faults: faultsOf(call, sent, request.headers) }))
    .sort((a, b) => a.faults.length - b.faults.length);
  return closest!.faults.length === 0 ? closest!.call : `${path} ${closest!.faults.join(', ')}`;
}

/** Removes secrets from the values in an address, since addresses end up in lists and logs. */
function withoutSecrets({ form, values }: Sent): Sent['values'] {
  if (form !== 'query') return values;
  return Object.fromEntries(Object.entries(values).filter(([key]) => key !== 'otp' && key !== 'password'));
}

export function createBackend({ log = (_line: string) => {} } = {}): Backend {
  const store = new Store();
  const troubles = new Map<string, Trouble>();
  const received: Recorded[] = [];
  const mistakes: string[] = [];

  const tell = (lang: Language, reply: Reply, status = 200, headers = {}) =>
    json({ ...reply, message: textIn(lang, reply.message) }, status, headers);

  async function answer(request: Request, path: string, origin: string): Promise<Response> {
    const trouble = troubles.get(path);
    if (trouble) {
      if (trouble.times && trouble.times > 1) trouble.times -= 1;
      else troubles.delete(path);
      if (trouble.delay) await new Promise((resolve) => setTimeout(resolve, trouble.delay));
      if (trouble.status || trouble.body !== undefined) return json(trouble.body ?? '', trouble.status);
    }
    const lang = languageOf(request);
    const sent = await readRequest(request);
    const call = understand(request, path, sent);
    if (typeof call === 'string' || !sent) {
      mistakes.push(String(call));
      log(`Not understood: ${call}`);
      return tell(lang, refuse(`Not understood: ${call}`), 400);
    }
    const member = store.of(membersSeed).byToken(request.headers.get('authorization')?.replace('Bearer ', '') ?? '');
    if (call.token && !member) return tell(lang, refuse('Your session has ended. Please sign in again.'), 401);
    received.push({ operation: call.operation, path, values: withoutSecrets(sent), headers: request.headers });
    const handler = areas[call.operation];
    const reply: Reply = handler
      ? await handler({ ...sent, member, store, origin, lang, headers: request.headers })
      : refuse('Not available yet');
    return tell(lang, reply, 200, rememberLanguage(lang));
  }

  return {
    store,
    received,
    mistakes,
    trouble: (path, trouble) => void troubles.set(path, trouble),
    async fetch(request) {
      const url = new URL(request.url);
      if (request.method === 'OPTIONS') {
        return new Response(null, {
          headers: { 'access-control-allow-origin': '*', 'access-control-allow-headers': '*, authorization' },
        });
      }
      // The club's own site, too, opens these pages in the app.
      if (/^\/(s|home|business)\//.test(url.pathname)) return openInApp(url.href);
      if (url.pathname.startsWith('/dev/')) return developerPage(request, store);
      if (url.pathname.startsWith('/files/')) return file(request, store);
      const path = ADDRESSES.exec(url.pathname)?.[1];
      if (!path) return webPage(request) ?? tell(languageOf(request), refuse('There is nothing here'), 404);
      try {
        return await answer(request, path, url.origin);
      } catch (error) {
        log(`${path} failed: ${error instanceof Error ? error.stack : error}`);
        return tell(languageOf(request), refuse('The server failed'), 500);
      }
    },
  };
}
