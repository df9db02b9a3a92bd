import { type Read, record, recordOrEmpty, rows, textOf, texts } from '@/core/record';
import { ask } from './ask';
import { requiredRows } from './directory';
import { fixed, type Keys, keys, number, oneOf } from './keys';
import { advertisement } from './marketplace';
import {
  commonResponse,
  type Layer,
  mayEndRefused,
  mobile,
  olderRead,
  post,
  type Question,
  read,
  replyWith,
} from './operation';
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
  { headers: mobile, reply: replyWith(requiredRows(villageEntity)) },
);
export const getVillageAllAdvertisement = olderRead(
  '/api/getAllAdvertisement',
  keys({ user_id: fixed(''), limit: fixed('10'), page: number, isMyVillage: fixed(1) }),
  { reply: replyWith(recordOrEmpty({ ads: rows(advertisement) })) },
);

/** A list for the member's village, where the page after the last may be refused: `ask(inVillage(getAllPosts), …)`. */
export const inVillage = <K extends Keys, Reply, L extends Layer>(
  operation: Question<K, Reply, L>,
): Question<K, Reply, L> => ({
  ...operation,
  reply: mayEndRefused(operation.reply),
});
