/*
 * Puts together the tabs of a group's page in the order in which they appear, with their content.
 * Membership, the creator's role and the ID card setting decide which are there, so the list can
 * change when the group is loaded anew or somebody joins or leaves. GroupPage gives the result to
 * useGroupTab and to the tab bar.
 */
import type { Tab } from '@/components/Tabs';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { GroupIDCard, UploadGroupJoiningTemplate, ViewBusinessGrpDocuments } from '@/features/documents';
import { AboutTab } from './AboutTab';
import { ManagersTab } from './ManagersTab';
import type { OpenedGroup } from './useGroup';

/** Returns the tabs of a group's page. Only the first one is there for people who aren't members. */
export function groupTabs(opened: OpenedGroup, onJoining: () => void): Tab[] {
  const { group, isCreator, belongs } = opened;
  // A condition that fails leaves false in its place. A member of a group with ID cards gets
  // about, managers, card and documents; without ID cards, three of these.
  const tabs: (Tab | false)[] = [
    {
      id: 'about',
      title: label('app_str_about', 'About'),
      icon: AssetPath.grp_tab_about,
      content: <AboutTab opened={opened} onJoining={onJoining} />,
    },
    belongs && {
      id: 'managers',
      title: label('app_str_manager', 'Managers'),
      icon: AssetPath.grp_tab_management,
      content: <ManagersTab opened={opened} />,
    },
    belongs &&
      group.is_idcard_enable && {
        id: 'card',
        title: label('app_str_id_card', 'ID card'),
        icon: AssetPath.grp_tab_id_card,
        content: <GroupIDCard siteId={group.id} isAdmin={isCreator} isTab />,
      },
    belongs && {
      id: 'documents',
      title: label('app_str_group_document', 'Documents'),
      icon: AssetPath.grp_tab_books,
      content: <ViewBusinessGrpDocuments businessId={group.id} type="group" isCreator={isCreator} isTab />,
    },
    isCreator && {
      id: 'templates',
      title: label('app_str_joining_template', 'Joining Template'),
      icon: AssetPath.grp_tab_templates,
      content: <UploadGroupJoiningTemplate businessId={group.id} />,
    },
  ];
  // Removes the places left by failed conditions and keeps the order. The ids must stay distinct,
  // as GroupPage selects a tab by its id, 'about' for instance.
  return tabs.filter((tab) => tab !== false);
}
