import { pdf } from './pdf';
import { picture } from './pictures';
import sampleVideo from './sample.webm?inline';
import type { Store } from './store';

/** Types by the endings of names, for files whose first bytes don't tell. */
const TYPES: Record<string, string> = {
  html: 'text/html; charset=utf-8',
  txt: 'text/plain; charset=utf-8',
  csv: 'text/csv; charset=utf-8',
  mp4: 'video/mp4',
  webm: 'video/webm',
};

/** Types by the first bytes. The app doesn't send types, and names every picture "….jpg". */
const BEGINNINGS: [beginning: RegExp, type: string][] = [
  [/^\x89PNG/, 'image/png'],
  [/^\xff\xd8\xff/, 'image/jpeg'],
  [/^GIF8/, 'image/gif'],
  [/^RIFF.{4}WEBP/s, 'image/webp'],
  [/^\s*(<[?!][^>]*>\s*)*<svg\b/, 'image/svg+xml'],
  [/^%PDF/, 'application/pdf'],
];

async function typeOf(content: Blob, name: string): Promise<string> {
  const beginning = String.fromCharCode(...new Uint8Array(await content.slice(0, 1000).arrayBuffer()));
  return (
    BEGINNINGS.find(([pattern]) => pattern.test(beginning))?.[1] ??
    TYPES[name.split('.').at(-1)!.toLowerCase()] ??
    'application/octet-stream'
  );
}

/** The files that members have uploaded, by their paths here. */
export function uploadsSeed() {
  const uploads = new Map<string, File>();
  return {
    find: (path: string) => uploads.get(path),
    /** Stores a file as long as the server runs. Returns its path, which ends in the file's name. */
    keep(file: File): string {
      const path = `/files/original/${crypto.randomUUID()}/${file.name.replace(/[^\p{L}\p{M}\p{N}_.-]+/gu, '-')}`;
      uploads.set(path, file);
      return path;
    },
  };
}

const video = new Blob([Uint8Array.from(atob(sampleVideo.split(',')[1]!), (character) => character.charCodeAt(0))]);

/** Returns a file, or the range of it that was asked for: players fetch videos piece by piece. */
async function respond(content: Blob, name: string, range: string | null): Promise<Response> {
  const type = await typeOf(content, name);
  const headers = {
    'content-type': type,
    'x-content-type-options': 'nosniff',
    'accept-ranges': 'bytes',
    'access-control-allow-origin': '*',
    // Without this, scripts in uploaded files would run under the app's own address, and could read the login token.
    'content-security-policy': 'sandbox',
  };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from) return new Response(content, { headers });
  const piece = content.slice(Number(from), to ? Number(to) + 1 : content.size);
  const place = `bytes ${from}-${Number(from) + piece.size - 1}/${content.size}`;
  return new Response(piece, { status: 206, headers: { ...headers, 'content-range': place } });
}

/**
 * Returns a sample document. Its title is its name, as "cleaning-plan.pdf". A folder before that is the number of
 * pages, as "3/rules.pdf".
 */
function sampleDocument(name: string, folder: string | undefined): Blob {
  const title = name
    .replace(/\.pdf$/, '')
    .replaceAll('-', ' ')
    .replace(/^./, (letter) => letter.toUpperCase());
  const pages = Array.from({ length: Number(folder) || 1 }, (_, index) => [
    title,
    'A sample document of the local back end.',
    `Page ${index + 1}`,
  ]);
  return pdf(...pages);
}

/** The folder of document templates, which the app knows from its settings. */
const TEMPLATE = /^\/files\/[^/]+\/document\/business\//;

/** Returns any file under `/files/`: uploads, the sample video, documents and drawn pictures. */
export function file(request: Request, store: Store): Response | Promise<Response> {
  const path = decodeURIComponent(new URL(request.url).pathname);
  const [, , folder, ...rest] = path.split('/');
  const name = rest.at(-1) ?? '';
  const content =
    store.of(uploadsSeed).find(path) ??
    ((path === '/files/video/sample.webm' && video) || (folder === 'document' && sampleDocument(name, rest.at(-2))));
  if (content) return respond(content, name, request.headers.get('range'));
  return picture(path.replace(TEMPLATE, '/files/template/'));
}
