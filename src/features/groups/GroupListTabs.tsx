/*
 * Puts the member's own groups and the directory of all groups side by side as tabs, under a bar
 * with buttons to create and to search. The screen itself loads nothing: each tab's content does
 * that, and the search reaches the directory only through `directoryRefresh`.
 */
import { Plus, Search } from 'lucide-react';
import { useState } from 'react';
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { label } from '@/core/LanguageLabels';
import { CustomTopButton } from '@/features/dashboard/shared';
import { showPage } from '@/navigation/RouteGenerator';
import { CreateGroup, SearchResultGroupList } from '.';
import { directoryRefresh, GroupDirectory, type GroupOrder } from './GroupDirectory';
import { MyGroupList } from './MyGroupList';

/** The member's own groups, and all that there are. */
export function GroupListTabs({ noBack }: { noBack?: boolean }) {
  // Kept here, so the choice outlasts a remount of the directory. It starts with 'popular', the
  // one order for which `GroupDirectory` can show its stored groups before the reply.
  const [sortBy, setSortBy] = useState<GroupOrder>('popular');
  const title = label('app_str_groups', 'Groups');
  const search = () =>
    showPage(<SearchResultGroupList />, {
      // Groups may have been joined from the results, so the directory loads again and its buttons
      // fit.
      callback: () => directoryRefresh.raise(),
    });
  const actions = (
    <>
      <CustomTopButton
        Icon={Plus}
        name={label('app_str_create_group', 'Create Group')}
        onClick={() => showPage(<CreateGroup />)}
      />
      <CustomTopButton Icon={Search} name={label('app_str_search_groups', 'Search groups')} onClick={search} />
    </>
  );
  const tabs = [
    { id: 'own', title: label('app_str_your_groups', 'Your Groups'), content: <MyGroupList /> },
    {
      id: 'all',
      title: label('app_str_all', 'All'),
      content: <GroupDirectory sortBy={sortBy} onSort={setSortBy} />,
    },
  ];
  return (
    <Screen fills title={title} noBack={noBack} actions={actions}>
      <Tabs label={title} tabs={tabs} />
    </Screen>
  );
}
