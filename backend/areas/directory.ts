/*
 * Serves the directory of businesses, places and people as categories, sorted and filtered lists,
 * the home page's selection and the search. A list handler first narrows the stored entities, then
 * sorts them, and only then has a page cut out, so totals count all matches and not just those
 * sent. The record functions turn stored entities into replies, with names in the language of the
 * request and full picture addresses. Sorting works on copies, so the stored order stays the same.
 */
import { type Handlers, ok, page, type Received, refuse, type Served } from '../call';
import { type Category, slugOf } from '../data/categories';
import { type Directory, directorySeed } from '../data/directory';
import { averageOf, categoryNames, distance, type Entity, type Position } from '../data/entities';
import { parentRecords } from '../data/entityRecord';
import { membersSeed } from '../data/members';
import { newsCategories } from '../data/news';
import { postRecord, postsSeed } from '../data/posts';
import { fileUrl, pictureUrl } from '../pictures';
import { textIn } from '../texts';

/**
 * The lists of businesses have this page size. The search passes no size to page and gets its
 * default.
 */
const PAGE = 20;
const BENCH_SIZE = 2000;
const NEARBY_KILOMETRES = 25;

type Order = (a: Entity, b: Entity) => number;
const byName: Order = (a, b) => a.name.localeCompare(b.name);

/**
 * Builds the sort orders by the names that requests use in sortBy, so renaming a key breaks the
 * requests that send it. The position is needed for nearMe alone, but has to be given in any case.
 */
function orders(here: Position): Record<string, Order> {
  return {
    // Premium businesses come first, and the rating decides only if the first difference is 0. A
    // premium business with 3.0 stands before another with 5.0, while of two premium ones 4.5
    // stands before 4.0.
    relevance: (a, b) => Number(b.isPremium) - Number(a.isPremium) || averageOf(b) - averageOf(a),
    popular: (a, b) => b.reviews.length - a.reviews.length,
    nearMe: (a, b) => distance(here, a) - distance(here, b),
    AtoZ: byName,
    ZtoA: (a, b) => byName(b, a),
  };
}

/**
 * Anything with a get method will do, so both request headers and a Map can be read. A coordinate
 * that is missing or isn't a number becomes 0.
 */
const placeIn = (values: { get(name: string): unknown }) => ({
  latitude: Number(values.get('latitude')) || 0,
  longitude: Number(values.get('longitude')) || 0,
});

/** Returns a filter for places in this city and state. An empty text lets everything through. */
const liesIn = (city: unknown, state: unknown) => (place: Entity) =>
  (!city || place.city === city) && (!state || place.state === state);

/**
 * The picture is chosen by the stored name and not by the translated one, so it stays the same in
 * every language.
 */
const imageOf = (origin: string, { name }: Category) => pictureUrl(origin, 'category', name);

const categoryRecord = ({ origin, lang }: Served, category: Category) => ({
  category_id: category.id,
  name: textIn(lang, category.name),
  category_slug: category.slug,
  image_url: imageOf(origin, category),
});

/** Returns a business as lists have it. */
export function businessRecord(served: Served, business: Entity) {
  // In this record coordinates go out as text, but a missing one stays as it is and doesn't become
  // the text 'null'. The membership type is 2 for premium and 1 for all others, and only premium
  // has a badge.
  const { origin, lang } = served;
  const { id, name, business_slug, user, latitude, longitude, isPremium, logo } = business;
  const { street_address, locality, country, state, city, taluka, district, pincode } = business;
  return {
    id,
    name,
    business_slug,
    user_name: user?.name ?? null,
    user_id: user?.id ?? null,
    owners: business.owners.map(({ full_name }) => ({ full_name })),
    parent_categories: parentRecords(served, business).map((parent) => ({ ...parent, application_id: 2 })),
    categories_name_list: categoryNames(business, lang),
    descriptions: business.short_description,
    phone: business.phone,
    country_code: business.country_code,
    mobile: business.mobile,
    latitude: latitude && String(latitude),
    longitude: longitude && String(longitude),
    address: business.address,
    street_address,
    locality,
    country,
    state,
    city,
    taluka,
    district,
    pincode,
    email_id: business.email,
    website_url: business.website,
    membership_type: isPremium ? 2 : 1,
    is_normal_view: business.is_normal_view,
    entity_type: business.type,
    membership_type_icon: isPremium ? pictureUrl(origin, 'badge', 'Premium') : null,
    business_image: fileUrl(origin, logo),
    logo_thumbnail: fileUrl(origin, logo),
  };
}

/** Returns one page of businesses, and how many there are in all. */
function businessPage(received: Received, businesses: Entity[]) {
  const { items, total } = page(businesses, received.values.page, PAGE);
  return ok(
    items.map((business) => businessRecord(received, business)),
    { businessesTotalCount: total },
  );
}

