import { placeholder } from '@/components/ComingSoon';

export const RewardsPage = placeholder('Rewards');
