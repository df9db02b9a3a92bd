import { globals } from '../core/globals';
import { type Loose, type Reader, isObject } from '../core/record';
import { isIOS } from '../platform/device';
import { authorization, formOf, queryOf } from './Apis';
import { type Arguments, type Keys, type Operation, valuesOf } from './operation';
import { RequestFailed, transmit } from './transport';

/**
 * The older way to the same back end. It names the server by the base address alone, adds keys of its own
 * to every request, and hands a refusal on whatever its HTTP status.
 */

/** Sent on purpose with every request of this layer; the device's own position travels in the headers. */
export const FIXED_POSITION = { latitude: '24.5631924', longitude: '72.6815679' };

function headersFor(method: 'GET' | 'POST', token: string, isForm: boolean): Headers {
  const headers = new Headers({
    Authorization: token,
    lang: globals.currentLangCode || 'hi',
    application_id: globals.application_id,
    DeviceType: isIOS ? 'ios' : 'android',
    [method === 'GET' ? 'Platfrom' : 'Platform']: 'mobile',
    latitude: globals.currentLatitude,
    longitude: globals.currentLongitude,
    app_version: globals.currentAppVersion,
  });
  if (method === 'GET') headers.set('Content-Type', 'application/json');
  else if (!isForm) {
    headers.set('Content-Type', 'application/json;charset=UTF-8');
    headers.set('Charset', 'utf-8');
  }
  return headers;
}

/** A reply outside 2xx is a refusal, even where its body claims success. */
function asRefusal(reply: Record<string, unknown>): Record<string, unknown> & { status: Loose } {
  return { ...reply, status: reply.status === 1 ? 0 : (reply.status as Loose) };
}

export const API = {
  async send<K extends Keys, Reply>(
    operation: Operation<K, Reply>,
    ...[args]: keyof Arguments<K> extends never ? [] : [Arguments<K>]
  ): Promise<Reply> {
    const { method, form } = operation;
    const own = valuesOf(operation.keys, args ?? {});
    const values = form === 'multipart' ? own : [...own, ...Object.entries(addedKeys())];
    const body = form === 'multipart' ? formOf(values) : JSON.stringify(Object.fromEntries(values));

    const url = new URL(operation.path, globals.base_url);
    if (method === 'GET') url.search = queryOf(values);
    const answer = await transmit(url.href, {
      method,
      headers: headersFor(method, await authorization(), form === 'multipart'),
      ...(method === 'GET' ? {} : { body }),
    });
    return read(operation.reply, answer.response.ok, answer.body);
  },
};

function addedKeys(): Record<string, string> {
  return { ...FIXED_POSITION, application_id: globals.application_id };
}

function read<Reply>(reader: Reader<Reply>, ok: boolean, body: string): Reply {
  try {
    const reply: unknown = JSON.parse(body);
    if (!isObject(reply)) throw new Error('The reply is no object');
    return reader(ok ? reply : asRefusal(reply));
  } catch (cause) {
    throw new RequestFailed('reply', { cause });
  }
}
