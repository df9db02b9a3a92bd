import type { UserProfileData } from '@/api/profile';
import { placeholder } from '@/components/ComingSoon';
import { door } from '@/navigation/door';

export const MenuPage = door(() => import('./MenuPage'), 'MenuPage');
export const UserEditProfile = placeholder<{ profile?: UserProfileData }>('Edit profile');
