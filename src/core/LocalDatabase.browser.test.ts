/*
 * Writes rows and reads them back, first through LocalDatabase, whose calls share one connection,
 * then through prepare and makeOwn on separate files. The first two tests use the same stored
 * data, so the order matters: the first expects to find no posts yet.
 */
import { expect, test } from 'vitest';
import { openDatabase } from '@/platform/database';
import { LocalDatabase, makeOwn, prepare } from './LocalDatabase';
import { Pref } from './Pref';

const database = new LocalDatabase();

test('an id has one row, which keeps what its first writing gave it', async () => {
  await database.addGroupResponse(42, 'first', 'members');
  await database.updateJoinGroupIdFlag('42', '1');
  // The number and the text 42 mean the same row, since ids are stored as text. Each writing
  // updates before it inserts, so no second row appears.
  await Promise.all([database.addGroupResponse('42', 'second', 'more'), database.addGroupResponse(42, 'third', 'all')]);
  expect(await database.getGroupDetails(42)).toBe('third');
  expect(await database.getGroupMembers('42')).toBe('all');
  // The flag is set to '0' only when the row is added, so the '1' from above outlives both later
  // writings.
  expect(await database.getJoinGroupIdFlag(42)).toBe('1');

  // This only updates: without a row for 7 it adds none.
  await database.updateJoinGroupIdFlag(7, '1');
  expect(await database.getJoinGroupIdFlag(7)).toBe('');

  expect(await database.getAllPostsList()).toBeNull();
  // The apostrophe passes because values are bound and not put into the SQL.
  for (const json of ["it's", 'new']) await database.addPostData(5, json);
  await database.addPostData(6, 'other');
  const posts = await database.getAllPostsList();
  // Post 5 stays first: its second writing changed the row in place, and rows come in the order of
  // their adding.
  expect(posts).toMatchObject([
    { post_id: '5', json: 'new', post_seen: '0' },
    { post_id: '6', json: 'other' },
  ]);
  expect(posts![0]!.createdOn).toMatch(/^\d\d\/\d\d\/\d{4} \d\d:\d\d:\d\d$/);
  await database.deletePost('5');
  expect(await database.getAllPostsList()).toHaveLength(1);
});

test('emptying the cache leaves the rest; another member finds nothing', async () => {
  await database.addEvent(1, 'event');
  await database.addErrorLogs('login', 'no reply');
  // Empties only the table named cache, so events and error logs remain.
  await database.deleteCache();
  expect(await database.getEvent(1)).toBe('event');
  expect(await database.getErrorLogs()).toMatchObject([{ screen_name: 'login', error_desc: 'no reply' }]);
  // Raises the stored owner number by one. It then differs from the number in the file, which
  // makes makeOwn empty every table.
  await database.forgetMember();
  expect(await database.getEvent(1)).toBe('');
  expect(await database.getErrorLogs()).toBeNull();
});

test('a file that another tab held when the member changed is emptied as soon as it is opened again', async () => {
  const file = openDatabase('held.db');
  await prepare(file);
  await makeOwn(file);
  await file.run({ sql: "insert into events values ('1', 'of the last member', '')" });
  // The file already bears the present owner's number, so this call leaves the row alone.
  await makeOwn(file);
  expect(await file.run({ sql: 'select event_id from events' })).toHaveLength(1);
  // As after somebody else has signed in, in whichever tab.
  await Pref.setString(Pref.databaseOwner, '7');
  await makeOwn(file);
  expect(await file.run({ sql: 'select event_id from events' })).toEqual([]);
});

test('a file of an older version keeps its rows and gets what it lacks', async () => {
  const old = openDatabase('old.db');
  await old.run(
    { sql: 'create table groups (group_id text, response text, members text, createdOn text)' },
    { sql: 'create table events (event_id text, json text, createdOn text)' },
    { sql: "insert into groups values ('1', 'kept', '', null)" },
    { sql: 'pragma user_version = 3' },
  );
  await prepare(old);
  // The file is at version 5 by now, so the second call returns before it changes anything.
  await prepare(old);
  // The added column has no default, so rows from before hold null in it.
  expect(await old.run({ sql: 'select response, shownJoinedIdCard from groups' })).toEqual([
    { response: 'kept', shownJoinedIdCard: null },
  ]);
  expect(await old.run({ sql: 'select * from villagePostsList' })).toEqual([]);
  expect(await old.run({ sql: 'pragma user_version' })).toEqual([{ user_version: 5 }]);
});

test('a failed statement undoes its group and leaves the connection in order', async () => {
  const other = openDatabase('other.db');
  await other.run({ sql: 'create table rows (id text)' });
  // The insert alone would succeed; the statement after it fails, and both are undone together.
  await expect(other.run({ sql: "insert into rows values ('1')" }, { sql: 'nonsense' })).rejects.toThrow('nonsense');
  expect(await other.run({ sql: 'select * from rows' })).toEqual([]);
});
