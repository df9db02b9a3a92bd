import { placeholder } from '@/components/ComingSoon';

export const MagazineDetails = placeholder<
  { magazineId: string } | { magazine: object } | { fileUrl: string; fileName: string }
>('Magazine');
