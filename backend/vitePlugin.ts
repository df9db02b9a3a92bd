import type { IncomingMessage, ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import type { Connect, Plugin } from 'vite';
import { createBackend } from '.';

const OWN = /^\/(live\/|api\/|files\/|dev\/)/;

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

async function reply(response: Response, outgoing: ServerResponse): Promise<void> {
  outgoing.writeHead(response.status, Object.fromEntries(response.headers));
  if (response.body) Readable.fromWeb(response.body as never).pipe(outgoing);
  else outgoing.end();
}

/** Mounts the club's back end in small under the app's own address, in every server that Vite starts. */
export function localBackend(): Plugin {
  const backend = createBackend({ log: (line) => process.stderr.write(`[back end] ${line}\n`) });
  const middleware: Connect.NextHandleFunction = (incoming, outgoing, next) => {
    if (!OWN.test(incoming.url ?? '')) return next();
    backend.fetch(toRequest(incoming)).then((response) => reply(response, outgoing), next);
  };
  return {
    name: 'local-backend',
    configureServer: (server) => void server.middlewares.use(middleware),
    configurePreviewServer: (server) => void server.middlewares.use(middleware),
  };
}
