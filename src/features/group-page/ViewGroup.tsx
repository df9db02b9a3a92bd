import { placeholder } from '@/components/ComingSoon';

interface ViewGroupProps {
  groupId: string;
  openPendingRequests?: boolean;
  isJoinedNotification?: boolean;
  showJoinedCard?: boolean;
}

export const ViewGroup = placeholder<ViewGroupProps>('Group');
