import { placeholder } from '@/components/ComingSoon';

export const TagGroupMember = placeholder<{
  siteId: string;
  tagged: readonly object[];
  onTag: (members: object[]) => void;
}>('Tag members', 'app_str_tag_member');
