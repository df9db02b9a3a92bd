import { existsSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join, resolve } from 'node:path';
import { Readable } from 'node:stream';
import { constants, createBrotliCompress, createGzip } from 'node:zlib';
import { type Connect, type Plugin, runnerImport } from 'vite';
import type { Backend } from './index';

/** Addresses that the back end answers: its folders, and the web pages that the app links to. */
const OWN =
  /^\/(live|api|files|dev|s|home|business)\/|^\/+(terms-conditions(\.html)?|privacy-policy|win-compete|payment\/success)(\?|$)/;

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

/** Returns the best compression that the browser understands and that is quick enough. */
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

/** Loads the back end through Vite, so that changes to it count without a restart. */
async function load(): Promise<Backend> {
  const { module } = await runnerImport<typeof import('./index')>('./backend/index.ts');
  return module.createBackend({ log: (line) => process.stderr.write(`[back end] ${line}\n`) });
}

/** Lets browsers store built files with a hash in their name, since these never change. */
const keepHashedFiles =
  (outDir: string): Connect.NextHandleFunction =>
  ({ url = '' }, outgoing, next) => {
    if (/^\/assets\/[\w.-]+-[\w-]{8}\.\w+$/.test(url) && existsSync(join(outDir, url))) {
      outgoing.setHeader('cache-control', 'max-age=31536000, immutable');
    }
    next();
  };

/** Adds the local back end to every server that Vite starts, under the app's own address. */
export function localBackend(): Plugin {
  let backend: Promise<Backend> | undefined;
  /**
   * Loads the back end before the server listens. Otherwise, an app opened meanwhile would report a missing connection.
   */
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
      // Under Vitest, each test makes its own back end.
      if (!process.env.VITEST) await start();
    },
    async configurePreviewServer({ config, middlewares }) {
      await start();
      middlewares.use(middleware);
      middlewares.use(keepHashedFiles(resolve(config.root, config.build.outDir)));
    },
  };
}
