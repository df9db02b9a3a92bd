import type { Arguments } from '@/api/operation';
import type { rewardActivityList } from '@/api/rewards';
import { placeholder } from '@/components/ComingSoon';

export type RewardsFilterCriteria = Arguments<typeof rewardActivityList.keys>;
export const noFilter: RewardsFilterCriteria = { category_id: '', sub_category_id: '', time_sort: '', point_sort: '' };

export const FilterRedeemPointsPage = placeholder<{ applied: RewardsFilterCriteria }>('Filter Redeem Points Offers');
