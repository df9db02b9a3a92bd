import { door } from '@/navigation/door';

export const MagazineListScreen = door(() => import('./MagazineListScreen'), 'MagazineListScreen');
export const MagazineDetails = door(() => import('./MagazineDetails'), 'MagazineDetails');
