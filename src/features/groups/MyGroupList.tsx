/*
 * Shows two sections, managed and joined groups, out of a single paged list, because one reply
 * carries a page of both. Each entry is marked with the section it belongs to on loading and
 * sorted out by that mark on drawing. The same component serves the member's own groups, those of
 * somebody else, and a choice of groups with check boxes; the caller's props decide which.
 */
import { Plus } from 'lucide-react';
import { type ReactNode, useEffect } from 'react';
import { ask } from '@/api/ask';
import { type GroupingListData, myGroupLists2, myGroupListsFromVisitors } from '@/api/groups';
import { ActionButton } from '@/components/ActionButton';
import { ListEnd } from '@/components/ListEnd';
import { LoadFailed } from '@/components/Notice';
import { PullToRefresh } from '@/components/PullToRefresh';
import { Section } from '@/components/Section';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { ViewGroup } from '@/features/group-page';
import { showPage } from '@/navigation/RouteGenerator';
import { CreateGroup } from '.';
import { GroupListUi } from './GroupListUi';
import { myGroupsRefresh } from './joining/useJoining';
import { LoadGroups } from './LoadGroups';
import styles from './MyGroupList.module.css';

interface MyGroupListProps {
  /** Whose groups are listed. Left out for the member's own. */
  userId?: string;
  /** The ids of the ticked groups. With `selected` and `onSelect`, groups can be ticked. */
  selected?: readonly string[];
  /**
   * The list only reports a tick. The caller has to keep it and pass the new `selected`, or the
   * box stays as it was.
   */
  onSelect?: (id: string, isSelected: boolean) => void;
}

/** The groups that somebody manages, and those that they have joined. */
export function MyGroupList({ userId = '', selected, onSelect }: MyGroupListProps) {
  // Decides on the request, the titles, the hints, the button for a new group and whether
  // `myGroupsRefresh` is heard.
  const isOwn = userId === '';
  // Each reply brings a page of both lists.
  const list = usePagedList(
    userId,
    async (page) => {
      const { data, loadMore } = await (isOwn
        ? ask(myGroupLists2, { page })
        : ask(myGroupListsFromVisitors, { page, user_id: userId }));
      // The mark also goes into the key below. A group 7 that came in both lists has the keys "7
      // true" and "7 false", and so counts as two entries.
      const managed = data.yourGroup.map((group) => ({ group, isManaged: true }));
      const joined = data.joinedGroups.map((group) => ({ group, isManaged: false }));
      return { items: [...managed, ...joined], more: hasMore(loadMore) };
    },
    ({ group, isManaged }) => `${group.id} ${isManaged}`,
  );
  const { items, isFirstLoad, isLoading, failure, refresh, reload } = list;
  // Raised, for example, when the member leaves a group on its page. The subscription is returned
  // so that the effect ends it on unmount.
  useEffect(() => (isOwn ? myGroupsRefresh.subscribe(() => void reload()) : undefined), [isOwn, reload]);

  // An empty list that loads again counts as waiting too, or "No group found" would show before
  // the reply is there.
  const isWaiting = isFirstLoad || (items.length === 0 && isLoading);
  // Only a list with nothing to show gives way to the failure. Groups that are already there stay
  // on view, with `ListEnd` below them.
  if (items.length === 0 && !isWaiting && failure !== null) return <LoadFailed failure={failure} onRetry={refresh} />;
  // Later pages follow earlier ones, so managed and joined groups alternate in `items`. With 2
  // managed and 3 joined on the first page and 1 and 3 on the second, this gives 3 and 6, each in
  // the order of the replies.
  const groups = (wanted: boolean) => items.filter(({ isManaged }) => isManaged === wanted).map(({ group }) => group);
  const shared = { selected, onSelect, onReturn: reload };
  // While waiting there is only the first section, with null for its groups, so the placeholder
  // appears once and not twice.
  return (
    <>
      <PullToRefresh onRefresh={refresh} />
      <GroupSection
        title={
          isOwn
            ? label('app_str_group_you_manage', 'Groups you manage')
            : label('app_str_manage_this_groups', 'Manage this groups')
        }
        action={isOwn && <NewGroupButton />}
        groups={isWaiting ? null : groups(true)}
        hint={isOwn && label('app_str_managed_groups_hint', 'Groups that you create appear here.')}
        {...shared}
      />
      {!isWaiting && (
        <GroupSection
          title={
            isOwn
              ? label('app_str_group_you_joined', "Groups you've joined")
              : label('app_str_joined_this_group', 'Joined to this groups')
          }
          groups={groups(false)}
          hint={isOwn && label('app_str_joined_groups_hint', 'Groups that you join appear here.')}
          {...shared}
        />
      )}
      <ListEnd list={list} />
    </>
  );
}

interface GroupSectionProps extends Pick<MyGroupListProps, 'selected' | 'onSelect'> {
  title: string;
  action?: ReactNode;
  /** Null while the groups load. */
  groups: GroupingListData[] | null;
  /** Says what will stand here if there are no groups. */
  hint: string | false;
  /** Called when the member comes back from a group's page, where it may have changed. */
  onReturn: () => void;
}

/**
 * Where groups are chosen, a tap on the row turns its tick over: with `selected` holding only "4",
 * a tap on group 4 reports false and one on group 9 true. The Visit button opens the group's page
 * in either case.
 */
function GroupSection({ title, action, groups, hint, onReturn, selected, onSelect }: GroupSectionProps) {
  const open = (groupId: string) => showPage(<ViewGroup groupId={groupId} />, { callback: onReturn });
  return (
    <Section title={title} action={action} className={styles.section}>
      {groups === null && <LoadGroups />}
      {groups?.length === 0 && (
        <p>
          {label('app_str_no_group_found', 'No group found')}
          {hint && <small>{hint}</small>}
        </p>
      )}
      <ul>
        {groups?.map((group) => (
          <li key={group.id}>
            <GroupListUi
              group={group}
              actionText={label('app_str_visit_group', 'Visit')}
              onAction={() => open(group.id)}
              onOpen={() => (onSelect ? onSelect(group.id, !selected?.includes(group.id)) : open(group.id))}
              isSelected={selected?.includes(group.id)}
              onSelect={onSelect && ((isSelected) => onSelect(group.id, isSelected))}
            />
          </li>
        ))}
      </ul>
    </Section>
  );
}

const NewGroupButton = () => (
  <ActionButton className={styles.newGroup} onClick={() => showPage(<CreateGroup />)}>
    <Plus size={18} aria-hidden="true" />
    {label('app_str_new_group', 'New Group')}
  </ActionButton>
);
