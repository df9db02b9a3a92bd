/*
 * Registers a member's business and changes it afterwards: its texts, hours, activities,
 * categories, pictures and store links. Apart from registration and the fixed list of stores, the
 * handlers go through `own`, which finds the member's business and refuses requests about another.
 * They then write straight onto that object, and there is no separate step for saving. The helpers
 * for ownership, ids and uploads also serve the products and services.
 */
import { type Handlers, ok, type Received, type Reply, refuse, said } from '../call';
import { slugOf } from '../data/categories';
import { directorySeed } from '../data/directory';
import { type Activity, DAYS, type Entity, makeEntity, makeOwner, type OpeningHours } from '../data/entities';
import { entityRecord, STORE_KINDS, storeRecords } from '../data/entityRecord';
import { businessOf } from '../data/members';
import { uploadsSeed } from '../files';
import { same, text } from '../values';

const MOST_CATEGORIES = 5;

/** Returns a handler for changes to a business, which only its owner can make. Most requests name the business's id. */
export const own = (change: (business: Entity, received: Received) => Reply) => (received: Received) => {
  const business = businessOf(received.store, received.member!);
  // A request without `business_id` means the member's own business. Ids are compared as texts,
  // since they may come as 7 or "7".
  const { business_id = business?.id } = received.values;
  if (!business || String(business_id) !== String(business.id)) return refuse('This business isn’t yours.');
  return change(business, received);
};

/**
 * Pictures, activities, owners and offers all draw from this one source. The id of a business
 * itself is made in `addBusiness`.
 */
export const newId = ({ store }: Received) => store.of(directorySeed).newId();

/** Stores uploaded files, and returns their ids and paths. */
export const kept = (received: Received, files: File[] = []) =>
  files.map((file) => ({ id: newId(received), path: received.store.of(uploadsSeed).keep(file) }));

/** A row of a list, with the operation to do: "add", "update" or "delete". */
export interface SentRow {
  /**
   * Comes as a number or a text, so compare it after `Number`. 0 stands for a row that isn't
   * stored yet.
   */
  id: unknown;
  operation: string;
}

/** Returns the opening hours as the record has them. A time like "9:00" comes apart from its "AM". */
function hoursOf(sent: Record<string, string>): OpeningHours[] {
  return DAYS.map((name) => {
    // The form's keys begin with three small letters: for "Monday" the start is read from
    // `mon_start_time`.
    const day = name.slice(0, 3).toLowerCase();
    const time = (end: 'start' | 'end') =>
      sent[`${day}_${end}_time`] ? `${sent[`${day}_${end}_time`]} ${sent[`${day}_${end}_time_am_pm`]}` : null;
    // Anything but "1" is closed. Times that were sent stay even then, and a time that wasn't sent
    // is null.
    const open_close = sent[`${day}_open_close`] === '1' ? 'Open' : 'Closed';
    return { name, start_time: time('start'), end_time: time('end'), open_close };
  });
}

/**
 * Returns the activities after a change. "delete" removes one, one with the id 0 is new, and any other gets the title
 * that was sent.
 */
function activitiesOf(received: Received, stored: Activity[]): Activity[] {
  const sent = received.values.business_activities as (SentRow & Activity)[];
  // A stored activity that the request doesn't mention has no row here, and stays as it is.
  const wordOn = ({ id }: Activity) => sent.find((row) => Number(row.id) === id);
  // If 4 and 5 are stored, and the request deletes 4 and adds a row with the id 0, the result is 5
  // and then the new one. A row that was added and deleted before saving has the id 0 and
  // "delete", and is skipped.
  return [
    ...stored
      .filter((activity) => wordOn(activity)?.operation !== 'delete')
      .map((activity) => ({ ...activity, activity_title: (wordOn(activity) ?? activity).activity_title })),
    ...sent
      .filter(({ id, operation }) => Number(id) === 0 && operation !== 'delete')
      .map(({ activity_title }) => ({ id: newId(received), activity_title })),
  ];
}

