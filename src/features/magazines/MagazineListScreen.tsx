import { placeholder } from '@/components/ComingSoon';

export const MagazineListScreen = placeholder('Magazines');
