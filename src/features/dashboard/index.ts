import { door } from '@/navigation/door';

export const DashboardScreen = door(() => import('./DashboardScreen'), 'DashboardScreen');
