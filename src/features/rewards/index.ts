import { door } from '@/navigation/door';

export const RewardsPage = door(() => import('./home/RewardsPage'), 'RewardsPage');
export const RewardsGroupListPage = door(() => import('./share/RewardsGroupListPage'), 'RewardsGroupListPage');
