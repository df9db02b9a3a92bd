import { placeholder } from '@/components/ComingSoon';

export const ViewGroup = placeholder<{
  groupId: string;
  openPendingRequests?: boolean;
  isJoinedNotification?: boolean;
  showJoinedCard?: boolean;
}>('Group');

export const GroupPendingPost = placeholder<{ siteId: string }>('Pending posts');

export const TagGroupMember = placeholder<{
  siteId: string;
  tagged: readonly object[];
  onTag: (members: object[]) => void;
}>('Tag members');
