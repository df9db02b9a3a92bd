/*
 * Answers the requests of the marketplace: lists and details of ads, enquiries, and the owner's
 * saving, closing and pictures. The ads in the store are the shared state, and every reply that
 * shows them goes through `adRecord`, which fits them to the member who asks. `onAd` hides ads
 * that the member may not see, and `onOwnAd` adds the check of the owner. A new ad takes two
 * requests: `save` returns the id under which the pictures are then uploaded.
 */
import { type Handlers, ok, type Received, type Reply, refuse, type Served, said } from '../call';
import { type Ad, adKinds, adsSeed } from '../data/ads';
import { chatSeed, threadWith } from '../data/chat';
import { distance, type Position } from '../data/entities';
import { businessOf, membersSeed, portrait } from '../data/members';
import { allPlaces, type Place } from '../data/places';
import { uploadsSeed } from '../files';
import { same, text } from '../values';
import { mainCategories } from './directory';

/** Returns a code as a number or as a text: the real back end sends both. */
const code = (id: number, value: unknown) => (id % 2 === 0 ? String(Number(value)) : Number(value));

/**
 * If the owner isn't found, all fields are there but null. The phone number is given only if the
 * member has chosen to show it.
 */
function ownerRecord(served: Served, id: number | null) {
  const owner = served.store.of(membersSeed).byId(id);
  const business = owner && businessOf(served.store, owner);
  return {
    user_id: owner?.id ?? null,
    owner_id: owner?.id ?? null,
    owner_name: owner?.name ?? null,
    owner_contact_number: owner?.shown.includes('phone_number_visibility') ? owner.phone : null,
    owner_profile_image: owner && portrait(served.origin, owner),
    business_id: business?.id ?? null,
    business_name: business?.name ?? null,
    is_normal_view: business?.is_normal_view ?? null,
  };
}

/** Returns an ad as the member who asks sees it. */
export function adRecord(received: Received, ad: Ad) {
  // `code` goes by the ad's id: an approved ad 4 has '1' and an approved ad 5 has 1. Clients have
  // to cope with both.
  const { id, kind, place, enquiries } = ad;
  // Decides on `is_interest` and on the thread: there is no `thread_id` before the member has sent
  // an enquiry.
  const hasAsked = enquiries.some(({ member }) => member === received.member!.id);
  return {
    id,
    name: ad.name,
    descriptions: ad.description,
    ads_type: kind === null ? null : code(id, kind),
    ads_type_text: kind === null ? null : adKinds[kind],
    price: ad.price,
    address: ad.address,
    city: place?.id ?? null,
    city_name: place?.city ?? null,
    state_name: place?.state ?? null,
    country_name: place?.country ?? null,
    created_at: ad.created,
    advertisement_images: ad.pictures.map((path) => ({ original_url: received.origin + path })),
    advertisement_videos: ad.videos.map((url) => ({ url })),
    approved: code(id, ad.isApproved),
    is_closed: code(id, ad.isClosed),
    is_interest: code(id, hasAsked),
    interest_count: enquiries.length,
    thread_id: hasAsked && ad.owner !== null ? threadWith(ad.owner) : null,
    parent_category_ids: ad.category === null ? null : String(ad.category),
    ...ownerRecord(received, ad.owner),
  };
}

const adList = (received: Received, ads: Ad[]): Reply =>
  ok({ ads: ads.map((ad) => adRecord(received, ad)) }, { totalCount: ads.length });

/**
 * Without a place both values are null, not 0, which would be a real position.
 */
const positionOf = (place: Place | null): Position => ({
  latitude: place && Number(place.latitude),
  longitude: place && Number(place.longitude),
});

type Order = (a: Ad, b: Ad) => number;
/**
 * The member's position comes from the request's headers, not from its values, and matters only
 * for 'nearMe'.
 */
function orderOf({ values, headers }: Received): Order {
  const here = { latitude: Number(headers.get('latitude')), longitude: Number(headers.get('longitude')) };
  const orders: Record<string, Order> = {
    popular: (a, b) => b.enquiries.length - a.enquiries.length,
    nearMe: (a, b) => distance(here, positionOf(a.place)) - distance(here, positionOf(b.place)),
    atoz: (a, b) => a.name.localeCompare(b.name),
    ztoa: (a, b) => b.name.localeCompare(a.name),
  };
  // With an unknown or missing `sortBy` all ads count as equal, and as sorting is stable they keep
  // their stored order.
  return orders[text(values.sortBy)] ?? (() => 0);
}

/** Returns the open ads of everybody or of one member that match the filter. */
function openAds(received: Received): Reply {
  const { searchText, category_id, ads_type, user_id } = received.values;
  const words = text(searchText).toLowerCase().trim();
  // Each filter that is empty lets everything through, and those that are set must all match. The
  // words may be in the name or the description, or run from one into the other.
  const found = received.store
    .of(adsSeed)
    .open()
    .filter(
      (ad) =>
        `${ad.name} ${ad.description}`.toLowerCase().includes(words) &&
        (!user_id || ad.owner === Number(user_id)) &&
        (!category_id || ad.category === Number(category_id)) &&
        (!ads_type || ad.kind === Number(ads_type)),
    );
  // `toSorted` returns a new list, so the order in which the ads are stored never changes.
  return adList(received, found.toSorted(orderOf(received)));
}

