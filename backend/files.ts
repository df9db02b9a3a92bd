import { picture } from './pictures';
import sampleVideo from './sample.webm?inline';
import type { Store } from './store';

/** The app names no types, so a file's ending tells. */
const TYPES: Record<string, string> = {
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  webp: 'image/webp',
  svg: 'image/svg+xml',
  pdf: 'application/pdf',
  html: 'text/html; charset=utf-8',
  txt: 'text/plain; charset=utf-8',
  csv: 'text/csv; charset=utf-8',
  mp4: 'video/mp4',
  webm: 'video/webm',
};

/** What members have uploaded, by the name that it got here. */
export function uploadsSeed() {
  const uploads = new Map<string, File>();
  return {
    find: (name: string) => uploads.get(name),
    /** Keeps a file as long as the server runs, and gives its path. */
    keep(file: File): string {
      const name = `${crypto.randomUUID()}-${file.name.replace(/[^\w.-]+/g, '-')}`;
      uploads.set(name, file);
      return `/files/original/${name}`;
    },
  };
}

const video = new Blob([Uint8Array.from(atob(sampleVideo.split(',')[1]!), (character) => character.charCodeAt(0))]);

/** Players fetch videos piece by piece. */
function respond(content: Blob, name: string, range: string | null): Response {
  const type = TYPES[name.split('.').at(-1)!.toLowerCase()] ?? 'application/octet-stream';
  const headers = {
    'content-type': type,
    'x-content-type-options': 'nosniff',
    'accept-ranges': 'bytes',
    'access-control-allow-origin': '*',
    // Scripts in them would run under the app's own address.
    ...(/svg|html/.test(type) && { 'content-security-policy': 'sandbox' }),
  };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from) return new Response(content, { headers });
  const piece = content.slice(Number(from), to ? Number(to) + 1 : content.size);
  const place = `bytes ${from}-${Number(from) + piece.size - 1}/${content.size}`;
  return new Response(piece, { status: 206, headers: { ...headers, 'content-range': place } });
}

/** Everything under `/files/`: what was uploaded, the sample video, and drawn pictures. */
export function file(request: Request, store: Store): Response {
  const path = decodeURIComponent(new URL(request.url).pathname);
  const [, , folder, name = ''] = path.split('/');
  const content =
    folder === 'original' ? store.of(uploadsSeed).find(name) : path === '/files/video/sample.webm' && video;
  return content ? respond(content, name, request.headers.get('range')) : picture(path);
}