export const handlers: Handlers = {
  addBusiness({ store, member, values }) {
    const { businesses, newId } = store.of(directorySeed);
    const name = text(values.name);
    // The same name is fine at another pincode. The pincodes are compared strictly, so both must
    // be texts.
    if (businesses.some((one) => same(one.name, name) && one.pincode === values.pincode)) {
      return refuse('This business is already registered.');
    }
    const { id: owner, name: full_name, email: email_id, phone, country_code } = member!;
    // One above the highest id, so the directory must hold at least one business.
    const id = Math.max(...businesses.map((one) => one.id)) + 1;
    // The business starts unapproved and without categories or position. Its phone and email come
    // from the form, but those of its owner come from the member.
    const business = makeEntity({
      id,
      type: 'business',
      name,
      // The id is needed: other businesses may have the same name, or one without Latin letters.
      business_slug: `${slugOf(name)}-${id}`,
      user: { id: owner, name: full_name },
      categories: [],
      descriptions: text(values.description),
      short_description: text(values.description),
      country_code: text(values.country_code),
      mobile: text(values.mobile),
      email: text(values.email_id),
      address: text(values.address),
      locality: '',
      city: text(values.city),
      district: text(values.district),
      state: text(values.state),
      country: text(values.country),
      pincode: text(values.pincode),
      latitude: null,
      longitude: null,
      approved: 0,
      owners: [makeOwner({ id: newId(), full_name, email_id, country_code, mobile: phone })],
    });
    businesses.push(business);
    // Ties the member to the new business; the later changes depend on finding it from the member.
    member!.runs = id;
    return said('Your business has been registered.', {
      business_id: id,
      business_name: name,
      business_slag: business.business_slug,
    });
  },

  saveBusiness: own((business, received) => {
    const { values } = received;
    // These are taken out so that they can't overwrite the fields of the business: everything left
    // in `sent` ends up on it.
    const { id, user_id, parent_category, location_id, business_activities, working_hours, ...sent } = values;
    // This request names the business as `id`, which `own` doesn't look at.
    if (String(id) !== String(business.id)) return refuse('This business isn’t yours.');
    const { description, email_id, establishment_year, website_url, latitude, longitude, ...texts } = sent;
    // What remains in `told` has the same name in the form and on the business, and is copied as
    // it is. A form field with another name on the business must be taken out above and set by
    // hand.
    const { facebook_url, twitter_url, linkedin_url, instagram_url, ...told } = texts as Record<string, string>;
    // An empty year counts as 0 and passes, as does the current year.
    if (Number(establishment_year) > new Date().getFullYear()) return refuse('Please check the year.');
    const hours = working_hours as Record<string, string>;
    // `told` comes first, so the converted fields win. An empty latitude becomes 0 and then null,
    // so a place without a position never lands on the equator.
    Object.assign(business, told, {
      descriptions: description,
      email: email_id,
      year_of_establishment: establishment_year,
      website: website_url,
      latitude: Number(latitude) || null,
      longitude: Number(longitude) || null,
      social_profiles: { facebook_url, twitter_url, linkedin_url, instagram_url },
      activities: activitiesOf(received, business.activities),
      hours: hoursOf(hours),
      timezone: hours.timezone,
    });
    return said('Your business has been saved.', { id: business.id, business_slug: business.business_slug });
  }),

  'API.saveBusinessCategories': own((business, { values, store }) => {
    // The ids come as JSON in a text. Repeated ones are dropped before counting: ["12", "12", "7"]
    // makes two categories.
    const ids = [...new Set((JSON.parse(text(values.sub_category_ids)) as unknown[]).map(Number))];
    if (ids.length > MOST_CATEGORIES) return refuse(`Please choose at most ${MOST_CATEGORIES} categories.`);
    // Replaces the earlier choice. An id without a category adds nothing and isn't refused.
    business.categories = ids.flatMap((id) => store.of(directorySeed).findCategory(id) ?? []);
    return said('Your categories have been saved.');
  }),

  saveBusinessLogo: own((business, received) => {
    // A logo is just a path, so the id from `kept` is dropped. The request must bring a file.
    business.logo = kept(received, received.files.business_logo)[0]!.path;
    return said('Your logo has been saved.', entityRecord(received, business));
  }),
  saveBusinessImages: own((business, received) => {
    // New pictures go behind the old ones; nothing is replaced.
    business.images = [...business.images, ...kept(received, received.files['business_images[]'])];
    return said('Your pictures have been saved.', entityRecord(received, business));
  }),
  deleteBusinessImages: own((business, { values }) => {
    const others = business.images.filter(({ id }) => id !== Number(values.id));
    if (others.length === business.images.length) return refuse('This picture is no longer there.');
    business.images = others;
    return said('The picture has been deleted.');
  }),

  getOnlineStores: () => ok(STORE_KINDS),
  saveBusinessOnlineStores: own((business, received) => {
    const sent = JSON.parse(text(received.values.online_stores)) as { id: unknown; url: string }[];
    // Ids become numbers first, so that "3" and 3 count as the same store in the check for
    // repeats.
    const stores = sent.map(({ id, url }) => ({ id: Number(id), url }));
    const ids = new Set(stores.map(({ id }) => id));
    if (ids.size < stores.length) return refuse('You can link to each store once.');
    if (stores.some(({ id }) => !STORE_KINDS.some((kind) => kind.id === id))) return refuse('This store is unknown.');
    // The sent list replaces the old one, so a store that was left out is removed, and an empty
    // list removes them all.
    business.stores = stores;
    return said('Your online stores have been saved.', storeRecords(received, business));
  }),
};
