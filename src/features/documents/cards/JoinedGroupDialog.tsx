import { partPlaceholder } from '@/components/ComingSoon';

export const JoinedGroupDialog = partPlaceholder<{
  templateUrl: string;
  logo: string;
  groupName: string;
  groupId: string;
  memberId: string;
  photo: string;
  name: string;
  bloodGroup: string;
  onShare: (file: File, text: string) => unknown;
}>();
