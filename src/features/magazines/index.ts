import { placeholder } from '@/components/ComingSoon';

export const MagazineDetails = placeholder<{ magazineId: string; isDeepLink: boolean }>('Magazine');
