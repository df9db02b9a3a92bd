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
  /** Null for what only reads. */
  again: Again<K, Reply> | null;
  /**
   * The values that say what a change is about, where it can be made many times over: whoever sends other words about
   * the same thing, while nobody knows whether the first have arrived, may mean them instead of these.
   */
  about?: readonly (keyof Arguments<K>)[];
  /** The app sends this change by itself, as while a page loads: a refusal says nothing about what is on view. */
  isAutomatic?: boolean;
  /** Takes over on the device what each accepted reply tells; `asked` orders replies that overtake one another. */
  keep?(reply: NoInfer<Reply>, asked: number): Promise<void>;
  /** Milliseconds to wait for an answer, where the usual time is too long. */
  timeout?: number;
  /** Ends the request before its time. */
  stop?: AbortController;
}
export type Layer = 'client' | 'older';

/** What every reply holds; `data` is read by whoever knows it. */
export const envelope = record({
  ...looseFields('status', 'message', 'total', 'loadMore'),
  data: (value: unknown): unknown => value ?? null,
});
export type Envelope = ReturnType<typeof envelope>;

/** A reply that says only how it went. */
export const commonResponse = record(looseFields('status', 'message'));
export type CommonResponse = Read<typeof commonResponse>;

/** A reply that is carried on whole, as it came. */
export const wholeReply: Reader<Record<string, unknown>> = (reply) => {
  if (!isObject(reply)) throw new UnreadableReply('', 'an object');
  return reply;
};

/** Rows that can't be read are left out. Where none can, the list isn't empty, and no page may say so. */
const isEmptied = (read: unknown, sent: unknown): boolean =>
  Array.isArray(read) && read.length === 0 && Array.isArray(sent) && sent.length > 0;

/** A reply in the envelope whose `data` has a reader of its own; `more` are keys that come beside it. */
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
      // What counts in a refusal is its message, whatever came as its data; nobody reads that.
      return { ...envelope(reply, at), data: null } as Read<typeof whole>;
    }
  };
}

/** Whether a reply brings a list, or several, and nothing in them. */
function isEmpty(data: unknown): boolean {
  const lists = [data, ...(isObject(data) ? Object.values(data) : [])].filter((part) => Array.isArray(part));
  return lists.length > 0 && lists.every((list) => list.length === 0);
}

/** For a list of which the back end refuses what comes after the last page, with an empty list: that is no failure. */
/* @__NO_SIDE_EFFECTS__ */
export const mayEndRefused =
  <T>(reader: Reader<T>): Reader<T> =>
  (reply, at) =>
    reader(isObject(reply) && isEmpty(reply.data) ? { ...reply, status: 1 } : reply, at);

/** 1 is success, which some operations send as text; every other status is a refusal, with a `message` for the member. */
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

/** A question: it changes nothing. `read('stateList', keys('countryName'), { reply: areas })` */
/* @__NO_SIDE_EFFECTS__ */
export function read<K extends Keys = None, Reply = Envelope>(
  path: string,
  keys = {} as K,
  options: Options<Reply> = {},
): Question<K, Reply> {
  return { ...operation('client', 'POST', path, keys, options), again: null };
}

/** A question whose keys travel in the address. */
/* @__NO_SIDE_EFFECTS__ */
export function get<K extends Keys = None, Reply = Envelope>(
  path: string,
  keys = {} as K,
  options: Options<Reply> = {},
): Question<K, Reply> {
  return { ...operation('client', 'GET', path, keys, { form: 'query', ...options }), again: null };
}

/** A change: `post('updatelanguage', keys('language'), { again: 'harmless' })` */
/* @__NO_SIDE_EFFECTS__ */
export function post<K extends Keys, Reply = Envelope>(
  path: string,
  keys: K,
  options: Changing<K, Reply>,
): Operation<K, Reply> {
  return operation('client', 'POST', path, keys, options);
}

/** A change that is sent as a form with files. */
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
