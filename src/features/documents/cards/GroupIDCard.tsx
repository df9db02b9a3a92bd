import { placeholder } from '@/components/ComingSoon';

export const GroupIDCard = placeholder<{ siteId: string; isAdmin: boolean; isTab?: boolean }>('ID card');
