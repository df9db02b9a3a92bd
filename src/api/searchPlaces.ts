import { list, loose, looseFields, optional, type Reader, record } from '@/core/record';
import { settings } from '@/core/settings';
import { RequestFailed, readReply, transmit } from './transport';

const suggestions = record({
  predictions: list(
    record({ place_id: loose, structured_formatting: optional(record(looseFields('main_text', 'secondary_text'))) }),
  ),
});
const details = record({
  result: record({
    address_components: list(record({ types: list(loose), long_name: loose })),
    geometry: record({ location: record(looseFields('lat', 'lng')) }),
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
