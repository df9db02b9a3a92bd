import { type Reader, record, rows, texts } from '@/core/record';
import { settings } from '@/core/settings';
import { RequestFailed, readReply, transmit } from './transport';

const names = record(texts('main_text', 'secondary_text'));
const suggestions = record({
  predictions: rows(record({ ...texts('place_id'), structured_formatting: (value) => names(value ?? {}) })),
});
const details = record({
  result: record({
    address_components: rows(record({ types: rows(String), ...texts('long_name') })),
    geometry: record({ location: record(texts('lat', 'lng')) }),
  }),
});

/** The place search belongs to another provider: it gets its own key and none of our headers. */
async function ask<T>(path: string, query: Record<string, string>, reply: Reader<T>): Promise<T> {
  const search = new URLSearchParams({ ...query, key: settings.placesKey });
  const answer = await transmit(`${settings.placesUrl}maps/api/place/${path}/json?${search}`, { method: 'GET' });
  if (answer.response.status !== 200) throw new RequestFailed('status');
  return readReply(answer, reply);
}

export const getSuggestion = (input: string) => ask('autocomplete', { input }, suggestions);
export const getLatLong = (placeid: string) => ask('details', { placeid }, details);
