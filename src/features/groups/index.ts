import { partPlaceholder, placeholder } from '@/components/ComingSoon';

export const GroupListTabs = placeholder<{ noBack?: boolean }>('Groups', 'app_str_groups');

export const SearchResultGroupList = placeholder('Search groups');
export const CreateGroup = placeholder('New group');
export const EditGroupDetails = placeholder<{ group: object; isIdCardEnabled: boolean }>('Group settings');

export const MyGroupList = partPlaceholder<{
  userId?: string;
  isFromProfile?: boolean;
  /** With these the groups are ticked instead of opened. */
  selected?: readonly string[];
  onSelect?: (id: string, isSelected: boolean) => void;
}>();
