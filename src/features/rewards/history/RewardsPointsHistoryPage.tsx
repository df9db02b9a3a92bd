import { placeholder } from '@/components/ComingSoon';

export const RewardsPointsHistoryPage = placeholder('Reward Points');
