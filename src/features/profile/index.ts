import { placeholder } from '../../components/ComingSoon';
import { door } from '../../navigation/door';

export const MenuPage = door(() => import('./MenuPage'), 'MenuPage');
export const UserEditProfile = placeholder('Edit profile');
