import { useCallback, useEffect, useRef } from 'react';
import { ask } from '@/api/ask';
import { type GroupingListData, getAllSitesModel, sites } from '@/api/groups';
import type { Arguments } from '@/api/keys';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { SortBar } from '@/components/SortBar';
import { scrollerOf } from '@/components/scrollerOf';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { useResultsTold } from '@/components/useResultsTold';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { Refresh } from '@/core/Refresh';
import { parse } from '@/core/record';
import { ViewGroup } from '@/features/group-page';
import { showPage } from '@/navigation/RouteGenerator';
import styles from './GroupDirectory.module.css';
import { GroupListUi } from './GroupListUi';
import { offerJoinedCard } from './joining/offerJoinedCard';
import { asksForMore, joinStepText, useJoining } from './joining/useJoining';
import { LoadGroups } from './LoadGroups';

export type GroupOrder = Arguments<typeof sites.keys>['sortBy'];

/** Raised when the member comes back from a search, where they may have joined groups. */
export const directoryRefresh = new Refresh();

const orders = (): [GroupOrder, string][] => [
  ['relevance', label('app_str_sort_relevance', 'Relevance')],
  ['popular', label('app_str_sort_popular', 'Popular')],
  ['AtoZ', label('app_str_sort_a_z', 'A-Z')],
  ['ZtoA', label('app_str_sort_z_a', 'Z-A')],
];

const idOf = ({ id }: GroupingListData) => id;
/** Reads the first page of all groups, as it was last loaded. */
const readStoredGroups = async () => parse(await Pref.getString(Pref.groupListData), getAllSitesModel)?.data ?? [];

interface GroupDirectoryProps {
  /** Lists the groups with this in their names; without it, all. */
  searchText?: string;
  sortBy: GroupOrder;
  onSort: (order: GroupOrder) => void;
}

/** The club's groups, each with a button to join it. */
export function GroupDirectory({ searchText = '', sortBy, onSort }: GroupDirectoryProps) {
  const isWhole = searchText === '';
  const sortPart = useRef<HTMLDivElement>(null);
  const loadPage = async (page: number) => {
    const reply = await ask(sites, { searchText, sortBy, page });
    if (isWhole && page === 1) void Pref.setString(Pref.groupListData, JSON.stringify(reply));
    return { items: reply.data, more: hasMore(reply.loadMore), total: reply.total };
  };
  // The stored groups have the usual order. Another one has to be loaded first.
  const stored = isWhole && sortBy === 'popular' ? readStoredGroups : undefined;
  const list = usePagedList({ searchText, sortBy }, loadPage, idOf, stored);
  useResultsTold(searchText, list);
  const { items, isFirstLoad, isLoading, failure, reload } = list;
  useEffect(() => (isWhole ? directoryRefresh.subscribe(() => void reload()) : undefined), [isWhole, reload]);
  const isEmpty = items.length === 0 && !isFirstLoad && !isLoading && failure === null;
  const draw = useCallback(
    (group: GroupingListData) => <GroupRow group={group} bringsCard={isWhole} reload={reload} />,
    [isWhole, reload],
  );
  function sort(order: GroupOrder): void {
    scrollerOf(sortPart.current!)!.scrollTop = 0;
    onSort(order);
  }
  return (
    <>
      {!isEmpty && (
        <div ref={sortPart} className={styles.sort}>
          <SortBar
            text={label('app_str_marketplace_sort_by', 'Sort by')}
            orders={orders()}
            chosen={sortBy}
            onChoose={sort}
          />
        </div>
      )}
      <PaginationListing
        list={list}
        placeholder={<LoadGroups />}
        empty={
          <NoDataFound
            text={label('app_str_no_group_found', 'No group found')}
            hint={
              isWhole
                ? label('app_str_all_groups_hint', 'All groups of the club appear here.')
                : label('app_str_group_search_hint', 'The search looks through the names of groups.')
            }
          />
        }
      >
        {draw}
      </PaginationListing>
    </>
  );
}

interface GroupRowProps {
  group: GroupingListData;
  /** Whether joining the group ends with the card for new members. */
  bringsCard: boolean;
  /** Called when the member has joined the group, and when they come back from its page. */
  reload: () => void;
}

function GroupRow({ group, bringsCard, reload }: GroupRowProps) {
  // With `act`, the screen is covered until the card comes.
  const { step, take } = useJoining(group, bringsCard ? act : undefined);
  const open = () => showPage(<ViewGroup groupId={group.id} />, { callback: reload });

  async function join(): Promise<void> {
    const outcome = await take();
    if (outcome !== 'joined') return;
    if (bringsCard && !asksForMore(group)) await offerJoinedCard(group.id, group.name);
    // If the group has become private since the list was loaded, this was only a request.
    reload();
  }
  return (
    <GroupListUi
      group={group}
      actionText={step ? joinStepText(step) : label('app_str_visit_group', 'Visit')}
      onAction={step ? join : open}
      onOpen={open}
    />
  );
}
