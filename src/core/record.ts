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

/** Any JSON value, for parts that are only carried or read elsewhere. */
export const json: Reader<Json> = (value) => (value === undefined ? null : (value as Json));

export const integer: Reader<number> = (value, at = '') => {
  if (!Number.isInteger(value)) throw new UnreadableReply(at, 'a whole number');
  return value as number;
};

export const text: Reader<string> = (value, at = '') => {
  if (typeof value !== 'string') throw new UnreadableReply(at, 'a text');
  return value;
};

/** A missing part is null; a part that is there must be readable. */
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
 * A list that goes back to the back end with a save: it is read whole or not at all, since the save would
 * delete what was skipped. A missing list is an empty one.
 */
export const list =
  <T>(reader: Reader<T>): Reader<T[]> =>
  (value, at = '') =>
    itemsOf(value, at).map((item, index) => reader(item, `${at}[${index}]`));

/**
 * A list that is shown, but also goes back with a save: null stands for what can't be read. `readable` leaves that out
 * for showing; `whole` refuses it for editing.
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

/** A list that is only shown: a row that can't be read is left out, and hides none of the others. */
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
 * A part that holds nothing where the record has none: the back end leaves an empty one out, or sends a list.
 * @__NO_SIDE_EFFECTS__
 */
export function recordOrEmpty<F extends Fields>(fields: F) {
  const whole = record(fields);
  return (value: unknown, at?: string): Read<typeof whole> => whole(isObject(value) ? value : {}, at);
}

/**
 * The loose fields of a record, by their names.
 * @__NO_SIDE_EFFECTS__
 */
export function looseFields<K extends string>(...keys: K[]): { [key in K]: Reader<Loose> } {
  return Object.fromEntries(keys.map((key) => [key, loose])) as { [key in K]: Reader<Loose> };
}

/**
 * Fields that are only shown, as texts: nothing for a missing one. `rows(record(texts('id', 'name')))`
 * @__NO_SIDE_EFFECTS__
 */
export function texts<K extends string>(...keys: K[]): { [key in K]: Reader<string> } {
  return Object.fromEntries(keys.map((key) => [key, textOf])) as { [key in K]: Reader<string> };
}

export function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The text to show for a field: nothing for a missing one, nor for one that was stored as "null". */
export function textOf(value: unknown): string {
  if (value === undefined || value === null || value === 'null' || typeof value === 'object') return '';
  return String(value);
}

/** The names in a field that has them with commas between. */
export const namesIn = (value: unknown): string[] =>
  textOf(value)
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean);

/** The number in a field, or the fallback where it holds none. */
export function numberOf(value: unknown, fallback = 0): number {
  const number = textOf(value).trim() === '' ? Number.NaN : Number(value);
  return Number.isFinite(number) ? number : fallback;
}

/** Whether a switch is on: true, 1, "1" or "true". */
export function isOn(value: unknown): boolean {
  return value === true || value === 1 || value === '1' || value === 'true';
}

/** A switch as most operations take it. */
export const bit = (isOn: boolean): '0' | '1' => (isOn ? '1' : '0');

/** A JSON text read by its reader; null for a damaged or empty one. */
export function parse<T>(source: string, reader: Reader<T>): T | null {
  if (!source) return null;
  try {
    return reader(JSON.parse(source));
  } catch {
    return null;
  }
}
