import { lazyScreen } from '@/navigation/lazyScreen';

export const MyVillageDashboard = lazyScreen(() => import('./dashboard/MyVillageDashboard'), 'MyVillageDashboard');
export const MyVillageLocation = lazyScreen(() => import('./location/MyVillageLocation'), 'MyVillageLocation');
