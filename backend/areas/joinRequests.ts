/*
 * Shows the requests to join a group to those who run it, and lets them accept or decline. Both
 * answers go through `decide`, which checks the right to decide, takes the request off the group's
 * list and leaves the rest to a callback. Accepting then turns the request into a membership,
 * while declining keeps nothing of it.
 */
import { type Handlers, ok, page, type Received, type Reply, refuse, said } from '../call';
import { type Belonging, type Group, groupsSeed, isAmong, isRunBy } from '../data/groups';
import { membersSeed, userRecord } from '../data/members';
import { dayOf } from './groupPage';
import { onGroup } from './groups';

const NOT_YOURS = 'Only the group’s creator and managers decide who joins.';

/** Returns an id made of the group's and the member's: nobody has two requests for a group at a time. */
const requestId = ({ id }: Group, { member }: Belonging) => id * 100_000 + member;

/**
 * `associated_groups` looks at `members` alone, so a group that the person has merely asked to
 * join isn't among them.
 */
function requestRecord(received: Received, group: Group, request: Belonging) {
  const { store, origin } = received;
  const member = store.of(membersSeed).byId(request.member)!;
  const { is_user_verified, phone, location_id, city, state, pincode } = member;
  return {
    ...userRecord(received, member.id)!,
    is_user_verified,
    phone,
    location_id,
    application_id: 2,
    request_id: requestId(group, request),
    created_date: dayOf(request.since),
    dynamic_field_value: request.answer ?? '',
    group_document: request.document ? { front_full_url: origin + request.document } : '',
    location: { id: location_id, city, state, pincode },
    associated_groups: store
      .of(groupsSeed)
      .groups.filter(({ isApproved, members }) => isApproved && isAmong(members, member))
      .map(({ id, name, logo, members }) => ({ id, name, logo: logo && origin + logo, totalMembers: members.length })),
  };
}

/** Removes a member's request to join, and calls `then` to accept or reject it. */
function decide(group: Group | undefined, { member, values }: Received, then: (request: Belonging) => Reply): Reply {
  // An unknown group skips this check and is refused two lines below, together with a missing
  // request.
  if (group && !isRunBy(group, member!)) return refuse(NOT_YOURS);
  const request = group?.requests.find((one) => one.member === Number(values.user_id));
  if (!group || !request) return refuse('This request is no longer there.');
  // The request goes before `then` runs, so it can't be answered twice.
  group.requests = group.requests.filter((one) => one !== request);
  return then(request);
}

export const handlers: Handlers = {
  /** Returns the requests to join, newest first. */
  pendingJoinMembers: onGroup((group, received) => {
    if (!isRunBy(group, received.member!)) return refuse(NOT_YOURS);
    // `join` adds requests at the end, so the newest are last in the store. `toReversed` makes a
    // copy and leaves that order alone.
    const { items, total, loadMore } = page(group.requests.toReversed(), received.values.page);
    return ok(
      items.map((request) => requestRecord(received, group, request)),
      // In this list, any `loadMore` but 0 means that there are more.
      { total, loadMore: loadMore && total },
    );
  }),

  acceptInvitation(received) {
    const { store, values } = received;
    // The request names no group, so the group is found by the combined id: group 3 and member 42
    // give 300042.
    const isMeant = (group: Group) => group.requests.some((one) => requestId(group, one) === Number(values.id));
    const group = store.of(groupsSeed).groups.find(isMeant);
    return decide(group, received, (request) => {
      // The answer and the document stay with the member, but `since` now becomes the day of
      // joining. `decide` calls this only if there is a group, so `group!` holds.
      group!.members.push({ ...request, since: new Date().toISOString() });
      return said(`${store.of(membersSeed).byId(request.member)!.name} is a member now.`);
    });
  },

  cancelRequest: onGroup((group, received) => decide(group, received, () => said('The request has been declined.'))),
};
