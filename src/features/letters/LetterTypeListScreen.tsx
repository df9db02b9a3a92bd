import { placeholder } from '@/components/ComingSoon';

export const LetterTypeListScreen = placeholder<{
  siteId: string;
  memberId: string;
  groupName: string;
  memberName: string;
}>('Letters');
