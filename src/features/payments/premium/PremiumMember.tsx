import { placeholder } from '@/components/ComingSoon';

export const PremiumMember = placeholder('Premium membership', 'app_str_support_club');
