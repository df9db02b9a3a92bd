import { placeholder } from '@/components/ComingSoon';
import type { Loose } from '@/core/record';

export const RedeemPointsEarningDetailsPage = placeholder<{ activityId: Loose }>('Redeem Points Earning Details');
