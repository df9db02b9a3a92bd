/*
 * Exports two rewards screens, each behind a dynamic import and picked by its export name.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const RewardsPage = lazyScreen(() => import('./home/RewardsPage'), 'RewardsPage');
export const RewardsGroupListPage = lazyScreen(() => import('./share/RewardsGroupListPage'), 'RewardsGroupListPage');
