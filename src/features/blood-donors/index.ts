import { door } from '@/navigation/door';

export const BloodDonateList = door(() => import('./list/BloodDonateList'), 'BloodDonateList');
export const BloodDonorProfile = door(() => import('./profile/BloodDonorProfile'), 'BloodDonorProfile');
