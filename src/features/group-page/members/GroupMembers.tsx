import type { SiteMembersData } from '@/api/groupPage';
import type { Site } from '@/api/groups';
import { placeholder } from '@/components/ComingSoon';

interface GroupMembersProps {
  group: Site;
  /** Nothing until the page has them. */
  members: SiteMembersData | null;
  /** Somebody has been removed. */
  onChange: () => void;
}

export const GroupMembers = placeholder<GroupMembersProps>('Members', 'app_str_members');
