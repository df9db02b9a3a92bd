import { lazyScreen } from '@/navigation/lazyScreen';

export const DashboardScreen = lazyScreen(() => import('./DashboardScreen'), 'DashboardScreen');
