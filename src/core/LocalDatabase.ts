import { type Database, openDatabase, type Row, type Statement } from '@/platform/database';
import { Pref } from './Pref';
import { numberOf } from './record';

const VERSION = 5;

/** The tables of the cache database in the order of their creation, with their columns. */
const TABLES: Record<string, string> = {
  cache: 'key text, value text, createdOn text',
  templates: 'type text, template_name text, createdOn text',
  err_logs: 'screen_name text, error_desc text, createdOn text',
  groups: 'group_id text, response text, members text, createdOn text, shownJoinedIdCard text',
  businesses: 'business_id text, json text, createdOn text',
  events: 'event_id text, json text, createdOn text',
  posts:
    'is_this_user int, user_name text, category text, created_at_diff text, content text, likes_count text, ' +
    'share_count text, is_liked int, views_count text, user_id int, profile_image_url text, external_link text, ' +
    'post_id int, business_id int, city text, business_name text',
  postsList: 'post_id text, json text, createdOn text, post_seen text',
  images: 'id int, post_id int, user_id int, application_id int, url text, full_url text',
  documents: 'id int, post_id int, user_id int, application_id int, url text, full_url text',
  villagePostsList: 'post_id text, json text, createdOn text, post_seen text',
};

export interface ErrorLog {
  screen_name: string;
  error_desc: string;
  createdOn: string;
}
export interface StoredPost {
  post_id: string;
  json: string;
  createdOn: string;
  post_seen: string;
}
type Id = string | number;

/** Creates the tables in a new file, and adds to one of an older version what it lacks. */
export async function prepare(database: Database): Promise<void> {
  const version = Number((await database.run({ sql: 'pragma user_version' }))[0]?.user_version ?? 0);
  if (version >= VERSION) return;
  const steps: Statement[] = Object.entries(TABLES).map(([name, columns]) => ({
    sql: `create table if not exists ${name} (${columns})`,
  }));
  const groups = await database.run({ sql: 'pragma table_info(groups)' });
  if (groups.length > 0 && !groups.some(({ name }) => name === 'shownJoinedIdCard')) {
    steps.push({ sql: 'alter table groups add column shownJoinedIdCard text' });
  }
  await database.run(...steps, { sql: `pragma user_version = ${VERSION}` });
}

const presentOwner = async (): Promise<number> => numberOf(await Pref.getString(Pref.databaseOwner));

/** Empties every table, unless the database is the present member's already. */
export async function makeOwn(database: Database): Promise<void> {
  const owner = await presentOwner();
  const [file] = await database.run({ sql: 'pragma application_id' });
  if (file?.application_id === owner) return;
  const emptied = Object.keys(TABLES).map((name) => ({ sql: `delete from ${name}` }));
  await database.run(...emptied, { sql: `pragma application_id = ${owner}` });
}

let shared: Database | undefined;

/**
 * Runs statements on the only connection. The first call opens the file, brings it to the present version, and empties
 * it if its data is another member's: they may have signed out here while another tab had the file open.
 */
async function run(...statements: Statement[]): Promise<Row[]> {
  shared ??= openDatabase('cache.db', async (database) => {
    await prepare(database);
    await makeOwn(database);
  });
  return shared.run(...statements);
}

/** Returns the local time as the error log and the stored posts have it: "31/12/2026 23:59:59". */
function now(): string {
  const date = new Date();
  const two = (value: number) => String(value).padStart(2, '0');
  const day = [two(date.getDate()), two(date.getMonth() + 1), date.getFullYear()].join('/');
  return `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`;
}

/** Runs statements without waiting for them. If a row can't be written, it is simply missing. */
function start(...statements: Statement[]): void {
  run(...statements).catch(() => {});
}

/**
 * Writes these columns of the row with this id. If there is none, adds one, which gets the `first` columns, too. All in
 * one transaction, so that no second row can be added in between.
 */
