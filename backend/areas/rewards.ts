/*
 * Shows how members earn points and what they can spend them on, and lets them claim offers. The
 * movements of points are the shared state: a credit points to an activity, a debit to an offer,
 * and whether a member has claimed an offer is read from their debits. Claiming checks the offer
 * and the balance before it moves points. Record functions turn the stored data into the fields
 * and the language of the request.
 */
import { type Handlers, listed, ok, page, type Received, type Reply, refuse, type Served } from '../call';
import { directorySeed } from '../data/directory';
import { categoryNames } from '../data/entities';
import { type Activity, type Movement, type Offer, rewardsSeed } from '../data/rewards';
import { fileUrl, pictureUrl } from '../pictures';
import { textIn } from '../texts';
import { text } from '../values';

/**
 * These values are spread before others, so a later field of the same name wins. The answer of
 * claimOffer has the time of the claim as its created_at.
 */
const COMMON = { application_id: 2, status: 1, created_at: '2026-01-05T09:00:00.000000Z' };

/** Turns "2026-10-01" into "01-Oct-2026", as the club's office writes it. */
const written = (day: string | null): string | null =>
  day &&
  new Date(day)
    .toLocaleDateString('en-US', { day: '2-digit', month: 'short', year: 'numeric', timeZone: 'UTC' })
    .replace(/(\w+) (\d+), (\d+)/, '$2-$1-$3');

/**
 * The end is a day, which Date.parse reads as midnight UTC at its start. Adding the 86,400,000
 * milliseconds of a day keeps an offer with the end "2026-10-01" open until that day is over in
 * UTC. An offer without an end stays open.
 */
const hasEnded = ({ end }: Offer): boolean => end !== null && Date.parse(end) + 86_400_000 < Date.now();

function activityRecord({ origin, lang }: Served, { id, category, title, description }: Activity) {
  return {
    id,
    category: textIn(lang, category),
    title: textIn(lang, title),
    description: textIn(lang, description),
    application_id: 2,
    activity_type: 'once',
    icon_url: pictureUrl(origin, 'category', title),
    totalActivity: 1,
  };
}

/**
 * Gives null if the directory finds no business for the id, so an offer can also stand without
 * one.
 */
function businessRecord({ store, origin, lang }: Served, id: number | null) {
  const business = store.of(directorySeed).find(id);
  if (!business) return null;
  const { name, logo } = business;
  return {
    id,
    name,
    application_id: 2,
    categories: categoryNames(business, lang),
    business_logo: null,
    business_logo_url: fileUrl(origin, logo),
  };
}

/** Returns an offer as the member sees it, and whether they have claimed it. */
function offerRecord(received: Received, offer: Offer) {
  const { id, title, description, point, business, isScratchCard, start, end, terms } = offer;
  const { lang } = received;
  // There is no separate mark for claimed offers. The type has to be checked along with the cause,
  // as a credit with cause 3 means activity 3 and not offer 3.
  const { movementsOf } = received.store.of(rewardsSeed);
  return {
    ...COMMON,
    id,
    title: textIn(lang, title),
    description: description && textIn(lang, description),
    point,
    business_id: business,
    terms_conditions: terms.map((text) => textIn(lang, text)).join('\n\n') || null,
    ...(isScratchCard
      ? { reward_type: 'scratch card', reward_type_title: textIn(lang, 'Scratch card') }
      : { reward_type: 'coupon', reward_type_title: textIn(lang, 'Coupon') }),
    start_date: written(start),
    start_time: '10:00 AM',
    end_date: written(end),
    end_time: end && '06:00 PM',
    banner_fullurl: pictureUrl(received.origin, 'view', title),
    is_user_claimed: movementsOf(received.member!.id).some(({ type, cause }) => type === 'debit' && cause === id),
    business: businessRecord(received, business),
  };
}

function movementRecord(received: Received, { id, member, type, point, balance, cause, created }: Movement) {
  const { activities, offers } = received.store.of(rewardsSeed);
  // The type decides in which list the cause is looked up, since activities and offers have ids of
  // their own. If nothing is found, the movement still appears with the id, but with null for the
  // record.
  const activity = type === 'credit' && activities.find((one) => one.id === cause);
  const offer = type === 'debit' && offers.find((one) => one.id === cause);
  return {
    id,
    point,
    application_id: 2,
    user_id: member,
    credit_debit_type: type,
    balance: text(balance),
    created_at: created,
    updated_at: created,
    is_offer_used: 0,
    reward_activity_id: type === 'credit' ? cause : null,
    reward_redeem_offer_id: type === 'debit' ? cause : null,
    reward_activity: activity ? activityRecord(received, activity) : null,
    reward_redeem_offers: offer ? offerRecord(received, offer) : null,
  };
}

/** Returns a page of the member's history of points. The first page is 0. */
function movementPage(received: Received, types: string[]): Reply {
  const { movementsOf, balanceOf } = received.store.of(rewardsSeed);
  const member = received.member!.id;
  // The types only narrow the list. The balance below is that of the member, whatever has been
  // filtered out.
  const movements = movementsOf(member).filter(({ type }) => types.includes(type));
  // The app counts pages from 0 and page() from 1, so 0 becomes 1.
  const { items, ...counts } = page(movements, Number(received.values.page) + 1);
  return listed(
    items.map((movement) => movementRecord(received, movement)),
    { ...counts, currentBalance: balanceOf(member) },
  );
}

