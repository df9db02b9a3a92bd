/*
 * Wraps both magazine screens so that their modules load through dynamic imports.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const MagazineListScreen = lazyScreen(() => import('./MagazineListScreen'), 'MagazineListScreen');
export const MagazineDetails = lazyScreen(() => import('./MagazineDetails'), 'MagazineDetails');
