/*
 * Exports the school's dashboard behind a dynamic import.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const Schooldashboard = lazyScreen(() => import('./Schooldashboard'), 'Schooldashboard');
