/*
 * Turns a stored `Entity` into the record that is sent out, with picture paths made into URLs and
 * category names put into the language of the request. `entityRecord` is the centre: it passes
 * most fields on as they are and gets the computed ones from the smaller functions here. Parent
 * categories and the hierarchy both start from `mainCategories`, so they agree in content and
 * order. The open status is worked out anew from the clock at each call, and nothing here changes
 * the entity.
 */
import type { Received, Served } from '../call';
import { fileUrl, pictureUrl } from '../pictures';
import { textIn } from '../texts';
import { averageOf, categoryNames, type Entity, type Offer, type OpeningHours } from './entities';
import { membersSeed, portrait } from './members';

/** The online stores that a business can link to. */
export const STORE_KINDS = ['Lotus Bazaar', 'Blue Parcel', 'Gully Market', 'Handmade Lane'].map((name, index) => ({
  id: index + 1,
  name,
}));

export const storeRecords = ({ origin }: Pick<Served, 'origin'>, { stores }: Entity) =>
  stores.map(({ id, url }) => {
    // The `!` relies on stored ids being those of `STORE_KINDS`, 1 to 4. With another id, `find`
    // gives undefined and the destructuring throws.
    const { name } = STORE_KINDS.find((kind) => kind.id === id)!;
    return { id, name, logo: pictureUrl(origin, 'category', name), url };
  });

/**
 * A category without a parent stands for itself. The `Set` compares objects, not ids, so two
 * subcategories count as one main category only if they share the same parent object;
 * `hierarchyOf` compares parents in the same way.
 */
const mainCategories = ({ categories }: Entity) => [
  ...new Set(categories.map((category) => category.parent ?? category)),
];

/** Returns the main categories of a business. */
export const parentRecords = ({ origin, lang }: Served, entity: Entity) =>
  mainCategories(entity).map((category) => ({
    category_id: category.id,
    category_name: textIn(lang, category.name),
    category_slug: category.slug,
    cat_logo: null,
    category_logo: pictureUrl(origin, 'category', category.name),
  }));

/** Returns the minutes since midnight: 1110 for "6:30 PM". */
function minutesOf(time: string): number {
  const [hours, minutes] = time.split(':').map((part) => Number.parseInt(part, 10));
  // `% 12` makes 12 o'clock hour 0, so "12:15 AM" is 15 and "12:15 PM" is 735. `parseInt` stops at
  // the space in "30 PM", so the minutes need no further cutting.
  return (hours! % 12) * 60 + minutes! + (time.endsWith('PM') ? 12 * 60 : 0);
}

/**
 * In minutes, to match `minutesOf`; the `DAY` of the events is in milliseconds.
 */
const DAY = 24 * 60;

/** Whether a business is open so many minutes after the midnight with which `day` begins. */
function isOpenAt(minutes: number, day?: OpeningHours): boolean {
  if (day?.open_close !== 'Open') return false;
  // Open without both times means open all day. The limit keeps such a day from reaching into the
  // next one, for which `minutes` is `DAY` or more.
  if (!day.start_time || !day.end_time) return minutes < DAY;
  const start = minutesOf(day.start_time);
  const end = minutesOf(day.end_time);
  // Some close after midnight.
  return start <= minutes && minutes < (start < end ? end : end + DAY);
}

/** Returns the hours of today, and whether the business is open now, both by the clock where it is. */
function openingNow({ hours, timezone }: Entity) {
  const now = new Date();
  const timeZone = timezone || 'Asia/Kolkata';
  const weekday = now.toLocaleDateString('en-US', { timeZone, weekday: 'long' });
  // -1 if the business has no hours. `today` is then undefined, and `isOpenAt` says false.
  const at = hours.findIndex(({ name }) => name === weekday);
  const today = hours[at];
  const time = minutesOf(now.toLocaleTimeString('en-US', { timeZone, hour: 'numeric', minute: '2-digit' }));
  // The second check asks whether yesterday's hours still run. With 6:00 PM to 2:00 AM, the end
  // becomes 120 + 1440 = 1560; at 1:00 AM the time is 60 + 1440 = 1500, so it is open. On Monday,
  // `at(-1)` takes the last entry, so `hours` must list the days in order, from Monday to Sunday.
  return { today, isOpen: isOpenAt(time, today) || isOpenAt(time + DAY, hours.at(at - 1)) };
}

const ASSET_TYPES = { business: 1, place: 4, person: 5 };

