import { door } from '@/navigation/door';

export const MenuPage = door(() => import('./MenuPage'), 'MenuPage');
export const UserProfileTab = door(() => import('./page/UserProfileTab'), 'UserProfileTab');
export const UserEditProfile = door(() => import('./edit/UserEditProfile'), 'UserEditProfile');
