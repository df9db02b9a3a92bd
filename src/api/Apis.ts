import { globals } from '@/core/globals';
import { byFlavour, settings } from '@/core/settings';
import { isIOS } from '@/platform/device';
import { authorization, checkSession } from './authorization';
import { type Arguments, formOf, type Keys, queryOf, valuesOf } from './keys';
import type { Operation } from './operation';
import { failedAnswer, RequestFailed, readReply, transmit } from './transport';

const JSON_TYPE = /^(application|text)\/([\w.-]+\+)?json/i;

/** The headers of every request, with the present values. "Platfrom" is the back end's spelling. */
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
   * Sends the operation once. Returns replies with any `status`, refusals too, for callers who know what the codes
   * mean. Throws for a lost connection, an HTTP status outside 2xx or an unreadable reply.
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
    // Browsers set a form's content type themselves, with the boundary between its parts. A GET has no content.
    if (typeof body !== 'string') headers.delete('Content-Type');

    const request = { method, headers, ...(body === undefined ? {} : { body }) };
    const answer = await transmit(url, request, operation);
    await checkSession(answer, headers.get('Authorization') ?? '');
    if (!answer.response.ok) throw failedAnswer(answer.response);
    if (!JSON_TYPE.test(answer.response.headers.get('content-type') ?? '')) throw new RequestFailed('reply');
    return readReply(answer, operation.reply);
  }
}

/** Makes a client for a single call: the base address may be another one by the next. */
export const Apis = {
  getApiClient: (): ApiClient => new ApiClient(globals.base_url),
  /** For the fixed address, which tells the base address that this version must use. */
  getLiveApiClient: (): ApiClient => new ApiClient(settings.liveApiUrl),
};
