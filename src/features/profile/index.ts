import type { UserProfileData } from '@/api/profile';
import { placeholder } from '@/components/ComingSoon';
import { door } from '@/navigation/door';

export const MenuPage = door(() => import('./MenuPage'), 'MenuPage');
/** Without an id, or with the member's own, their own profile. */
export const UserProfileTab = placeholder<{ userId: string }>('Profile');
export const UserEditProfile = placeholder<{ profile?: UserProfileData }>('Edit profile');
