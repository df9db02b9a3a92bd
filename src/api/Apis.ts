import { globals } from '@/core/globals';
import { byFlavour, settings } from '@/core/settings';
import { isIOS } from '@/platform/device';
import { authorization, checkSession } from './authorization';
import { type Arguments, formOf, type Keys, queryOf, valuesOf } from './keys';
import type { Operation } from './operation';
import { failedAnswer, RequestFailed, readReply, transmit } from './transport';

const JSON_TYPE = /^(application|text)\/([\w.-]+\+)?json/i;

/** The headers of every request, with the values in force now. "Platfrom" is the name on the wire. */
function commonHeaders(): Headers {
  const credential = byFlavour(settings.securityKeys, globals.application_id);
  return new Headers({
    'Content-Type': 'application/json',
    lang: globals.currentLangCode || 'hi',
    application_id: globals.application_id,
    DeviceType: isIOS ? 'ios' : 'android',
    Platfrom: 'mobile',
    latitude: globals.currentLatitude,
    longitude: globals.currentLongitude,
    app_version: globals.currentAppVersion,
    API_SECURITY_KEY: credential === undefined ? '' : `basic ${credential}`,
  });
}

/** Sends operations to one base address. */
export class ApiClient {
  constructor(readonly baseUrl: string) {
    if (!baseUrl) throw new Error('The base address is not set');
  }

  /**
   * Sends the operation once. A reply whose `status` isn't 1 is a normal result here, for whoever knows what
   * other codes mean; a lost connection, an HTTP status outside 2xx or an unreadable reply fails.
   */
  async send<K extends Keys, Reply>(
    operation: Operation<K, Reply>,
    ...[args]: keyof Arguments<K> extends never ? [] : [Arguments<K>]
  ): Promise<Reply> {
    const { method, form, path } = operation;
    const headers = commonHeaders();
    if (operation.token) headers.set('Authorization', await authorization());
    for (const [name, value] of Object.entries(operation.headers)) headers.set(name, value);

    const values = valuesOf(operation.keys, args ?? {});
    let url = (this.baseUrl + path).replace(/(?<!:)\/{2,}/g, '/');
    let body: string | FormData | undefined;
    if (form === 'query' && values.length > 0) url += `?${queryOf(values)}`;
    if (form === 'multipart') body = formOf(values);
    else if (method === 'POST') body = JSON.stringify(form === 'json' ? Object.fromEntries(values) : {});
    // A form's type names its boundary, which only the browser knows; a GET has no body to name.
    if (typeof body !== 'string') headers.delete('Content-Type');

    const request = { method, headers, ...(body === undefined ? {} : { body }) };
    const answer = await transmit(url, request, operation);
    await checkSession(answer, headers.get('Authorization') ?? '');
    if (!answer.response.ok) throw failedAnswer(answer.response);
    if (!JSON_TYPE.test(answer.response.headers.get('content-type') ?? '')) throw new RequestFailed('reply');
    return readReply(answer, operation.reply);
  }
}

/** Makes the client for one call, so that each request carries the address and headers in force. */
export const Apis = {
  getApiClient: (): ApiClient => new ApiClient(globals.base_url),
  /** The fixed address that knows which base address this version must use. */
  getLiveApiClient: (): ApiClient => new ApiClient(settings.liveApiUrl),
};
