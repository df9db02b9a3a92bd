import { placeholder } from '@/components/ComingSoon';

export const MyVillageLocation = placeholder('Choose your village');
