import { placeholder } from '@/components/ComingSoon';

export const WriteQuote = placeholder<{
  openingSource: 'bottomTab' | 'postPage' | 'group' | 'deepLink';
  groupId?: number;
  groupName?: string;
  templateId?: number;
  templateFileName?: string;
  /** The group's managers look at its posts first. */
  isPostModerate?: boolean;
  contentKind?: string;
  type?: string;
  /** The member created the group or manages it. */
  primeMember?: boolean;
}>('Banner', 'app_str_bottombarbanner');
