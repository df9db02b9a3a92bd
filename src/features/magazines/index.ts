import { placeholder } from '@/components/ComingSoon';

export const MagazineDetails = placeholder<{ magazineId: string; isDeepLink: boolean }>('Magazine');

export const MagazineListScreen = placeholder('Magazines');