/**
 * There is no date to sort by here: a higher id is taken as newer. This holds as long as ids are
 * given out in rising order.
 */
const newestFirst = ({ businesses }: Directory) => businesses.toSorted((a, b) => b.id - a.id);

/** Returns what the home page shows of the directory. */
export function homeDirectory({ store, origin, lang }: Served) {
  // Shows the first eight categories in their stored order and the ten newest businesses. The
  // rating is a text with one decimal, such as '4.3' for 4.333, and null without reviews, so that
  // an unrated business doesn't look like one rated 0.
  const directory = store.of(directorySeed);
  return {
    category: directory.categories.slice(0, 8).map((category) => ({
      id: category.id,
      name: textIn(lang, category.name),
      category_slug: category.slug,
      category_logo: imageOf(origin, category),
    })),
    getRecommandedBusiness: newestFirst(directory)
      .slice(0, 10)
      .map((business) => ({
        id: business.id,
        name: business.name,
        description: `<p>${business.short_description}</p>`,
        business_logo_url: fileUrl(origin, business.logo),
        avg_rating: business.reviews.length > 0 ? averageOf(business).toFixed(1) : null,
      })),
  };
}

/**
 * Searches businesses, places, people, categories and posts for one text and returns all matches
 * by kind, uncut. City and state narrow the first three kinds only. The callers shorten the lists
 * or cut pages from them.
 */
function findAll(received: Received, wanted: string) {
  const { store, origin, values, lang } = received;
  const { businesses, others, categories } = store.of(directorySeed);
  const members = store.of(membersSeed);
  // The text is searched for as one phrase: ' Tea Shop ' becomes 'tea shop', which finds 'Old Tea
  // Shop' but not 'Shop for tea'. An empty text matches everything.
  const words = wanted.toLowerCase().trim();
  const isIn = liesIn(values.city, values.state);
  const matches = (...texts: string[]) => texts.some((text) => text.toLowerCase().includes(words));
  // Category names are compared in English and in the member's language, so either wording finds
  // an entity. tells adds a text that depends on the kind: the owners' names for businesses, the
  // city for places and people.
  const found = (entities: Entity[], tells: (entity: Entity) => string) =>
    entities
      .filter(
        (entity) =>
          isIn(entity) && matches(entity.name, categoryNames(entity, 'en'), categoryNames(entity, lang), tells(entity)),
      )
      .map((entity) => ({
        id: entity.id,
        name: entity.name,
        business_logo_url: fileUrl(origin, entity.logo),
        address: entity.address,
        categories: categoryNames(entity, lang),
        owners: entity.owners.map(({ full_name }) => ({ full_name })),
      }));
  const ofType = (type: Entity['type']) =>
    found(
      others.filter((entity) => entity.type === type),
      ({ city }) => city,
    );
  // searchBusinesses uses these keys as values of resultType, so they can't be renamed on their
  // own. Categories are searched with their direct children, and a post whose author has left is
  // still found by its content or category.
  return {
    business: found(businesses, ({ owners }) => owners.map(({ full_name }) => full_name).join(', ')),
    place: ofType('place'),
    person: ofType('person'),
    category: categories
      .flatMap((main) => [main, ...main.children])
      .filter(({ name, slug }) => matches(name, slug, textIn(lang, name)))
      .map((category) => ({
        name: textIn(lang, category.name),
        category_slug: category.slug,
        category_logo: imageOf(origin, category),
      })),
    post: store
      .of(postsSeed)
      .posts.filter(({ content, category, author }) => matches(content, category, members.byId(author)?.name ?? ''))
      .map((post) => postRecord(received, post)),
  };
}

/**
 * Serves two request names. Children are added only if isSubCategory is the text 'true'; otherwise
 * false is spread, which adds no field at all.
 */
export function mainCategories(received: Received) {
  const withSubCategories = received.values.isSubCategory === 'true';
  return ok(
    received.store.of(directorySeed).categories.map((main) => ({
      ...categoryRecord(received, main),
      ...(withSubCategories && { sub_category: main.children.map((child) => categoryRecord(received, child)) }),
    })),
  );
}

/** The category of news. The app asks for it as for a category of businesses, but no list has it. */
const newsCategory = ({ origin, lang }: Served) => ({
  category_id: 700,
  name: textIn(lang, 'News'),
  category_slug: 'news',
  sub_category: newsCategories.map(({ id, name }) => ({
    category_id: id,
    name: textIn(lang, name),
    category_slug: slugOf(name),
    image_url: pictureUrl(origin, 'category', name),
  })),
});

