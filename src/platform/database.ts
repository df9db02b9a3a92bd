/** A value in the device's own SQL database, which runs in a worker. */
export type SqlValue = string | number | null;
export type Row = Record<string, SqlValue>;
export interface Statement {
  sql: string;
  bind?: SqlValue[];
}

export interface Database {
  /** Runs the statements as one transaction, and returns the rows of the last one. */
  run(...statements: Statement[]): Promise<Row[]>;
}

/** A message to the worker, and its answer below. */
export type Request = { id: number } & ({ open: string } | { run: Statement[] });
export type Answer = { id: number } & ({ rows: Row[] } | { error: string; isDamaged: boolean });

class DamagedFile extends Error {}

/**
 * Opens the database file with this name. `prepare` runs before anything else, and again if the file was damaged and is
 * made anew. Only one tab can open the file: others get a database in memory, so that they don't have to wait.
 */
export function openDatabase(name: string, prepare?: (database: Database) => Promise<void>): Database {
  const worker = new Worker(new URL('./databaseWorker.ts', import.meta.url), { type: 'module' });
  const waiting = new Map<number, { resolve(rows: Row[]): void; reject(error: Error): void }>();
  let lastId = 0;

  const fail = (reason: string) => {
    for (const { reject } of waiting.values()) reject(new Error(reason));
    waiting.clear();
  };
  worker.onerror = (event) => fail(event.message || 'The database worker failed');
  worker.onmessage = ({ data }: MessageEvent<Answer>) => {
    const call = waiting.get(data.id);
    waiting.delete(data.id);
    if ('error' in data) call?.reject(new (data.isDamaged ? DamagedFile : Error)(data.error));
    else call?.resolve(data.rows);
  };
  const send = (request: { open: string } | { run: Statement[] }) =>
    new Promise<Row[]>((resolve, reject) => {
      const id = ++lastId;
      waiting.set(id, { resolve, reject });
      worker.postMessage({ id, ...request } satisfies Request);
    });

  const file: Database = { run: (...statements) => send({ run: statements }) };
  async function open(): Promise<void> {
    await send({ open: name });
    await prepare?.(file);
  }
  let opened = open();
  opened.catch(() => {});
  return {
    async run(...statements) {
      const before = opened;
      try {
        await before;
        return await file.run(...statements);
      } catch (error) {
        if (!(error instanceof DamagedFile)) throw error;
        // Several calls may find the damage. Only the first one makes a new file.
        if (opened === before) opened = open();
        await opened;
        return file.run(...statements);
      }
    },
  };
}
