import { isObject, part, type Read, record, rows, textOf, texts } from '@/core/record';
import { ask } from './ask';
import { shown } from './directory';
import { fixed, type Keys, keys, number, oneOf } from './keys';
import { advertisement } from './marketplace';
import { commonResponse, type Layer, mobile, olderRead, post, type Question, read, replyWith } from './operation';
import { getProfile } from './profile';

/** `locationId` is the `id` of a `PlaceData`. */
export const updateUserLocation = post('updateUserLocation', keys('userId locationId'), {
  again: {
    isDone: async ({ locationId }) => textOf((await ask(getProfile)).data.location_id) === textOf(locationId),
  },
  reply: commonResponse,
});

const villageEntity = record(texts('id', 'name', 'street_address', 'address', 'logo_thumbnail', 'is_normal_view'));
/** A place, a person or a business of the member's village. */
export type VillageEntity = Read<typeof villageEntity>;
export const getRecentlyAddedBusinessListingMyVillage = read(
  'getRecentlyAddedBusinessListing',
  keys({ page: number, entity_type: oneOf('place', 'person', 'business'), isMyVillage: fixed(1) }),
  { headers: mobile, reply: replyWith(shown(villageEntity)) },
);
export const getVillageAllAdvertisement = olderRead(
  '/api/getAllAdvertisement',
  keys({ user_id: fixed(''), limit: fixed('10'), page: number, isMyVillage: fixed(1) }),
  { reply: replyWith(part({ ads: rows(advertisement) })) },
);

/** Whether a reply brings a list, or several, and nothing in them. */
function isEmpty(data: unknown): boolean {
  const lists = [data, ...(isObject(data) ? Object.values(data) : [])].filter((part) => Array.isArray(part));
  return lists.length > 0 && lists.every((list) => list.length === 0);
}

/**
 * A list as the village asks for it, `ask(inVillage(getAllPosts), …)`: the back end refuses a page after the last one
 * with an empty list, which is no failure.
 */
export const inVillage = <K extends Keys, Reply, L extends Layer>(
  operation: Question<K, Reply, L>,
): Question<K, Reply, L> => ({
  ...operation,
  reply: (reply, at) => operation.reply(isObject(reply) && isEmpty(reply.data) ? { ...reply, status: 1 } : reply, at),
});
