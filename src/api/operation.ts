import type { Json, Loose, Reader } from '../core/record';
import { isObject, looseFields, record } from '../core/record';

/**
 * An operation of the back end is data: where it goes, what it sends and how its reply is read. The
 * senders do the rest. Its keys are the wire's, in the wire's order, and the compiler checks them.
 */

declare const value: unique symbol;
/** The kind of value that a key takes; only the type matters. */
interface Kind<T> {
  readonly [value]?: T;
  /** A value that belongs to the operation: callers don't give it. */
  readonly fixed?: Json;
  /** Where a form names the key once for each value or file: "images[]". */
  readonly repeated?: true;
}

/** A text, number or truth value, sent as it is; nothing goes out as null. */
export type Scalar = Loose | undefined;

export const scalar: Kind<Scalar> = {};
export const number: Kind<number> = {};
/** Any JSON value: a list or an object inside the body. */
export const nested: Kind<Json> = {};
export const file: Kind<File> = {};
export const files: Kind<File[]> = { repeated: true };
/** Several texts of a form, each under the key followed by "[]". */
export const texts: Kind<string[]> = { repeated: true };
export const fixed = (json: Json): Kind<never> => ({ fixed: json });

/** Plain keys by their names: `{ ...keys('site_id', 'page'), images: files }`. */
export function keys<K extends string>(...names: K[]): { [key in K]: Kind<Scalar> } {
  return Object.fromEntries(names.map((name) => [name, scalar])) as { [key in K]: Kind<Scalar> };
}

export type Keys = Record<string, Kind<unknown>>;
export type Arguments<K extends Keys> = {
  [key in keyof K as K[key] extends Kind<infer T> ? ([T] extends [never] ? never : key) : never]: K[key] extends Kind<
    infer T
  >
    ? T
    : never;
};

export interface Operation<K extends Keys, Reply> {
  path: string;
  method: 'GET' | 'POST';
  /** How the keys travel: in a JSON body, in the address, or as a form with files. */
  form: 'json' | 'query' | 'multipart';
  /** Whether the login token goes along. */
  token: boolean;
  keys: K;
  headers: Record<string, string>;
  reply: Reader<Reply>;
}

/** What every reply holds; `data` is read by whoever knows it. */
export const envelope = record({
  ...looseFields('status', 'message', 'total', 'loadMore'),
  data: (value: unknown): unknown => value ?? null,
});

/** A reply that is carried on whole, as it came. */
export const wholeReply: Reader<Record<string, unknown>> = (reply) => (isObject(reply) ? reply : {});

/** A reply in the envelope whose `data` has a reader of its own. */
export const replyWith = <T>(data: Reader<T>) =>
  record({ ...looseFields('status', 'message', 'total', 'loadMore'), data });

/** 1 is success; every other status is a refusal, with a `message` for the member. */
export function succeeded(reply: { status: Loose }): boolean {
  return reply.status === 1;
}

type Envelope = ReturnType<typeof envelope>;
type Options<K extends Keys, Reply> = Partial<Operation<K, Reply>>;

/** `post('login', keys('username', 'password'), { token: false, reply: loginModelNew })` */
export function post<K extends Keys = Record<never, never>, Reply = Envelope>(
  path: string,
  keys: K = {} as K,
  options: Options<K, Reply> = {},
): Operation<K, Reply> {
  return operation('POST', path, keys, options);
}

/** A GET sends its keys in the address. */
export function get<K extends Keys = Record<never, never>, Reply = Envelope>(
  path: string,
  keys: K = {} as K,
  options: Options<K, Reply> = {},
): Operation<K, Reply> {
  return operation('GET', path, keys, { form: 'query', ...options });
}

function operation<K extends Keys, Reply>(
  method: 'GET' | 'POST',
  path: string,
  keys: K,
  options: Options<K, Reply>,
): Operation<K, Reply> {
  return { path, method, form: 'json', token: true, headers: {}, reply: envelope as Reader<Reply>, ...options, keys };
}

/** The pairs to send: every key in its order, callers' values and fixed ones, nothing as null. */
export function valuesOf(keys: Keys, args: Record<string, unknown>): [key: string, value: unknown][] {
  return Object.entries(keys).map(([key, kind]) => [key, kind.fixed === undefined ? (args[key] ?? null) : kind.fixed]);
}
