import { pdf } from './pdf';
import { picture } from './pictures';
import sampleVideo from './sample.webm?inline';
import type { Store } from './store';

/** By the endings of names, for files whose beginning doesn't tell. */
const TYPES: Record<string, string> = {
  html: 'text/html; charset=utf-8',
  txt: 'text/plain; charset=utf-8',
  csv: 'text/csv; charset=utf-8',
  mp4: 'video/mp4',
  webm: 'video/webm',
};

/** How files begin. The app names no types, and calls a picture "….jpg" whatever it is. */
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

/** What members have uploaded, by the path that it got here. */
export function uploadsSeed() {
  const uploads = new Map<string, File>();
  return {
    find: (path: string) => uploads.get(path),
    /** Keeps a file as long as the server runs, and gives its path, which ends in the file's own name. */
    keep(file: File): string {
      const path = `/files/original/${crypto.randomUUID()}/${file.name.replace(/[^\p{L}\p{M}\p{N}_.-]+/gu, '-')}`;
      uploads.set(path, file);
      return path;
    },
  };
}

const video = new Blob([Uint8Array.from(atob(sampleVideo.split(',')[1]!), (character) => character.charCodeAt(0))]);

/** Players fetch videos piece by piece. */
async function respond(content: Blob, name: string, range: string | null): Promise<Response> {
  const type = await typeOf(content, name);
  const headers = {
    'content-type': type,
    'x-content-type-options': 'nosniff',
    'accept-ranges': 'bytes',
    'access-control-allow-origin': '*',
    // Scripts in them would run under the app's own address, and could read the login token there.
    'content-security-policy': 'sandbox',
  };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from) return new Response(content, { headers });
  const piece = content.slice(Number(from), to ? Number(to) + 1 : content.size);
  const place = `bytes ${from}-${Number(from) + piece.size - 1}/${content.size}`;
  return new Response(piece, { status: 206, headers: { ...headers, 'content-range': place } });
}

/** A sample document tells what its name says, "cleaning-plan.pdf", and a folder its pages: "3/rules.pdf". */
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

/** Document templates lie in a folder of their own, which the app knows from its settings. */
const TEMPLATE = /^\/files\/[^/]+\/document\/business\//;

/** Everything under `/files/`: what was uploaded, the sample video, documents, and drawn pictures. */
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
