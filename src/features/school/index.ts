import { door } from '@/navigation/door';

export const Schooldashboard = door(() => import('./Schooldashboard'), 'Schooldashboard');
