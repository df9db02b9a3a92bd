/*
 * Declares the requests for reward activities, offers and the history of points.
 */
import { post } from './notation';

/**
 * The "/" in `debit/credit` is part of the value, so `filter_type` has three choices. The sort
 * keys also accept an empty text.
 */
export const protocol = [
  post(
    'rewardActivityList',
    'rewardActivityList',
    'category_id sub_category_id time_sort=|latest_offer|expire_soon point_sort=|more|less',
  ),
  post('rewardActivityDetails', 'rewardActivityDetails', 'reward_activity_id'),
  post('redeemOfferDetail', 'redeemOfferDetail', 'redeem_offer_id'),
  post('claimOffer', 'claimOffer', 'redeem_offer_id point credit_debit_type=debit'),
  post('rewardHistory', 'rewardHistory', 'page# limit=10# filter_type=debit/credit|credit|debit'),
  post('claimedOffersList', 'rewardClaimedOffer', 'page# limit=10#'),
];
