import {
  isObject,
  isOn,
  looseFields,
  numberOf,
  type Read,
  record,
  recordOrEmpty,
  rows,
  textOf,
  texts,
} from '@/core/record';
import { ask } from './ask';
import { fixed, type Kind, keys, number, oneOf, type Scalar } from './keys';
import { mayEndRefused, post, read, replyWith } from './operation';

/** Ids go back with requests, so they stay as they came. */
const offerKeys = { ...looseFields('id'), point: (points: unknown) => numberOf(points) };

const activity = record({ ...looseFields('id'), ...texts('title', 'description', 'category') });
/** An activity that earns points. */
export type Activity = Read<typeof activity>;
const activityGroups = rows(record({ activity: rows(activity) }));

/** The business that makes an offer; empty for the club's own offers. */
const business = recordOrEmpty(texts('name', 'business_logo_url'));

const redeemPointOffer = record({ ...offerKeys, ...texts('title', 'description'), business });
/** An offer that members can spend points on. */
export type RedeemPointOffer = Read<typeof redeemPointOffer>;

const rewardData = record(
  texts(
    ...(['id', 'category', 'title', 'description', 'end_date', 'end_time'] as const),
    ...(['terms_conditions', 'youtube_link', 'icon_url'] as const),
  ),
);
/** An activity with all that its page shows. */
export type RewardData = Read<typeof rewardData>;

const rewardHistoryData = record({
  ...texts('id', 'reward_redeem_offer_id', 'point', 'credit_debit_type', 'balance', 'created_at'),
  /** What earned the points, and what they were spent on. The one that doesn't apply is empty. */
  reward_activity: recordOrEmpty(texts('title', 'category')),
  reward_redeem_offers: recordOrEmpty(texts('title', 'description')),
});
/** Points that were earned or spent. */
export type RewardHistoryData = Read<typeof rewardHistoryData>;

const redeemOfferData = record({
  ...offerKeys,
  ...texts('title', 'description', 'start_date', 'start_time', 'end_date', 'end_time'),
  ...texts('terms_conditions', 'banner_fullurl', 'reward_type'),
  /** Empty until the member has claimed the offer. */
  redeem_code: textOf,
  is_user_claimed: isOn,
  business,
});
/** An offer with all that its page shows. */
export type RedeemOfferData = Read<typeof redeemOfferData>;

const claimOfferData = record({
  ...texts('title', 'point', 'reward_type', 'redeem_code', 'created_at'),
  is_user_claimed: isOn,
});
/** An offer that was just claimed, with its code. */
export type ClaimOfferData = Read<typeof claimOfferData>;

const claimedOfferListData = record({
  ...looseFields('id', 'reward_redeem_offer_id'),
  reward_redeem_offers: recordOrEmpty({ ...texts('title', 'description'), business }),
});
export type ClaimedOfferListData = Read<typeof claimedOfferListData>;

export const rewardActivityList = read(
  'rewardActivityList',
  keys('category_id sub_category_id', {
    time_sort: oneOf('', 'latest_offer', 'expire_soon'),
    point_sort: oneOf('', 'more', 'less'),
  }),
  {
    reply: record({
      ...texts('status', 'message', 'currentBalance'),
      /** Null if the reply has no such list: the page then goes on showing the one that it has. */
      earn_point_offers: (groups: unknown) =>
        Array.isArray(groups) ? activityGroups(groups).flatMap((group) => group.activity) : null,
      redeem_point_offers: rows(redeemPointOffer),
    }),
  },
);
export const rewardActivityDetails = read('rewardActivityDetails', keys('reward_activity_id'), {
  reply: replyWith(rewardData),
});
/** Rows on a page of the lists below. A page with fewer is the last. */
export const REWARD_PAGE = 10;
export const rewardHistory = read(
  'rewardHistory',
  keys({ page: number, limit: fixed(REWARD_PAGE), filter_type: oneOf('debit/credit', 'credit', 'debit') }),
  { reply: mayEndRefused(replyWith(rows(rewardHistoryData), { currentBalance: textOf })) },
);

// Offers for points
export const redeemOfferDetail = read('redeemOfferDetail', keys('redeem_offer_id'), {
  reply: replyWith(redeemOfferData),
});
/**
 * The ids of the member's newest claims of the offer; null if they are unknown. They tell a new claim from earlier
 * ones, since the same offer can be claimed any number of times.
 */
const before: Kind<readonly string[] | null> = { isUnsent: true };
export const claimOffer = post(
  'claimOffer',
  keys('redeem_offer_id point', { credit_debit_type: fixed('debit'), before }),
  {
    again: ({ before }) =>
      before === null
        ? 'unclear'
        : {
            isDone: async ({ redeem_offer_id }) => {
              const { ids, last } = await claimsOf(redeem_offer_id);
              return ids.some((id) => !before.includes(id)) && { data: last };
            },
          },
    reply: replyWith((data) => (isObject(data) ? claimOfferData(data) : null)),
  },
);
/**
 * Returns the ids of the member's newest claims of an offer, and the last claim as `claimOffer` returns it. That is
 * null if there is none.
 */
export async function claimsOf(redeem_offer_id: Scalar): Promise<{ ids: string[]; last: ClaimOfferData | null }> {
  const { data } = await ask(redeemOfferDetail, { redeem_offer_id });
  if (!data.is_user_claimed) return { ids: [], last: null };
  const spent = await ask(rewardHistory, { page: 0, filter_type: 'debit' });
  const claims = spent.data.filter((one) => one.reward_redeem_offer_id === textOf(redeem_offer_id));
  const [created_at = ''] = claims.map((claim) => claim.created_at).toSorted((a, b) => b.localeCompare(a));
  return { ids: claims.map(({ id }) => id), last: { ...data, point: String(data.point), created_at } };
}
export const claimedOffersList = read('rewardClaimedOffer', keys({ page: number, limit: fixed(REWARD_PAGE) }), {
  reply: mayEndRefused(replyWith(rows(claimedOfferListData))),
});
