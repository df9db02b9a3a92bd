import { door } from '@/navigation/door';

export const MyVillageDashboard = door(() => import('./dashboard/MyVillageDashboard'), 'MyVillageDashboard');
export const MyVillageLocation = door(() => import('./location/MyVillageLocation'), 'MyVillageLocation');
