import type { Member } from './data/people';
import type { Language } from './language';
import type { Key } from './protocol/notation';
import type { Store } from './store';
import type { OwnText } from './texts';

/** One operation as the protocol tells it: what a request must look like to be understood. */
export interface Call {
  operation: string;
  /** Which of the app's senders it comes from; each has headers of its own. */
  layer: 'client' | 'older' | 'plain';
  method: 'GET' | 'POST';
  path: string;
  form: 'json' | 'query' | 'multipart';
  /** Whether the request must carry a login token. */
  token: boolean;
  keys: Key[];
  /** Headers beside the common ones. */
  headers: string[];
}

export interface Received {
  /** The values by their keys, as text from forms and addresses, as JSON from bodies; a form's lists as "name[]". */
  values: Record<string, unknown>;
  /** The files of a form, by their part's name: "logo", "images[]". */
  files: Record<string, File[]>;
  /** Whose token came along. */
  member: Member | null;
  store: Store;
  /** The address that the app was opened under; pictures and base addresses are answered with it. */
  origin: string;
  lang: Language;
  headers: Headers;
}

/** What a record is made with: where the data lies, the address that pictures get, and the member's language. */
export type Served = Pick<Received, 'store' | 'origin' | 'lang'>;

export interface Reply {
  status: number;
  /** In English; it leaves in the member's language. */
  message: OwnText;
  data?: unknown;
  [key: string]: unknown;
}

/** Handlers by the operation's name; those of the older layer begin with "API.". */
export type Handlers = Record<string, (received: Received) => Reply | Promise<Reply>>;

export const ok = (data?: unknown, more: Record<string, unknown> = {}): Reply => ({
  status: 1,
  message: 'Success',
  ...(data === undefined ? {} : { data }),
  ...more,
});

/** Accepted, with a message for the member. */
export const said = (message: OwnText, data?: unknown): Reply => ({ ...ok(data), message });

export const refuse = (message: OwnText, more: Record<string, unknown> = {}): Reply => ({
  status: 0,
  message,
  ...more,
});

/** A list that the back end refuses once nothing is left of it. */
export const listed = (data: unknown[], more: Record<string, unknown> = {}): Reply =>
  data.length > 0 ? ok(data, more) : refuse('No more records', { ...more, data });

/** One page of a list with the counts that paged replies carry. */
export function page<T>(items: T[], number: unknown, size = 10): { items: T[]; total: number; loadMore: 0 | 1 } {
  const start = (Math.max(1, Number(number) || 1) - 1) * size;
  return {
    items: items.slice(start, start + size),
    total: items.length,
    loadMore: start + size < items.length ? 1 : 0,
  };
}
