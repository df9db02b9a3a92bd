import { door } from '@/navigation/door';

export const MenuPage = door(() => import('./MenuPage'), 'MenuPage');
export const UserProfileTab = door(() => import('./page/UserProfileTab'), 'UserProfileTab');
export const ContactUsScreen = door(() => import('./contact/ContactUsScreen'), 'ContactUsScreen');

/** Closes with the saved record (`UserProfileData`), also when the member goes back after a new picture or number. */
export const UserEditProfile = door(() => import('./edit/UserEditProfile'), 'UserEditProfile');
