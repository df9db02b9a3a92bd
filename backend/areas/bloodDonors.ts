/*
 * Lists members who are willing to give blood, narrowed by blood group, city and group membership.
 * The filters run first, then the sorting by distance from the position in the request, and only
 * then is one page cut out. The page therefore holds the nearest of all matching donors, and the
 * counts describe the filtered list.
 */
import { type Handlers, ok, page } from '../call';
import { donorGaps, positionOf } from '../data/bloodDonors';
import { distance } from '../data/entities';
import { groupsSeed, isAmong } from '../data/groups';
import { membersSeed, portrait } from '../data/members';
import { allPlaces } from '../data/places';
import { namesIn, same } from '../values';

export const handlers: Handlers = {
  /** Returns donors, the nearest first. A text that isn't a city of the location list doesn't narrow the list. */
  bloodDonor({ store, origin, values }) {
    const here = { latitude: Number(values.latitude), longitude: Number(values.longitude) };
    const bloodGroups = namesIn(values.blood_groups);
    // The city is taken from the location list and not from the request, so the strict comparison
    // with the member's city uses the list's spelling.
    const city = allPlaces.find((place) => same(place.city, values.city))?.city;
    // Without a groupId, Number gives NaN, which equals no id. No group is found then, and the
    // list isn't narrowed by one.
    const group = store.of(groupsSeed).groups.find(({ id }) => id === Number(values.groupId));
    // The filter returns a new array, so sorting it in place leaves the order of the stored
    // members alone.
    const donors = store
      .of(membersSeed)
      .members.filter(
        (member) =>
          member.is_blood_donor === 1 &&
          member.blood_group !== '' &&
          (bloodGroups.length === 0 || bloodGroups.includes(member.blood_group)) &&
          (!city || member.city === city) &&
          (!group || isAmong(group.members, member)),
      )
      .sort((a, b) => distance(here, positionOf(a)) - distance(here, positionOf(b)));
    const { items, ...counts } = page(donors, values.page);
    return ok(
      items.map((donor) => {
        const { id, name, country_code, phone, email, blood_group, is_blood_donor, location_id, pincode } = donor;
        const { latitude, longitude } = positionOf(donor);
        // The record has the picture twice: the full address, and its last part as the file name.
        // An address that ends in '/members/7.png' gives '7.png'.
        const picture = portrait(origin, donor);
        // The entry in donorGaps comes last, so it overrides the fields above for that donor.
        // Without an entry the spread adds nothing.
        return {
          id,
          name,
          country_code,
          phone,
          email,
          blood_group,
          is_blood_donor,
          application_id: 2,
          location_id,
          pincode,
          profile_pic: picture.split('/').at(-1),
          profile_url: picture,
          latitude: String(latitude),
          longitude: String(longitude),
          ...donorGaps[id],
        };
      }),
      counts,
    );
  },
};
