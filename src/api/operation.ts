import { type Fields, isObject, looseFields, type Read, type Reader, record, UnreadableReply } from '@/core/record';
import type { Again } from './again';
import type { Arguments, Keys } from './keys';

export type { Arguments } from './keys';

/**
 * An operation of the back end is data: where it goes, what it sends and how its reply is read. The
 * senders do the rest: `ask(getSite, { id })`.
 */
export interface Operation<K extends Keys, Reply, L extends Layer = 'client'> {
  layer: L;
  path: string;
  method: 'GET' | 'POST';
  /** How the keys travel: in a JSON body, in the address, or as a form with files. */
  form: 'json' | 'query' | 'multipart';
  /** Whether the login token goes along; the older layer always sends it. */
  token: boolean;
  keys: K;
  headers: Record<string, string>;
  reply: Reader<Reply>;
  /** What happens if the same change is sent twice; null for an operation that only reads. */
  again: Again<K, Reply> | null;
  /**
   * The keys that tell what a change is about, as the group of a new post. Members who change the words after a lost
   * reply then learn whether the first have arrived.
   */
  about?: readonly (keyof Arguments<K>)[];
  /** The app sends this change by itself, as while a page loads. If it's refused, what is on view doesn't load anew. */
  isAutomatic?: boolean;
  /**
   * Stores on the device what a successful reply tells. `asked` is when it was asked for: replies may overtake one
   * another.
   */
  keep?(reply: NoInfer<Reply>, asked: number): Promise<void>;
  /** Milliseconds to wait for an answer, where the usual time is too long. */
  timeout?: number;
  /** Cancels the request. */
  stop?: AbortController;
}
export type Layer = 'client' | 'older';

/** The fields of every reply. `data` stays as it came. */
export const envelope = record({
  ...looseFields('status', 'message', 'total', 'loadMore'),
  data: (value: unknown): unknown => value ?? null,
});
export type Envelope = ReturnType<typeof envelope>;

/** A reply without `data`. */
export const commonResponse = record(looseFields('status', 'message'));
export type CommonResponse = Read<typeof commonResponse>;

/** The whole reply as an object, as it came. */
export const wholeReply: Reader<Record<string, unknown>> = (reply) => {
  if (!isObject(reply)) throw new UnreadableReply('', 'an object');
  return reply;
};

/** Whether a list has come with rows, but none of them could be read. No page may call such a list empty. */
const isEmptied = (read: unknown, sent: unknown): boolean =>
  Array.isArray(read) && read.length === 0 && Array.isArray(sent) && sent.length > 0;

/** Reads a reply whose `data` has a reader of its own. `more` are fields that come beside `data`. */
/* @__NO_SIDE_EFFECTS__ */
export function replyWith<T, More extends Fields = None>(data: Reader<T>, more = {} as More) {
  const whole = record({ ...looseFields('status', 'message', 'total', 'loadMore'), ...more, data });
  return (reply: unknown, at?: string): Read<typeof whole> => {
    try {
      const read = whole(reply, at);
      if (isEmptied(read.data, (reply as Envelope).data)) throw new UnreadableReply('data', 'a list with rows');
      return read;
    } catch (error) {
      if (!isObject(reply) || succeeded(reply)) throw error;
      // Of a refusal only the message counts: its `data` may be anything.
      return { ...envelope(reply, at), data: null } as Read<typeof whole>;
    }
  };
}

/** Whether a reply's `data` has lists, and all of them are empty. */
function isEmpty(data: unknown): boolean {
  const lists = [data, ...(isObject(data) ? Object.values(data) : [])].filter((part) => Array.isArray(part));
  return lists.length > 0 && lists.every((list) => list.length === 0);
}

/** Reads a list that ends with a refusal: after the last page the back end refuses, and sends an empty list. */
/* @__NO_SIDE_EFFECTS__ */
export const mayEndRefused =
  <T>(reader: Reader<T>): Reader<T> =>
  (reply, at) =>
    reader(isObject(reply) && isEmpty(reply.data) ? { ...reply, status: 1 } : reply, at);

