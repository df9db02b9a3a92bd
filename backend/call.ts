import type { Member } from './data/people';
import type { Language } from './language';
import type { Key } from './protocol/notation';
import type { Store } from './store';
import type { OwnText } from './texts';

/** An operation of the protocol, with what a request for it must look like. */
export interface Call {
  operation: string;
  /** Which part of the app sends the request. Each part has headers of its own. */
  layer: 'client' | 'older' | 'plain';
  method: 'GET' | 'POST';
  path: string;
  form: 'json' | 'query' | 'multipart';
  /** Whether the request must carry a login token. */
  token: boolean;
  keys: Key[];
  /** Headers that this call needs besides the common ones. */
  headers: string[];
}

export interface Received {
  /**
   * The request's values by their keys: texts from forms and addresses, JSON from bodies. A form's lists have keys like
   * "name[]".
   */
  values: Record<string, unknown>;
  /** The files of a form by their keys, as "logo" or "images[]". */
  files: Record<string, File[]>;
  /** The member whose login token came with the request. */
  member: Member | null;
  store: Store;
  /** The address under which the app was opened. Replies use it for pictures and base addresses. */
  origin: string;
  lang: Language;
  headers: Headers;
}

/** What functions need to make a record for a reply: the data, the address for pictures, and the member's language. */
export type Served = Pick<Received, 'store' | 'origin' | 'lang'>;

export interface Reply {
  status: number;
  /** In English. The reply has it in the member's language. */
  message: OwnText;
  data?: unknown;
  [key: string]: unknown;
}

/** Handlers by the names of their operations. Those of the app's older layer begin with "API.". */
export type Handlers = Record<string, (received: Received) => Reply | Promise<Reply>>;

export const ok = (data?: unknown, more: Record<string, unknown> = {}): Reply => ({
  status: 1,
  message: 'Success',
  ...(data === undefined ? {} : { data }),
  ...more,
});

/** Returns a success with a message for the member. */
export const said = (message: OwnText, data?: unknown): Reply => ({ ...ok(data), message });

export const refuse = (message: OwnText, more: Record<string, unknown> = {}): Reply => ({
  status: 0,
  message,
  ...more,
});

/** Returns a list as a success. An empty one is refused, as the real back end does with some lists. */
export const listed = (data: unknown[], more: Record<string, unknown> = {}): Reply =>
  data.length > 0 ? ok(data, more) : refuse('No more records', { ...more, data });

/** Returns one page of a list, with the counts that replies with pages have. */
export function page<T>(items: T[], number: unknown, size = 10): { items: T[]; total: number; loadMore: 0 | 1 } {
  const start = (Math.max(1, Number(number) || 1) - 1) * size;
  return {
    items: items.slice(start, start + size),
    total: items.length,
    loadMore: start + size < items.length ? 1 : 0,
  };
}