/** Returns a handler for requests about an ad. It refuses if the ad is gone, or can't be seen by the member. */
const onAd = (answer: (ad: Ad, received: Received) => Reply) => (received: Received) => {
  const ad = received.store.of(adsSeed).find(received.values.advertisement_id);
  // An ad that waits for approval exists for its owner alone; others get the same answer as for a
  // missing one. Closed ads aren't held back here.
  const isSeen = ad && (ad.isApproved || ad.owner === received.member!.id);
  return isSeen ? answer(ad, received) : refuse('This advertisement is no longer there.');
};

/**
 * As `onAd` runs first, others hear that an ad isn't theirs only if they may see it at all.
 */
const onOwnAd = (change: (ad: Ad, received: Received) => Reply) =>
  onAd((ad, received) =>
    ad.owner === received.member!.id ? change(ad, received) : refuse('This advertisement isn’t yours.'),
  );

/** Returns the place of an ad. New ads have the name of their city, edited ones its id. */
const placeNamed = (city: unknown) =>
  allPlaces.find((place) => place.id === Number(city) || same(place.city, city)) ?? null;

/** Saves a new or changed ad, which then waits for the club's approval. */
function save({ store, member, values }: Received): Reply {
  const { ads, add, find } = store.of(adsSeed);
  const stored = find(values.id);
  // No id means a new ad. An id that isn't found is refused, too, since a missing ad has no owner
  // to match.
  if (values.id && stored?.owner !== member!.id) return refuse('This advertisement isn’t yours.');
  // Leaves out the ad that is being edited, which could otherwise never be saved under its old
  // name. Closed ads do count, so their names stay taken for this owner.
  const isTwin = (ad: Ad) => ad !== stored && ad.owner === member!.id && same(ad.name, values.name);
  if (ads.some(isTwin)) return refuse('You already have an advertisement with this name.');
  // Only the first category is kept. An empty list gives undefined, then NaN and finally null.
  const [category] = values.parent_category_id as unknown[];
  // Pictures, enquiries and the closed state aren't set here, so an edit leaves them as they are.
  // `isApproved` is, so even a small edit sends an approved ad back to waiting.
  const told = {
    name: text(values.name),
    description: text(values.descriptions),
    kind: Number(values.ads_type),
    price: text(values.price),
    address: text(values.address),
    place: placeNamed(values.city),
    category: Number(category) || null,
    videos: (values.video_link as unknown[]).map(text),
    isApproved: false,
  };
  // Both ways return the ad that is now stored, so the reply has an id for new ads as well as for
  // edited ones.
  const { id } = stored ? Object.assign(stored, told) : add({ ...told, owner: member!.id });
  return said("Advertisement saved successfully. It's under review.", { id });
}

/**
 * Three of the lists share `openAds`, because filters and orders that a request doesn't send have
 * no effect there.
 */
export const handlers: Handlers = {
  'API.getMainCategory': mainCategories,
  'API.getAllAdvertisement': openAds,
  'API.getAllAdvertisementSort': openAds,
  'API.getAllAdvertisementFilter': openAds,
  'API.getMyAdvertisement': (received) =>
    adList(
      received,
      received.store.of(adsSeed).ads.filter(({ owner }) => owner === received.member!.id),
    ),
  'API.getAllInterestedAdvertisement': (received) =>
    adList(
      received,
      received.store
        .of(adsSeed)
        .ads.filter(({ enquiries }) => enquiries.some(({ member }) => member === received.member!.id)),
    ),

  'API.getAdsDetailById': onAd((ad, received) => ok(adRecord(received, ad))),

  'API.sendAdvertisementEnquiry': onAd((ad, { store, member, values }) => {
    if (ad.owner === member!.id) return refuse('This advertisement is your own.');
    const owner = store.of(membersSeed).byId(ad.owner);
    // Enquiries end if the owner has left, has turned them off or has closed the ad. The member
    // isn't told which.
    if (!owner || !ad.takesEnquiries || ad.isClosed) return refuse('The owner takes no more enquiries.');
    if (owner.blocked.includes(member!.id)) return refuse('This member takes no messages from you.');
    const message = text(values.message);
    // The enquiry is stored twice: with the ad, for the count and `is_interest`, and in the chat,
    // where the owner reads it.
    ad.enquiries.push({ member: member!.id, message, created: new Date().toISOString() });
    store.of(chatSeed).write(member!.id, owner.id, message, { title: ad.name });
    return said('Your enquiry has been sent.');
  }),
  'API.removeAdvertisement': onOwnAd((ad) => {
    // Only a mark: the ad stays in the store with its enquiries.
    ad.isClosed = true;
    return said('Your advertisement has been closed.');
  }),

  'API.addOrUpdateAds': save,
  'API.editExtstingAd': save,
  'API.uploadAdImages': onOwnAd((ad, { store, files }) => {
    // Files may come under several field names, each with its own list; `flat` joins them in that
    // order. The result replaces the earlier pictures instead of adding to them.
    ad.pictures = Object.values(files)
      .flat()
      .map((picture) => store.of(uploadsSeed).keep(picture));
    return said('Your pictures have been saved.');
  }),
};
