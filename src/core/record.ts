/**
 * Reading what the back end sends. Most of its fields come as text, number or truth value just as it
 * pleases, so a record keeps them as they are (`loose`) and the helpers below turn them into what a
 * view needs. A reader refuses a value only where the app can't go on without it.
 */
export type Json = string | number | boolean | null | Json[] | { [key: string]: Json };

/** A field as it came; a missing one is null, so that a record written back holds all its keys. */
export type Loose = string | number | boolean | null;

export type Reader<T> = (value: unknown, at?: string) => T;
export type Read<R> = R extends Reader<infer T> ? T : never;

export class UnreadableReply extends Error {
  constructor(at: string, wanted: string) {
    super(`${at || 'reply'} is not ${wanted}`);
    this.name = 'UnreadableReply';
  }
}

export const loose: Reader<Loose> = (value) =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? value : null;

/** Any JSON value, for fields that are only passed on, or read elsewhere. */
export const json: Reader<Json> = (value) => (value === undefined ? null : (value as Json));

export const integer: Reader<number> = (value, at = '') => {
  if (!Number.isInteger(value)) throw new UnreadableReply(at, 'a whole number');
  return value as number;
};

export const text: Reader<string> = (value, at = '') => {
  if (typeof value !== 'string') throw new UnreadableReply(at, 'a text');
  return value;
};

/** Null for a missing value. One that is there must be readable. */
export const optional =
  <T>(reader: Reader<T>): Reader<T | null> =>
  (value, at) =>
    value === undefined || value === null ? null : reader(value, at);

function itemsOf(value: unknown, at: string): unknown[] {
  if (value === undefined || value === null || value === '') return [];
  if (!Array.isArray(value)) throw new UnreadableReply(at, 'a list');
  return value;
}

/**
 * A list that a save sends back. Fails if one of its rows can't be read: left out here, it would be deleted by the
 * save. A missing list is empty.
 */
export const list =
  <T>(reader: Reader<T>): Reader<T[]> =>
  (value, at = '') =>
    itemsOf(value, at).map((item, index) => reader(item, `${at}[${index}]`));

/**
 * A list that is shown, but that a save also sends back. A row that can't be read is null: `readable` leaves it out for
 * showing, `whole` throws for it before editing.
 */
export const gappy =
  <T>(reader: Reader<T>): Reader<(T | null)[]> =>
  (value, at = '') =>
    itemsOf(value, at).map((item) => {
      try {
        return reader(item);
      } catch {
        return null;
      }
    });

export const readable = <T>(rows: readonly (T | null)[]): T[] => rows.filter((row) => row !== null);

export function whole<T>(rows: readonly (T | null)[]): T[] {
  const all = readable(rows);
  if (all.length < rows.length) throw new UnreadableReply('list', 'whole');
  return all;
}

/** A list that is only shown. Rows that can't be read are left out. */
export const rows =
  <T>(reader: Reader<T>): Reader<T[]> =>
  (value, at) =>
    readable(gappy(reader)(value, at));

export type Fields = Record<string, Reader<unknown>>;
export type RecordOf<F extends Fields> = { [K in keyof F]: Read<F[K]> };

/** An object with these keys, in this order; other keys are dropped. */
export const record =
  <F extends Fields>(fields: F): Reader<RecordOf<F>> =>
  (value, at = '') => {
    if (!isObject(value)) throw new UnreadableReply(at, 'an object');
    const result: Record<string, unknown> = {};
    for (const key in fields) result[key] = fields[key]!(value[key], at ? `${at}.${key}` : key);
    return result as RecordOf<F>;
  };

/**
 * As `record`, but with empty fields if the reply has no object there: the back end leaves out an empty one, or sends a
 * list.
 * @__NO_SIDE_EFFECTS__
 */
export function recordOrEmpty<F extends Fields>(fields: F) {
  const whole = record(fields);
  return (value: unknown, at?: string): Read<typeof whole> => whole(isObject(value) ? value : {}, at);
}

/**
 * Fields of a record that stay as they came.
 * @__NO_SIDE_EFFECTS__
 */
export function looseFields<K extends string>(...keys: K[]): { [key in K]: Reader<Loose> } {
  return Object.fromEntries(keys.map((key) => [key, loose])) as { [key in K]: Reader<Loose> };
}

/**
 * Fields that are only shown, as texts. A missing one is empty. `rows(record(texts('id', 'name')))`
 * @__NO_SIDE_EFFECTS__
 */
export function texts<K extends string>(...keys: K[]): { [key in K]: Reader<string> } {
  return Object.fromEntries(keys.map((key) => [key, textOf])) as { [key in K]: Reader<string> };
}

export function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Returns a field as a text to show. Empty if it is missing, or was stored as "null". */
export function textOf(value: unknown): string {
  if (value === undefined || value === null || value === 'null' || typeof value === 'object') return '';
  return String(value);
}

/** Returns the names in a text like "Hindi, Gujarati". */
export const namesIn = (value: unknown): string[] =>
  textOf(value)
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean);

/** Returns the number in a field, or the fallback if it holds none. */
export function numberOf(value: unknown, fallback = 0): number {
  const number = textOf(value).trim() === '' ? Number.NaN : Number(value);
  return Number.isFinite(number) ? number : fallback;
}

/** Whether a switch is on: true, 1, "1" or "true". */
export function isOn(value: unknown): boolean {
  return value === true || value === 1 || value === '1' || value === 'true';
}

/** A switch as most operations send it. */
export const bit = (isOn: boolean): '0' | '1' => (isOn ? '1' : '0');

/** Reads a JSON text. Null if it is empty or damaged. */
export function parse<T>(source: string, reader: Reader<T>): T | null {
  if (!source) return null;
  try {
    return reader(JSON.parse(source));
  } catch {
    return null;
  }
}