function upsert(
  table: string,
  key: string,
  id: Id,
  columns: Record<string, string>,
  first: Record<string, string> = {},
): void {
  const names = Object.keys(columns);
  const all = { [key]: String(id), ...columns, ...first };
  start(
    {
      sql: `update ${table} set ${names.map((name) => `${name} = ?`).join(', ')} where ${key} = ?`,
      bind: [...Object.values(columns), String(id)],
    },
    {
      sql: `insert into ${table} (${Object.keys(all).join(', ')})
        select ${Object.keys(all).fill('?').join(', ')} where not exists (select 1 from ${table} where ${key} = ?)`,
      bind: [...Object.values(all), String(id)],
    },
  );
}

async function find(table: string, key: string, id: Id, column: string): Promise<string> {
  const rows = await run({
    sql: `select ${column} from ${table} where ${key} = ? order by rowid limit 1`,
    bind: [String(id)],
  });
  return rows[0] ? String(rows[0][column]) : '';
}

async function everyRow(table: string): Promise<Row[] | null> {
  const rows = await run({ sql: `select * from ${table} order by rowid` });
  return rows.length > 0 ? rows : null;
}

/**
 * The stored replies of the back end, and the local error log. `add…` and `update…` return before the row is written.
 * Getters return an empty text, or null for a whole table, if there is nothing.
 */
export class LocalDatabase {
  async load(): Promise<void> {
    void this.initDb().catch(() => {});
  }

  async initDb(): Promise<void> {
    await run();
  }

  async addErrorLogs(screenName: string, description: string): Promise<void> {
    start({ sql: 'insert into err_logs values (?, ?, ?)', bind: [screenName, description, now()] });
  }

  async getErrorLogs(): Promise<ErrorLog[] | null> {
    return (await everyRow('err_logs')) as ErrorLog[] | null;
  }

  async addEvent(eventId: Id, json: string): Promise<void> {
    upsert('events', 'event_id', eventId, { json });
  }

  getEvent(eventId: Id): Promise<string> {
    return find('events', 'event_id', eventId, 'json');
  }

  async addGroupResponse(groupId: Id, response: string, members: string): Promise<void> {
    upsert('groups', 'group_id', groupId, { response, members }, { shownJoinedIdCard: '0' });
  }

  getGroupDetails(groupId: Id): Promise<string> {
    return find('groups', 'group_id', groupId, 'response');
  }

  getGroupMembers(groupId: Id): Promise<string> {
    return find('groups', 'group_id', groupId, 'members');
  }

  async updateJoinGroupIdFlag(groupId: Id, flag: string): Promise<void> {
    start({ sql: 'update groups set shownJoinedIdCard = ? where group_id = ?', bind: [flag, String(groupId)] });
  }

  getJoinGroupIdFlag(groupId: Id): Promise<string> {
    return find('groups', 'group_id', groupId, 'shownJoinedIdCard');
  }

  async addBusiness(businessId: Id, json: string): Promise<void> {
    upsert('businesses', 'business_id', businessId, { json });
  }

  getBusiness(businessId: Id): Promise<string> {
    return find('businesses', 'business_id', businessId, 'json');
  }

  async addPostData(postId: Id, json: string): Promise<void> {
    upsert('postsList', 'post_id', postId, { json }, { createdOn: now(), post_seen: '0' });
  }

  async addVillagePostData(postId: Id, json: string): Promise<void> {
    upsert('villagePostsList', 'post_id', postId, { json }, { createdOn: now(), post_seen: '0' });
  }

  async getAllPostsList(): Promise<StoredPost[] | null> {
    return (await everyRow('postsList')) as StoredPost[] | null;
  }

  async deletePost(postId: Id): Promise<void> {
    await run({ sql: 'delete from postsList where post_id = ?', bind: [String(postId)] });
  }

  async clearPostTable(): Promise<void> {
    await run({ sql: 'delete from postsList' });
  }

  async deleteCache(): Promise<void> {
    start({ sql: 'delete from cache' });
  }

  /** Empties every table, for when another member signs in. */
  async forgetMember(): Promise<void> {
    await Pref.setString(Pref.databaseOwner, String((await presentOwner()) + 1));
    await makeOwn({ run });
  }
}