/** Whether a reply is a success: a `status` of 1, which some operations send as text. Any other is a refusal. */
export function succeeded(reply: { status?: unknown }): boolean {
  return reply.status === 1 || reply.status === '1';
}

/** A header of some requests beside the common "Platfrom". */
export const mobile = { Platform: 'mobile' };

type Options<Reply> = Partial<
  Pick<Operation<Keys, Reply>, 'form' | 'token' | 'headers' | 'reply' | 'keep' | 'timeout'>
>;
type Changing<K extends Keys, Reply> = Options<Reply> & {
  again: Again<K, Reply>;
  about?: Operation<NoInfer<K>, Reply>['about'];
};
type None = Record<never, never>;

export type Question<K extends Keys, Reply, L extends Layer = 'client'> = Operation<K, Reply, L> & { again: null };

/** Makes an operation that only reads: `read('stateList', keys('countryName'), { reply: areas })` */
/* @__NO_SIDE_EFFECTS__ */
export function read<K extends Keys = None, Reply = Envelope>(
  path: string,
  keys = {} as K,
  options: Options<Reply> = {},
): Question<K, Reply> {
  return { ...operation('client', 'POST', path, keys, options), again: null };
}

/** Makes an operation that only reads, with its keys in the address. */
/* @__NO_SIDE_EFFECTS__ */
export function get<K extends Keys = None, Reply = Envelope>(
  path: string,
  keys = {} as K,
  options: Options<Reply> = {},
): Question<K, Reply> {
  return { ...operation('client', 'GET', path, keys, { form: 'query', ...options }), again: null };
}

/** Makes an operation that changes something: `post('updatelanguage', keys('language'), { again: 'harmless' })` */
/* @__NO_SIDE_EFFECTS__ */
export function post<K extends Keys, Reply = Envelope>(
  path: string,
  keys: K,
  options: Changing<K, Reply>,
): Operation<K, Reply> {
  return operation('client', 'POST', path, keys, options);
}

/** Makes an operation that changes something, and is sent as a form with files. */
/* @__NO_SIDE_EFFECTS__ */
export function upload<K extends Keys, Reply = Envelope>(
  path: string,
  keys: K,
  options: Changing<K, Reply>,
): Operation<K, Reply> {
  return operation('client', 'POST', path, keys, { form: 'multipart', ...options });
}

/* @__NO_SIDE_EFFECTS__ */
export function olderRead<K extends Keys = None, Reply = Envelope>(
  path: string,
  keys = {} as K,
  options: Options<Reply> = {},
): Question<K, Reply, 'older'> {
  return { ...operation('older', 'POST', path, keys, options), again: null };
}

/* @__NO_SIDE_EFFECTS__ */
export function olderGet<K extends Keys, Reply = Envelope>(
  path: string,
  keys: K,
  options: Options<Reply> = {},
): Question<K, Reply, 'older'> {
  return { ...operation('older', 'GET', path, keys, { form: 'query', ...options }), again: null };
}

/* @__NO_SIDE_EFFECTS__ */
export function olderPost<K extends Keys, Reply = Envelope>(
  path: string,
  keys: K,
  options: Changing<K, Reply>,
): Operation<K, Reply, 'older'> {
  return operation('older', 'POST', path, keys, options);
}

/* @__NO_SIDE_EFFECTS__ */
export function olderUpload<K extends Keys, Reply = Envelope>(
  path: string,
  keys: K,
  options: Changing<K, Reply>,
): Operation<K, Reply, 'older'> {
  return operation('older', 'POST', path, keys, { form: 'multipart', ...options });
}

function operation<K extends Keys, Reply, L extends Layer>(
  layer: L,
  method: 'GET' | 'POST',
  path: string,
  keys: K,
  options: Options<Reply> & Partial<Changing<K, Reply>>,
): Operation<K, Reply, L> {
  const usual = { form: 'json', token: true, headers: {}, reply: envelope as Reader<Reply>, again: null } as const;
  return { layer, method, path, keys, ...usual, ...options };
}
