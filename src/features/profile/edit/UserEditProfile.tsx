import type { UserProfileData } from '@/api/profile';
import { placeholder } from '@/components/ComingSoon';

export const UserEditProfile = placeholder<{ profile?: UserProfileData }>('Edit profile');
