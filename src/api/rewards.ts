import { fixed, keys, number, oneOf } from './keys';
import { post } from './operation';

export const rewardActivityList = post(
  'rewardActivityList',
  keys('category_id sub_category_id', {
    time_sort: oneOf('', 'latest_offer', 'expire_soon'),
    point_sort: oneOf('', 'more', 'less'),
  }),
);
export const rewardActivityDetails = post('rewardActivityDetails', keys('reward_activity_id'));
export const rewardHistory = post(
  'rewardHistory',
  keys({ page: number, limit: fixed(10), filter_type: oneOf('debit/credit', 'credit', 'debit') }),
);

// Offers for points
export const redeemOfferDetail = post('redeemOfferDetail', keys('redeem_offer_id'));
export const claimOffer = post('claimOffer', keys('redeem_offer_id point', { credit_debit_type: fixed('debit') }));
export const claimedOffersList = post('rewardClaimedOffer', keys({ page: number, limit: fixed(10) }));
