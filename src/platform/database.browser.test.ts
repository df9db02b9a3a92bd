import { expect, test, vi } from 'vitest';
import { openDatabase } from './database';

test('a page that is loaded again finds what it had stored, though the old one still holds the file', async () => {
  const workers: Worker[] = [];
  class Watched extends Worker {
    constructor(...parameters: ConstructorParameters<typeof Worker>) {
      super(...parameters);
      workers.push(this);
    }
  }
  vi.stubGlobal('Worker', Watched);
  const left = openDatabase('cache.db');
  await left.run({ sql: 'create table reloads (note text)' }, { sql: "insert into reloads values ('kept')" });

  const again = openDatabase('cache.db');
  await expect.poll(async () => (await navigator.locks.query()).pending).toHaveLength(1);
  workers[0]!.terminate();
  expect(await again.run({ sql: 'select note from reloads' })).toEqual([{ note: 'kept' }]);
  await again.run({ sql: 'drop table reloads' });
  workers[1]!.terminate();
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
  expect(await isStored('last member')).toBe(true);
  await database.run({ sql: 'delete from notes' });
  expect(await isStored('last member')).toBe(false);
  await database.run({ sql: 'drop table notes' });
});
