import type { SuggestData } from '@/api/groupPage';
import { placeholder } from '@/components/ComingSoon';

export const TagGroupMember = placeholder<{
  siteId: string;
  tagged: readonly SuggestData[];
  onTag: (members: SuggestData[]) => void;
}>('Tag members', 'app_str_tag_member');