/**
 * Days written with the year first sort correctly as texts. Points are compared as numbers,
 * because as texts "1000" would come before "200".
 */
const ORDERS: Record<string, (a: Offer, b: Offer) => number> = {
  latest_offer: (a, b) => b.start.localeCompare(a.start),
  expire_soon: (a, b) => (a.end ?? '9999').localeCompare(b.end ?? '9999'),
  more: (a, b) => Number(b.point) - Number(a.point),
  less: (a, b) => Number(a.point) - Number(b.point),
};

/** Whether an offer's business is in this category. Without a category, every offer fits. */
function isOfKind({ store }: Received, { business }: Offer, { category_id, sub_category_id }: Received['values']) {
  const { find, findCategory } = store.of(directorySeed);
  // The subcategory is the narrower choice and wins if the request has both.
  const wanted = findCategory(sub_category_id || category_id);
  // An unknown category fits no offer. Only a request that names neither category nor subcategory
  // gets them all.
  if (!wanted) return !category_id && !sub_category_id;
  // A category also covers those directly below it, so a business that is only in a subcategory is
  // found under its parent. An offer without a business fits no category.
  return find(business)?.categories.some((kind) => kind === wanted || kind.parent === wanted) ?? false;
}

export const handlers: Handlers = {
  rewardActivityList(received) {
    const { store, member, values, lang } = received;
    const { activities, offers, balanceOf } = store.of(rewardsSeed);
    // The set drops repeated categories and keeps the order in which they first appear among the
    // activities.
    const categories = [...new Set(activities.map(({ category }) => category))];
    // Filtering makes a new array, so the sorting below doesn't change the order of the stored
    // offers.
    const found = offers.filter((offer) => offer.isListed && isOfKind(received, offer, values));
    // Sorting is stable, so the last order leads and the first one settles ties. With
    // "expire_soon" and "less", the cheapest offers come first, and two offers for 100 points stay
    // in the order of their end.
    for (const order of [values.time_sort, values.point_sort]) if (order) found.sort(ORDERS[text(order)]);
    return ok(undefined, {
      currentBalance: balanceOf(member!.id),
      earn_point_offers: categories.map((category) => ({
        category: textIn(lang, category),
        activity: activities
          .filter((activity) => activity.category === category)
          .map((activity) => activityRecord(received, activity)),
      })),
      redeem_point_offers: found.map((offer) => offerRecord(received, offer)),
    });
  },

  rewardActivityDetails(received) {
    const { store, origin, member, values, lang } = received;
    const { activities, balanceOf } = store.of(rewardsSeed);
    const activity = activities.find(({ id }) => id === Number(values.reward_activity_id));
    if (!activity) return refuse('This activity is no longer there.');
    // A video that starts with "/" is a path on this server and needs the origin in front. Other
    // values are passed on as they are.
    const { points, terms, video } = activity;
    return ok(
      {
        ...COMMON,
        ...activityRecord(received, activity),
        points,
        no_of_activity: 1,
        rule: null,
        terms_conditions: textIn(lang, terms),
        start_date: '05-Jan-2026',
        start_time: '10:00 AM',
        end_date: '31-Dec-2030',
        end_time: '06:00 PM',
        youtube_link: video.startsWith('/') ? origin + video : video,
      },
      { currentBalance: balanceOf(member!.id) },
    );
  },

  redeemOfferDetail(received) {
    const { offers } = received.store.of(rewardsSeed);
    const offer = offers.find(({ id }) => id === Number(received.values.redeem_offer_id));
    if (!offer) return refuse('This offer is no longer there.');
    // The record itself has no code, so neither the list of offers nor the history gives it away.
    const record = offerRecord(received, offer);
    // Only members who have paid for the code get it.
    return ok({ ...record, redeem_code: record.is_user_claimed ? offer.code : null });
  },

  claimOffer(received) {
    const { offers, balanceOf, move } = received.store.of(rewardsSeed);
    const member = received.member!.id;
    const offer = offers.find(({ id }) => id === Number(received.values.redeem_offer_id));
    if (!offer) return refuse('This offer is no longer there.');
    if (hasEnded(offer)) return refuse('This offer has ended.');
    const point = Number(offer.point);
    // A balance equal to the price is enough: 200 points pay for an offer of 200.
    if (balanceOf(member) < point) return refuse('You need more points for this offer.');
    // The record is made before the points move, so its is_user_claimed tells how things stood
    // before this claim.
    const claimed = { ...offerRecord(received, offer), redeem_code: offer.code, created_at: new Date().toISOString() };
    // Points move only after every check has passed, so a refused claim costs nothing.
    move(member, 'debit', offer.id, point);
    return ok(claimed);
  },

  // The filter can name several types at once: "credit/debit" becomes both types, "credit" only
  // the one. An empty filter matches no movement.
  rewardHistory: (received) => movementPage(received, text(received.values.filter_type).split('/')),
  claimedOffersList: (received) => movementPage(received, ['debit']),
};
