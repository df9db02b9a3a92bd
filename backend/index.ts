import { areas } from './areas';
import { membersSeed } from './areas/members';
import { type Call, type Received, type Reply, refuse } from './call';
import { developerPage } from './dev';
import { picture } from './pictures';
import { protocol } from './protocol';
import { Store } from './store';

/** What the next reply of an operation's path does instead of being itself. */
export interface Trouble {
  /** Milliseconds to wait first. */
  delay?: number;
  /** Another HTTP status. */
  status?: number;
  /** Another body: text as it stands, or JSON. */
  body?: unknown;
  /** How many replies; one when left out. */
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
  /** The requests that were understood, oldest first. */
  received: Recorded[];
  /** The requests that broke the protocol, each with what was wrong. */
  mistakes: string[];
  /** Makes the next reply of a path fail, wait or come damaged. */
  trouble(path: string, trouble: Trouble): void;
}

/** Both addresses lead to one server: the fixed one that is asked first, and the one that it names. */
const ADDRESSES = /^\/(?:live\/)?api\/(.+)$/;
const COMMON_HEADERS = ['lang', 'application_id', 'DeviceType', 'latitude', 'longitude', 'app_version'];

const json = (body: unknown, status = 200) =>
  new Response(typeof body === 'string' ? body : JSON.stringify(body), {
    status,
    headers: { 'content-type': 'application/json', 'access-control-allow-origin': '*' },
  });

const sameKeys = (a: string[], b: string[]) => a.length === b.length && a.every((key) => b.includes(key));

/** The values and files of a request, and the form that they came in. */
async function readBody(request: Request): Promise<Pick<Received, 'values' | 'files'> & { form: Call['form'] }> {
  const query = Object.fromEntries(new URL(request.url).searchParams);
  const type = request.headers.get('content-type') ?? '';
  if (request.method === 'GET') return { form: 'query', values: query, files: {} };
  if (type.startsWith('multipart/form-data')) {
    const values: Record<string, unknown> = {};
    const files: Record<string, File[]> = {};
    for (const [key, value] of await request.formData()) {
      if (value instanceof File) files[key] = [...(files[key] ?? []), value];
      else if (key.endsWith('[]')) values[key] = [...((values[key] as string[]) ?? []), value];
      else values[key] = value;
    }
    return { form: 'multipart', values, files };
  }
  const body = JSON.parse(await request.text());
  if (Object.keys(query).length > 0) return { form: 'query', values: query, files: {} };
  return { form: 'json', values: body, files: {} };
}

/** The call that a request makes, or what is wrong with it. */
function understand(
  request: Request,
  path: string,
  body: Awaited<ReturnType<typeof readBody>>,
  isMember: boolean,
): Call | string {
  const candidates = protocol.filter((call) => call.path === path && call.method === request.method);
  if (candidates.length === 0) return `${request.method} ${path} is unknown`;
  const missing = COMMON_HEADERS.find((name) => !request.headers.has(name));
  if (missing) return `${path} lacks the header ${missing}`;

  const keys = [...Object.keys(body.values), ...Object.keys(body.files)];
  const hasToken = request.headers.has('authorization');
  const fits = candidates.filter(
    (call) =>
      (call.form === body.form || (call.keys.length === 0 && body.form !== 'multipart')) && sameKeys(call.keys, keys),
  );
  const call = fits.find(({ token }) => token === hasToken) ?? fits[0];
  if (!call) return `${path} came as ${body.form} with the keys ${keys.join(', ') || 'none'}`;
  if (call.token !== hasToken) return `${path} ${hasToken ? 'takes no' : 'lacks its'} login token`;
  const header = call.headers.find((name) => !request.headers.has(name));
  if (header) return `${path} lacks the header ${header}`;
  if (call.token && !isMember) return 'sign in';
  return call;
}

export function createBackend({ log = (_line: string) => {} } = {}): Backend {
  const store = new Store();
  const troubles = new Map<string, Trouble>();
  const received: Recorded[] = [];
  const mistakes: string[] = [];

  async function answer(request: Request, path: string, origin: string): Promise<Response> {
    const trouble = troubles.get(path);
    if (trouble) {
      if (trouble.times && trouble.times > 1) trouble.times -= 1;
      else troubles.delete(path);
      if (trouble.delay) await new Promise((resolve) => setTimeout(resolve, trouble.delay));
      if (trouble.status || trouble.body !== undefined) return json(trouble.body ?? '', trouble.status);
    }
    const body = await readBody(request);
    const member = store.of(membersSeed).byToken(request.headers.get('authorization')?.replace('Bearer ', '') ?? '');
    const call = understand(request, path, body, member !== null);
    if (call === 'sign in') return json(refuse('Your session has ended. Please sign in again.'), 401);
    if (typeof call === 'string') {
      mistakes.push(call);
      log(`Not understood: ${call}`);
      return json(refuse(`Not understood: ${call}`), 400);
    }
    received.push({ operation: call.operation, path, values: body.values, headers: request.headers });
    const handler = areas[call.operation];
    const lang = request.headers.get('lang') ?? 'hi';
    const reply: Reply = handler
      ? await handler({ ...body, member, store, origin, lang, headers: request.headers })
      : refuse('Not available yet');
    return json(reply);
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
      if (url.pathname.startsWith('/dev/')) return developerPage(request);
      if (url.pathname.startsWith('/files/')) return picture(decodeURIComponent(url.pathname));
      const path = ADDRESSES.exec(url.pathname)?.[1];
      if (!path) return json(refuse('There is nothing here'), 404);
      try {
        return await answer(request, path, url.origin);
      } catch (error) {
        log(`${path} failed: ${error instanceof Error ? error.stack : error}`);
        return json(refuse('The server failed'), 500);
      }
    },
  };
}
