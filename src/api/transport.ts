import { label } from '../core/LanguageLabels';
import type { Reader } from '../core/record';

export type FailureKind = 'network' | 'timeout' | 'status' | 'reply';

/** A request that brought no usable reply; its message is meant for the member. */
export class RequestFailed extends Error {
  constructor(
    readonly kind: FailureKind,
    options?: ErrorOptions,
  ) {
    super(
      kind === 'network' || kind === 'timeout'
        ? label('app_str_no_connection', 'No connection. Please check your internet and try again.')
        : label('app_str_something_went_wrong', 'Something went wrong. Please try again.'),
      options,
    );
    this.name = 'RequestFailed';
  }
}

const PATIENCE = 30_000;
const UPLOAD_PATIENCE = 5 * 60_000;

export interface Answer {
  response: Response;
  body: string;
}

/** Sends a request once. An answer of whatever status is an answer; none in time is a failure. */
export async function transmit(url: string, request: RequestInit): Promise<Answer> {
  const patience = request.body instanceof FormData ? UPLOAD_PATIENCE : PATIENCE;
  const signal = AbortSignal.timeout(patience);
  try {
    const response = await fetch(url, { ...request, signal });
    const charset = /charset=["']?([\w-]+)/i.exec(response.headers.get('content-type') ?? '')?.[1];
    const bytes = await response.arrayBuffer();
    return { response, body: decoder(charset).decode(bytes) };
  } catch (cause) {
    throw new RequestFailed(signal.aborted ? 'timeout' : 'network', { cause });
  }
}

function decoder(charset = 'utf-8'): TextDecoder {
  try {
    return new TextDecoder(charset);
  } catch {
    return new TextDecoder();
  }
}

/** The reply in an answer. One that isn't JSON, or that its reader can't use, is a failure. */
export function readReply<T>({ body }: Answer, reader: Reader<T>): T {
  try {
    return reader(JSON.parse(body));
  } catch (cause) {
    throw new RequestFailed('reply', { cause });
  }
}

/** The message of any failure, for a snack bar. */
export function failureText(error: unknown): string {
  return error instanceof RequestFailed ? error.message : new RequestFailed('reply').message;
}
