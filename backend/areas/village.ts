/*
 * Saves a member's home and serves the lists that depend on it. Both lists compare their rows with
 * the member's city at the time of the request, so they follow a move at once.
 */
import { type Handlers, ok, page, refuse, said } from '../call';
import { adsSeed } from '../data/ads';
import { directorySeed } from '../data/directory';
import { homeIn } from '../data/people';
import { allPlaces } from '../data/places';
import { businessRecord } from './directory';
import { adRecord } from './marketplace';

export const handlers: Handlers = {
  /** Saves where the member lives. Their dialling code stays, since it belongs to their phone. */
  updateUserLocation({ member, values }) {
    const place = allPlaces.find(({ id }) => id === Number(values.locationId));
    if (!place) return refuse('This place is unknown.');
    const { country_code, ...home } = homeIn(place);
    // Writes into the member's own object, which later requests read for the city.
    Object.assign(member!, home);
    return said('Your village has been changed.');
  },

  getRecentlyAddedBusinessListingMyVillage(received) {
    const { store, member, values } = received;
    const { businesses, others } = store.of(directorySeed);
    // Both kinds of entries are joined before sorting, so the highest ids come first across them.
    const entities = [...businesses, ...others]
      .filter(({ type, city }) => type === values.entity_type && city === member!.city)
      .sort((a, b) => b.id - a.id);
    const { items, ...counts } = page(entities, values.page);
    return ok(
      items.map((entity) => businessRecord(received, entity)),
      counts,
    );
  },

  'API.getVillageAllAdvertisement'(received) {
    const { store, member, values } = received;
    // An ad without a place has no city to compare and stays out of the village's list.
    const ads = store
      .of(adsSeed)
      .open()
      .filter(({ place }) => place?.city === member!.city);
    const { items, total } = page(ads, values.page);
    return ok({ ads: items.map((ad) => adRecord(received, ad)) }, { totalCount: total });
  },
};
