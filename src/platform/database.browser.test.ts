/*
 * Runs the database in real workers on the browser's private storage, and plays the loading of a
 * page by ending one worker and opening the same file in another. The tests share `cache.db`, so
 * each drops its table at the end. A worker that lives on keeps the file locked, and the next one
 * would end up with a database in memory.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { type Database, openDatabase } from './database';

/** Returns the list of all workers started from now on. To end one is like leaving its page. */
function watchWorkers(): Worker[] {
  const workers: Worker[] = [];
  // `openDatabase` looks up the global `Worker` when it is called, so this has to be in place
  // before.
  class Watched extends Worker {
    constructor(...parameters: ConstructorParameters<typeof Worker>) {
      super(...parameters);
      workers.push(this);
    }
  }
  vi.stubGlobal('Worker', Watched);
  onTestFinished(() => void vi.unstubAllGlobals());
  return workers;
}

test('a page that is loaded again finds what it had stored, though the old one still holds the file', async () => {
  const workers = watchWorkers();
  const left = openDatabase('cache.db');
  await left.run({ sql: 'create table reloads (note text)' }, { sql: "insert into reloads values ('kept')" });

  const again = openDatabase('cache.db');
  // Makes sure that the second worker is really waiting for the lock. The first has to end within
  // the 500 ms that the second waits, or else the table would be missing.
  await expect.poll(async () => (await navigator.locks.query()).pending).toHaveLength(1);
  workers[0]!.terminate();
  expect(await again.run({ sql: 'select note from reloads' })).toEqual([{ note: 'kept' }]);
  await again.run({ sql: 'drop table reloads' });
  workers[1]!.terminate();
});

/** Overwrites every stored file from this byte on. */
async function damage(from: number, folder?: FileSystemDirectoryHandle): Promise<void> {
  for await (const entry of (folder ?? (await navigator.storage.getDirectory())).values()) {
    if (entry instanceof FileSystemDirectoryHandle) await damage(from, entry);
    else {
      const { size } = await (entry as FileSystemFileHandle).getFile();
      if (size <= from) continue;
      // Without `keepExistingData` the file would start out empty, and the bytes before `from`
      // would be lost, too.
      const writable = await (entry as FileSystemFileHandle).createWritable({ keepExistingData: true });
      await writable.write({ type: 'write', position: from, data: new Uint8Array(size - from).fill(7) });
      await writable.close();
    }
  }
}

/** Bytes that the private storage writes before a database. */
const HEADER = 4096;
/**
 * SQLite's usual page size. Damage from byte 4096 hits the first page, with the database's header;
 * from 8192 it spares that page, so the file opens and only reading the rows fails.
 */
const PAGE = 4096;

test.each([
  ['can’t be opened', HEADER],
  ['opens but can’t be read', HEADER + PAGE],
])('a damaged file that %s is made anew, for all who use it', async (_, from) => {
  const workers = watchWorkers();
  const prepare = async (database: Database) => {
    await database.run({ sql: 'create table if not exists notes (note text)' });
  };
  const note = { sql: 'insert into notes values (?)', bind: ['kept'] };
  const notes = { sql: 'select note from notes' };
  await openDatabase('cache.db', prepare).run(note);
  workers[0]!.terminate();
  // Tried again until it works, as the ended worker may hold its files for a moment longer.
  await vi.waitFor(() => damage(from));

  const database = openDatabase('cache.db', prepare);
  // Both calls run into the damage, but only one may make the file anew. Empty lists instead of
  // errors show that `prepare` has created the table again.
  expect(await Promise.all([database.run(notes), database.run(notes)])).toEqual([[], []]);
  await database.run(note);
  workers[1]!.terminate();
  const again = openDatabase('cache.db', prepare);
  expect(await again.run(notes)).toEqual([{ note: 'kept' }]);
  await again.run({ sql: 'drop table notes' });
  workers[2]!.terminate();
});

async function isStored(text: string, folder?: FileSystemDirectoryHandle): Promise<boolean> {
  for await (const entry of (folder ?? (await navigator.storage.getDirectory())).values()) {
    const isFile = entry instanceof FileSystemFileHandle;
    const found = isFile
      ? (await (await entry.getFile()).text()).includes(text)
      : isStored(text, entry as FileSystemDirectoryHandle);
    if (await found) return true;
  }
  return false;
}

test('what is deleted is gone from the file, too', async () => {
  const database = openDatabase('cache.db');
  await database.run({ sql: 'create table notes (note text)' }, { sql: "insert into notes values ('last member')" });
  // Proves that the search finds the text at all; otherwise the check after deleting would mean
  // nothing.
  expect(await isStored('last member')).toBe(true);
  await database.run({ sql: 'delete from notes' });
  expect(await isStored('last member')).toBe(false);
  await database.run({ sql: 'drop table notes' });
});
