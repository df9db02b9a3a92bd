import { existsSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join, resolve } from 'node:path';
import { Readable } from 'node:stream';
import { constants, createBrotliCompress, createGzip } from 'node:zlib';
import { type Connect, type Plugin, runnerImport } from 'vite';
import type { Backend } from './index';

/** The back end's own addresses: folders, and the web pages that links of the app lead to. */
const OWN =
  /^\/(live|api|files|dev|s|home)\/|^\/+(terms-conditions(\.html)?|privacy-policy|win-compete|payment\/success)(\?|$)/;

function toRequest(incoming: IncomingMessage): Request {
  const body = incoming.method === 'GET' || incoming.method === 'HEAD' ? undefined : Readable.toWeb(incoming);
  return new Request(`http://${incoming.headers.host}${incoming.url}`, {
    method: incoming.method,
    headers: Object.entries(incoming.headers).flatMap(([name, value]) =>
      value === undefined ? [] : [[name, String(value)] as [string, string]],
    ),
    ...(body ? { body: body as ReadableStream, duplex: 'half' } : {}),
  } as RequestInit);
}

/** How texts are packed: as small as the browser understands, and without making it wait. */
function packer(accepted: string) {
  if (/\bbr\b/.test(accepted)) {
    const params = { [constants.BROTLI_PARAM_QUALITY]: 5 };
    return { encoding: 'br', pack: () => createBrotliCompress({ params }) };
  }
  return /\bgzip\b/.test(accepted) ? { encoding: 'gzip', pack: () => createGzip() } : undefined;
}

function reply(response: Response, incoming: IncomingMessage, outgoing: ServerResponse): void {
  const headers = Object.fromEntries(response.headers);
  const isText = /json|text|svg/.test(headers['content-type'] ?? '');
  const packed = isText ? packer(String(incoming.headers['accept-encoding'])) : undefined;
  outgoing.writeHead(response.status, { ...headers, ...(packed && { 'content-encoding': packed.encoding }) });
  const body = response.body ? Readable.fromWeb(response.body as never) : Readable.from([]);
  (packed ? body.pipe(packed.pack()) : body).pipe(outgoing);
}

/** Loaded through Vite, so that a change of the back end counts without a restart. */
async function load(): Promise<Backend> {
  const { module } = await runnerImport<typeof import('./index')>('./backend/index.ts');
  return module.createBackend({ log: (line) => process.stderr.write(`[back end] ${line}\n`) });
}

/** Built files that carry a hash in their name never change, so browsers keep them. */
const keepHashedFiles =
  (outDir: string): Connect.NextHandleFunction =>
  ({ url = '' }, outgoing, next) => {
    if (/^\/assets\/[\w.-]+-[\w-]{8}\.\w+$/.test(url) && existsSync(join(outDir, url))) {
      outgoing.setHeader('cache-control', 'max-age=31536000, immutable');
    }
    next();
  };

/** Mounts the club's back end in small under the app's own address, in every server that Vite starts. */
export function localBackend(): Plugin {
  let backend: Promise<Backend> | undefined;
  /** Before the server listens: whoever opens the app while this loads would be told that there is no connection. */
  const start = async () => {
    backend = load();
    await backend;
  };
  const middleware: Connect.NextHandleFunction = (incoming, outgoing, next) => {
    if (!OWN.test(incoming.url ?? '')) return next();
    backend ??= load();
    backend
      .then(({ fetch }) => fetch(toRequest(incoming)))
      .then((response) => reply(response, incoming, outgoing))
      .catch(next);
  };
  return {
    name: 'local-backend',
    async configureServer(server) {
      server.middlewares.use(middleware);
      server.watcher.on('all', (_, file) => {
        if (file.includes('/backend/')) backend = undefined;
      });
      // Tests of single parts make their own.
      if (!process.env.VITEST) await start();
    },
    async configurePreviewServer({ config, middlewares }) {
      await start();
      middlewares.use(middleware);
      middlewares.use(keepHashedFiles(resolve(config.root, config.build.outDir)));
    },
  };
}
