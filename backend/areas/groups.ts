/*
 * Lists groups, searches them and gives the record that stands for a group in lists. It also
 * supplies onGroup, the common entry for handlers about a single group: it finds the group for the
 * asking member and passes it on, or refuses. The directory shows approved groups to everybody,
 * while the lists of one member's groups depend on what the asking member may see. Both are paged
 * before records are made, so only the groups shown are converted.
 */
import { type Handlers, ok, page, type Received, type Reply, refuse } from '../call';
import { type Group, groupCategories, groupsSeed, isAmong } from '../data/groups';
import { userRecord } from '../data/members';

type Order = (a: Group, b: Group) => number;
const byName: Order = (a, b) => a.name.localeCompare(b.name);
/**
 * The keys are the values that the app sends as sortBy.
 */
const orders: Record<string, Order> = {
  // Newest first. Comparing the times as text follows the calendar only while all of them have the
  // same ISO form.
  relevance: (a, b) => b.created.localeCompare(a.created),
  popular: (a, b) => b.members.length - a.members.length,
  AtoZ: byName,
  ZtoA: (a, b) => byName(b, a),
};

/** Returns a handler for requests about a group. It refuses if the group is gone. */
export const onGroup = (answer: (group: Group, received: Received) => Reply) => (received: Received) => {
  // Some requests name the group id and others site_id. If both are sent, site_id wins.
  const { id, site_id = id } = received.values;
  // The search takes the member into account, so a group that they may not see is refused like one
  // that doesn't exist.
  const group = received.store.of(groupsSeed).find(site_id, received.member!);
  return group ? answer(group, received) : refuse('This group is no longer there.');
};

/** Returns a group as lists have it for the member who asks. */
export function groupRecord(received: Received, group: Group) {
  const { origin, member } = received;
  // The group stores its category by name. That name must be in groupCategories, otherwise reading
  // its id below throws.
  const category = groupCategories.find(({ name }) => name === group.category)!;
  const creator = userRecord(received, group.creator);
  return {
    id: group.id,
    name: group.name,
    description: group.description,
    logo: group.logo && origin + group.logo,
    created_by: creator && { id: creator.id, name: creator.name, profile_url: creator.profile_url },
    created_at: group.created,
    visibility: group.visibility,
    asset_type_id: category.id,
    is_enable_request: group.takesRequests,
    is_security_code: Number(group.wantsCode),
    dynamic_field_label: group.question,
    is_user_document_required: Number(group.wantsDocument),
    is_joined_user: Number(isAmong(group.members, member!)),
    is_joined_request: Number(isAmong(group.requests, member!)),
    totalMembers: group.members.length,
    asset_type: category,
  };
}

/** Returns one page of the groups that a member has created, and one of those that they have joined. */
function groupsOf(received: Received, id: number) {
  const { store, member, values } = received;
  // Groups are first narrowed to those with this member in them, so a created group is listed only
  // while its creator also belongs to it.
  const isTheirs = ({ creator }: Group) => creator === id;
  // What may be seen depends on the member who asks, not on the one whose groups are listed.
  const groups = store
    .of(groupsSeed)
    .seenBy(member!)
    .filter(({ members }) => members.some((one) => one.member === id));
  // One page number drives both lists. The total covers both together, and loadMore stays set
  // while either has more to give.
  const made = page(groups.filter(isTheirs), values.page);
  const joined = page(
    groups.filter((group) => !isTheirs(group)),
    values.page,
  );
  const records = (items: Group[]) => items.map((group) => groupRecord(received, group));
  return ok(
    { yourGroup: records(made.items), joinedGroups: records(joined.items) },
    { total: groups.length, loadMore: made.loadMore || joined.loadMore },
  );
}

export const handlers: Handlers = {
  sites(received) {
    const { searchText, sortBy, page: number } = received.values;
    const words = String(searchText).toLowerCase().trim();
    // Filtering and sorting come before paging, so the order and the counts hold for the whole
    // result.
    const found = received.store
      .of(groupsSeed)
      .groups.filter(({ isApproved, name }) => isApproved && name.toLowerCase().includes(words))
      .toSorted(orders[String(sortBy)]);
    const { items, ...counts } = page(found, number);
    return ok(
      items.map((group) => groupRecord(received, group)),
      counts,
    );
  },

  myGroupLists2: (received) => groupsOf(received, received.member!.id),
  // Another member's id comes from the request and has to be a number for the strict comparisons
  // in groupsOf.
  myGroupListsFromVisitors: (received) => groupsOf(received, Number(received.values.user_id)),

  getSubAssetByAsset: () => ok(groupCategories),
};
