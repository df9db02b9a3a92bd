import { lazyScreen } from '@/navigation/lazyScreen';

export const MenuPage = lazyScreen(() => import('./MenuPage'), 'MenuPage');
export const UserProfileTab = lazyScreen(() => import('./page/UserProfileTab'), 'UserProfileTab');
export const ContactUsScreen = lazyScreen(() => import('./contact/ContactUsScreen'), 'ContactUsScreen');

/** Closes with the saved record (`UserProfileData`), also when the member goes back after a new picture or number. */
export const UserEditProfile = lazyScreen(() => import('./edit/UserEditProfile'), 'UserEditProfile');
