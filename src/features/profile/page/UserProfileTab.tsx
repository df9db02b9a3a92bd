import { placeholder } from '@/components/ComingSoon';

/** Without an id, or with the member's own, their own profile. */
export const UserProfileTab = placeholder<{ userId: string }>('Profile');
