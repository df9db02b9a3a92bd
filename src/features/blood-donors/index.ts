/*
 * Gives the donor list and profile as screens whose code is imported separately.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const BloodDonateList = lazyScreen(() => import('./list/BloodDonateList'), 'BloodDonateList');
export const BloodDonorProfile = lazyScreen(() => import('./profile/BloodDonorProfile'), 'BloodDonorProfile');
