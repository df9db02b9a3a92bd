import { Failure, noConnectionText } from '@/core/failures';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import type { Reader } from '@/core/record';
import type { Keys } from './keys';
import type { Operation } from './operation';
import { sendForm } from './uploads';

export type FailureKind = 'network' | 'timeout' | 'file' | 'status' | 'server' | 'reply' | 'session';

function messageFor(kind: FailureKind): string {
  if (kind === 'file') return label('app_str_file_unreadable', 'This file can’t be read. Please choose it again.');
  if (kind === 'session') return label('app_str_session_ended', 'Your session has ended. Please sign in again.');
  return kind === 'network' || kind === 'timeout'
    ? noConnectionText()
    : label('app_str_something_went_wrong', 'Something went wrong. Please try again.');
}

/** A request that brought no usable reply; its message is meant for the member. */
export class RequestFailed extends Failure {
  constructor(
    readonly kind: FailureKind,
    options?: ErrorOptions,
  ) {
    super(messageFor(kind), options);
    this.name = 'RequestFailed';
  }
}

/** Whether a request failed because there was no connection, or no answer in time. */
export function isOffline(error: unknown): boolean {
  return error instanceof RequestFailed && (error.kind === 'network' || error.kind === 'timeout');
}

/** Whether the back end may have done what it was asked for: its answer is missing or can't be read. */
export function isLost(error: unknown): boolean {
  return isOffline(error) || (error instanceof RequestFailed && (error.kind === 'reply' || error.kind === 'server'));
}

/** Returns the failure for an HTTP status outside 2xx. From 500 on, the server may have failed after doing its work. */
export const failedAnswer = ({ status }: Response): RequestFailed =>
  new RequestFailed(status >= 500 ? 'server' : 'status');

const TIMEOUT = 30_000;
/** Milliseconds to wait for something that the member can do without. */
export const SHORT_WAIT = 8000;
const LONGEST_TIMEOUT = 5 * 60_000;
/** Bytes of a form that a poor line sends in a second. */
const BYTES_A_SECOND = 5000;

const sizeOf = (form: FormData): number =>
  [...form.values()].reduce((sum, part) => sum + (typeof part === 'string' ? part.length : part.size), 0);

function timeoutFor(body: RequestInit['body']): number {
  if (!(body instanceof FormData)) return TIMEOUT;
  return Math.min(LONGEST_TIMEOUT, TIMEOUT + Math.round((sizeOf(body) / BYTES_A_SECOND) * 1000));
}

export interface Answer {
  response: Response;
  body: string;
}

/** Throws if a file was changed or deleted since it was picked: sending it would look like a lost connection. */
async function checkFiles(form: FormData): Promise<void> {
  try {
    for (const [, part] of form) if (part instanceof Blob) await part.slice(0, 1).arrayBuffer();
  } catch (cause) {
    throw new RequestFailed('file', { cause });
  }
}

/** Sends a request once. Returns an answer with any HTTP status. Throws `RequestFailed` if none comes in time. */
export async function transmit(
  url: string,
  request: RequestInit,
  { timeout, stop = new AbortController() }: Pick<Operation<Keys, unknown>, 'timeout' | 'stop'> = {},
): Promise<Answer> {
  const { body } = request;
  if (body instanceof FormData) await checkFiles(body);
  const { signal } = stop;
  AbortSignal.timeout(timeout ?? timeoutFor(body)).addEventListener('abort', () => stop.abort());
  // Phones send requests by their own HTTP, which ignores the signal and may wait for ever.
  const tooLate = new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason));
  });
  try {
    // From the browser's cache, the next member could get what belongs to this one.
    return await Promise.race([exchange(url, { ...request, signal, cache: 'no-store' }), tooLate]);
  } catch (cause) {
    throw new RequestFailed(signal.aborted ? 'timeout' : 'network', { cause });
  }
}

/** Whether the back end answers at all. Waits up to `SHORT_WAIT`. */
export const isReachable = (): Promise<boolean> =>
  transmit(globals.base_url, { method: 'HEAD', mode: 'no-cors' }, { timeout: SHORT_WAIT }).then(
    () => true,
    () => false,
  );

async function exchange(url: string, request: RequestInit): Promise<Answer> {
  const { body } = request;
  const hasFiles = body instanceof FormData && [...body.values()].some((part) => part instanceof Blob && part.size > 0);
  const response = await (hasFiles ? sendForm(url, request, sizeOf(body)) : fetch(url, request));
  const charset = /charset=["']?([\w-]+)/i.exec(response.headers.get('content-type') ?? '')?.[1];
  const bytes = await response.arrayBuffer();
  return { response, body: decoder(charset).decode(bytes) };
}

function decoder(charset = 'utf-8'): TextDecoder {
  try {
    return new TextDecoder(charset);
  } catch {
    return new TextDecoder();
  }
}

/** Reads the reply in an answer. Throws `RequestFailed` if it isn't JSON, or if the reader can't use it. */
export function readReply<T>({ body }: Answer, reader: Reader<T>): T {
  try {
    return reader(JSON.parse(body));
  } catch (cause) {
    throw new RequestFailed('reply', { cause });
  }
}
