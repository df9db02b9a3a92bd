import { LoadCoverPage } from '@/components/placeholders/LoadCoverPage';
import { isRefused } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { GroupPage } from './page/GroupPage';
import { LoadGroup } from './page/LoadGroup';
import { useGroup } from './page/useGroup';

interface ViewGroupProps {
  groupId: string;
  /** Whether a notification of a new join request led here: the requests then open above the page. */
  openPendingRequests?: boolean;
  /** Whether a notification about the member's own join request led here. */
  isJoinedNotification?: boolean;
  /** Whether that notification says that the member has been let in. They then see the card for new members. */
  showJoinedCard?: boolean;
}

/** The page of a group, for its members and for those who may join it. */
export function ViewGroup({ groupId, openPendingRequests, isJoinedNotification, showJoinedCard }: ViewGroupProps) {
  const { page, opened, ...rest } = useGroup(groupId, !!isJoinedNotification && !!showJoinedCard);
  if (opened && !isRefused(page))
    return <GroupPage page={page} opened={opened} openPendingRequests={openPendingRequests} {...rest} />;
  return (
    <LoadCoverPage page={page} height={304} name={label('app_str_group', 'Group')}>
      <LoadGroup />
    </LoadCoverPage>
  );
}