export const handlers: Handlers = {
  getMainCategory: mainCategories,
  'API.getCategoryPageData': mainCategories,

  getSubCategory(received) {
    const { store, origin, values } = received;
    // News has to be answered before the lookup, which wouldn't find it among the categories of
    // businesses.
    if (values.category_slug === 'news') return ok(newsCategory(received));
    const category = store.of(directorySeed).findCategory(values.category_slug);
    if (!category) return refuse('This category is no longer there.');
    return ok({
      ...categoryRecord(received, category),
      banner_image_url: category.children.length > 0 ? pictureUrl(origin, 'view', category.name) : '',
      sub_category: category.children.map((child) => ({
        ...categoryRecord(received, child),
        sub_category_count: child.children.length,
        isBusiness: true,
        category_logo: imageOf(origin, child),
      })),
    });
  },

  /** Returns the businesses of a category. "bench" has far more than any other, to measure long lists. */
  getBusinessListing(received) {
    const { store, values, headers, lang } = received;
    // These functions are taken off the directory and called without it, so they must not depend
    // on "this".
    const { businesses, findCategory, manyBusinesses } = store.of(directorySeed);
    const isBench = values.category_id === 'bench';
    // For "bench" there need not be a category, so the check below lets it pass and the reply
    // falls back to a fixed name.
    const category = findCategory(values.category_id);
    if (!isBench && !category) return refuse('This category is no longer there.');
    // Categories are compared as objects and not by id, so findCategory has to return the same
    // objects that the businesses refer to. With all set to '1', a business in a direct
    // subcategory counts too.
    const isWanted = (own: Category) => own === category || (values.all === '1' && own.parent === category);
    const wanted = isBench
      ? manyBusinesses(BENCH_SIZE)
      : businesses.filter(({ categories }) => categories.some(isWanted));
    // The position comes from the request's headers here, while getNearByBusinesses reads it from
    // the values.
    const order = orders(placeIn(headers))[String(values.sortBy)];
    // The whole list is sorted before the page is cut. The other way round, each page would be
    // sorted only within itself.
    const { items, total, loadMore } = page(wanted.toSorted(order), values.page, PAGE);
    return ok(
      {
        category_name: textIn(lang, category?.name ?? 'Many businesses'),
        businesses: items.map((business) => businessRecord(received, business)),
      },
      { total, loadMore },
    );
  },

  getRecentlyAddedBusinessListing: (received) => businessPage(received, newestFirst(received.store.of(directorySeed))),

  getPremiumBusinesses(received) {
    // This request sends the state under another name than the nearby list and the search do.
    const isIn = liesIn(received.values.city, received.values.filterbystate);
    const { businesses } = received.store.of(directorySeed);
    return businessPage(
      received,
      businesses.filter((business) => business.isPremium && isIn(business)),
    );
  },

  /** Returns the businesses nearby. With a city or a state, returns those there, however far away. */
  getNearByBusinesses(received) {
    const { city, state, groupId } = received.values;
    // The values are wrapped in a Map because placeIn reads through get.
    const here = placeIn(new Map(Object.entries(received.values)));
    const isNear = (business: Entity) => distance(here, business) <= NEARBY_KILOMETRES;
    // A city or a state replaces the limit of 25 kilometres and isn't combined with it. The result
    // is sorted by distance either way.
    const isWanted = city || state ? liesIn(city, state) : isNear;
    // Businesses are assigned to groups by the remainder of their id divided by 3. Group 4 has
    // remainder 1, so it gets the businesses 1, 4, 7 and so on, the same as group 1. Without a
    // groupId all pass.
    const isOfGroup = ({ id }: Entity) => !groupId || id % 3 === Number(groupId) % 3;
    const { businesses } = received.store.of(directorySeed);
    return businessPage(
      received,
      businesses.filter((business) => isWanted(business) && isOfGroup(business)).toSorted(orders(here).nearMe),
    );
  },

  'API.searchAutocomplete'(received) {
    // All kinds are searched in full, and each is then cut to five suggestions. Posts are found as
    // well, but aren't part of this reply.
    const found = findAll(received, String(received.values.searchText));
    return ok({
      businessList: found.business.slice(0, 5),
      placeList: found.place.slice(0, 5),
      personList: found.person.slice(0, 5),
      categoryList: found.category.slice(0, 5),
      searchTermList: [],
    });
  },

  'API.searchBusinesses'(received) {
    const { searchText, resultType } = received.values;
    const found = findAll(received, String(searchText));
    // A single kind is returned in pages, so resultType has to be one of findAll's keys, such as
    // 'place' or 'post'. The cast only informs the type checker and doesn't test the value.
    if (resultType !== 'all') {
      const { items, total, loadMore } = page<unknown>(found[resultType as keyof typeof found], received.values.page);
      return ok(items, { total, loadMore });
    }
    // The overview of all kinds has five of each and no totals. Its keys differ from those of the
    // suggestions: people are under person here, and under personList there.
    return ok({
      businessList: found.business.slice(0, 5),
      placeList: found.place.slice(0, 5),
      person: found.person.slice(0, 5),
      posts: found.post.slice(0, 5),
      categoryList: found.category.slice(0, 5),
    });
  },
};
