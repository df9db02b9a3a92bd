import { placeholder } from '@/components/ComingSoon';

export const RewardsGroupListPage = placeholder<{ offerId: string; shareText: string }>('Share in group');
