import sqlite3InitModule, { type Database as Connection, type SAHPoolUtil } from '@sqlite.org/sqlite-wasm';
import type { Answer, Request, Row, Statement } from './database';

let connection: Connection | undefined;
/** The private storage. Undefined until this worker has the file for itself. */
let files: SAHPoolUtil | undefined;

/** Milliseconds to wait for the file. After that, another tab is using it. */
const TIMEOUT = 500;

/** SQLite warns about a second kind of private storage, which needs special headers and isn't used here. */
Object.assign(globalThis, { sqlite3ApiConfig: { warn: () => {} } });
const library = sqlite3InitModule();

/**
 * Waits until no other worker uses the file, then reserves it for as long as this one lives. A page that was just left
 * or reloaded takes a moment to release the file, and SQLite would delete one that is still in use.
 */
const hold = (name: string) =>
  new Promise<void>((resolve, reject) => {
    const keep = () => {
      resolve();
      return new Promise(() => {});
    };
    navigator.locks.request(name, { signal: AbortSignal.timeout(TIMEOUT) }, keep).catch(reject);
  });

/** Opens the file. Called again, it replaces the file by an empty one. */
async function open(name: string): Promise<void> {
  const sqlite3 = await library;
  connection?.close();
  try {
    if (files) for (const file of [name, `${name}-journal`]) files.unlink(`/${file}`);
    else {
      await hold(name);
      files = await sqlite3.installOpfsSAHPoolVfs({ name: 'cache' });
    }
    connection = new files.OpfsSAHPoolDb(`/${name}`);
    // Otherwise deleted rows could still be read in the file, even those of the last member.
    connection.exec('pragma secure_delete = on');
  } catch (error) {
    if (isDamage(error)) throw error;
    // Another tab uses the file, or the browser has no private storage.
    connection = new sqlite3.oo1.DB(':memory:');
  }
}

/** SQLite's codes for a damaged file. Only the lowest byte of a code counts; the others give details. */
const DAMAGED = [11, 26];
const isDamage = (error: unknown) => DAMAGED.includes(Number((error as { resultCode?: number }).resultCode) & 255);

function run(statements: Statement[]): Row[] {
  const database = connection!;
  return database.transaction(() =>
    statements.reduce<Row[]>(
      (_, { sql, bind }) =>
        database.exec({
          sql,
          ...(bind?.length ? { bind } : {}),
          rowMode: 'object',
          returnValue: 'resultRows',
        }) as Row[],
      [],
    ),
  );
}

// One message after the other: opening takes a while, and what was sent meanwhile has to wait for it.
let last: Promise<unknown> = Promise.resolve();
addEventListener('message', ({ data }: MessageEvent<Request>) => {
  last = last.then(async () => {
    let answer: Answer;
    try {
      if ('open' in data) await open(data.open);
      const rows = 'open' in data ? [] : run(data.run);
      answer = { id: data.id, rows };
    } catch (error) {
      answer = { id: data.id, error: String(error), isDamaged: isDamage(error) };
    }
    postMessage(answer);
  });
});