/** Returns the ratings of a business with all reviews. The share of each number of stars goes from 0 to 1. */
export function ratingRecord({ store, origin, member }: Received, entity: Entity) {
  const { reviews } = entity;
  const members = store.of(membersSeed);
  // `|| 1` avoids 0 / 0, which would be NaN: without reviews each share is 0. With the stars 5, 4,
  // 5 and 3, `shareOf(5)` is 0.5.
  const shareOf = (wanted: number) => reviews.filter(({ stars }) => stars === wanted).length / (reviews.length || 1);
  return {
    avg_rating: averageOf(entity),
    user_rating: reviews.find((review) => review.member === member?.id)?.stars ?? 0,
    start_5_rating: shareOf(5),
    start_4_rating: shareOf(4),
    start_3_rating: shareOf(3),
    start_2_rating: shareOf(2),
    start_1_rating: shareOf(1),
    total: reviews.length,
    reviews: reviews.map(({ id, member, stars, text, time }) => {
      // `member` is the reviewer's id here and hides the asking member of the outer function. It
      // must belong to a known member, since the fields below are read without a check.
      const reviewer = members.byId(member)!;
      return {
        id,
        rating: String(stars),
        name: reviewer.name,
        timestamp: time,
        review: text,
        image_url: portrait(origin, reviewer),
        user_business_id: reviewer.runs,
      };
    }),
  };
}

/** Returns the main categories, each with those of the business below it. */
const hierarchyOf = ({ lang }: Served, entity: Entity) =>
  mainCategories(entity).map((main) => ({
    id: main.id,
    name: textIn(lang, main.name),
    sub_category: entity.categories
      .filter(({ parent }) => parent === main)
      .map(({ id, name }) => ({ id, name: textIn(lang, name) })),
  }));

const offerRows = (origin: string, offers: Offer[]) =>
  offers.map(({ id, name, pictures }) => ({ id, name, image_url: fileUrl(origin, pictures[0]?.path ?? null) }));

/** Returns the whole record of a business, a place or a person. */
export function entityRecord(received: Received, entity: Entity) {
  const { origin, lang } = received;
  // Fields named here are left out of `told` and reach the record only where they are set below. A
  // new field of `Entity` is sent by itself unless it is added to this list.
  const {
    type,
    user,
    categories,
    reviews,
    isPremium,
    is_normal_view,
    logo,
    images,
    hours,
    activities,
    stores,
    ...told
  } = entity;
  const parents = parentRecords(received, entity);
  /** A business that has never told its hours doesn't count as closed. */
  const hasHours = hours.some(({ start_time }) => start_time !== null);
  const { today, isOpen } = openingNow(entity);
  // `told` must be spread first: `owners`, `products` and `services` below replace its full lists
  // with shorter rows. The other way round, details such as an owner's `dob` would be sent.
  return {
    ...told,
    user_id: user?.id ?? null,
    user_name: user?.name ?? null,
    suggested_categories: null,
    created_by_agent: 0,
    category_hierarchy: hierarchyOf(received, entity),
    parent_categories: parents,
    parent_category_name: parents.map(({ category_name }) => category_name).join(', '),
    categories_name_list: categoryNames(entity, lang),
    entity_type: type,
    asset_type_id: ASSET_TYPES[type],
    website_color_theme: null,
    website_url_slug: null,
    business_logo: fileUrl(origin, logo),
    business_logo_original: fileUrl(origin, logo),
    default_image: null,
    business_images: images.map(({ id, path }) => ({ id, image_name: fileUrl(origin, path) })),
    full_address: told.address,
    membership_type: isPremium ? 2 : 1,
    membership_type_icon: isPremium ? pictureUrl(origin, 'badge', 'Premium') : null,
    basic_membership_message: null,
    verified: told.approved === 1,
    online_stores: storeRecords(received, entity),
    languages: ['English', 'Hindi'],
    current_open_status: hasHours ? (isOpen ? 'Open' : 'Closed') : null,
    timings: today?.open_close === 'Open' ? `${today.start_time} - ${today.end_time}` : null,
    hoursOperation: hours,
    seo_meta_tags: null,
    seo_meta_description: null,
    visits: 40 + reviews.length * 17,
    owners: told.owners.map(({ id, full_name, email_id, country_code, mobile, photo }) => ({
      id,
      name: full_name,
      email: email_id,
      country_code,
      phone: mobile,
      image_url: fileUrl(origin, photo),
    })),
    products: offerRows(origin, told.products),
    document: [],
    services: offerRows(origin, told.services),
    business_activities: activities.map((activity) => ({ ...activity, business_id: entity.id })),
    rating: ratingRecord(received, entity),
  };
}
