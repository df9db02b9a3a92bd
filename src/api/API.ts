import { globals } from '@/core/globals';
import type { Loose } from '@/core/record';
import { isIOS } from '@/platform/device';
import { authorization, checkSession } from './authorization';
import { type Arguments, formOf, type Keys, type Pair, queryOf, valuesOf } from './keys';
import { type Operation, wholeReply } from './operation';
import { failedAnswer, readReply, transmit } from './transport';

/**
 * The older of the two layers that send requests to the back end, with headers of its own. Adds `FIXED_POSITION` and
 * the `application_id` to every request but forms.
 */

/** Sent with every request of this layer but forms, on purpose: the device's own position is in the headers. */
export const FIXED_POSITION = { latitude: '24.5631924', longitude: '72.6815679' };

let server: string | undefined;
/** Returns the server that this layer's first request went to, also after the base address has changed. */
export function serverAddress(): string {
  server ??= new URL(globals.base_url).origin;
  return server;
}

function headersFor(
  { method, form, headers }: Pick<Operation<Keys, unknown>, 'method' | 'form' | 'headers'>,
  token: string,
): Headers {
  const common = new Headers({
    Authorization: token,
    lang: globals.currentLangCode || 'hi',
    application_id: globals.application_id,
    DeviceType: isIOS ? 'ios' : 'android',
    latitude: globals.currentLatitude,
    longitude: globals.currentLongitude,
    app_version: globals.currentAppVersion,
    ...headers,
  });
  if (method === 'GET') {
    common.set('Platfrom', 'mobile');
    common.set('Content-Type', 'application/json');
    return common;
  }
  common.set('Platform', 'mobile');
  common.set('Charset', 'utf-8');
  // Browsers set a form's content type themselves: it names the boundary between the form's parts.
  if (form === 'json') common.set('Content-Type', 'application/json;charset=UTF-8');
  return common;
}

const given = ([, value]: Pair) => value !== null;
/** This layer's addresses have no "=" behind a key without a text. */
const bare = ([key, value]: Pair): Pair => [key, value === '' ? null : value];

export const API = {
  /**
   * Sends the operation once. Returns refusals, too, also those with an HTTP status of 4xx. Throws for a status from
   * 500 on, whose text isn't meant for members, and for a form that gets any status outside 2xx.
   */
  async send<K extends Keys, Reply>(
    operation: Operation<K, Reply, 'older'>,
    ...[args]: keyof Arguments<K> extends never ? [] : [Arguments<K>]
  ): Promise<Reply> {
    const { method, form, path } = operation;
    const own = valuesOf(operation.keys, args ?? {});
    const values = { ...Object.fromEntries(own), ...FIXED_POSITION, application_id: globals.application_id };

    // A path that begins with "/" goes to `serverAddress()`, any other to the present base address.
    const url = new URL(path, path.startsWith('/') ? serverAddress() : globals.base_url);
    if (form === 'query') url.search = queryOf(Object.entries(values).map(bare));
    const body = form === 'multipart' ? formOf(own.filter(given)) : JSON.stringify(values);
    const token = await authorization();
    const request = { method, headers: headersFor(operation, token), ...(method === 'GET' ? {} : { body }) };
    const answer = await transmit(url.href, request, operation);
    await checkSession(answer, token);

    if (answer.response.ok) return readReply(answer, operation.reply);
    if (form === 'multipart' || answer.response.status >= 500) throw failedAnswer(answer.response);
    return readReply(answer, (reply) => operation.reply(asRefusal(wholeReply(reply))));
  },
};

/** Turns a reply with an HTTP status outside 2xx into a refusal, even if its body claims success. */
function asRefusal(reply: Record<string, unknown>): Record<string, unknown> {
  return { ...reply, status: Number(reply.status as Loose) === 1 ? 0 : reply.status };
}
