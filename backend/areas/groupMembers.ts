/*
 * Answers requests about the people of a group: member lists and searches, roles, designations,
 * removal, and messages from one member to another. Whatever concerns a group goes through
 * onGroup, which finds the group before the handler runs; a message only needs its addressee.
 * Lists and suggestions share one path: stored belongings become full records, which are then
 * filtered by name, sorted and paged. Removal replaces the group's list of members, so later
 * requests see the change.
 */
import { type Handlers, ok, page, type Received, refuse, said } from '../call';
import { chatSeed } from '../data/chat';
import { type Belonging, type Group, isRunBy, roleOf } from '../data/groups';
import { membersSeed, userRecord } from '../data/members';
import { text } from '../values';
import { dayOf } from './groupPage';
import { onGroup } from './groups';

/**
 * Ids follow the position, so the creator has role 1 and a plain member role 3. The names must be
 * those that roleOf returns, since memberRecord looks them up without a fallback.
 */
const ROLES = ['Creator', 'Manager', 'Member'].map((name, index) => ({
  id: 1 + index,
  name,
  slug: name.toLowerCase(),
  created_at: '2021-01-05T08:00:00.000000Z',
  updated_at: '2021-01-05T08:00:00.000000Z',
  deleted_at: null,
  guard_name: 'web',
  type: 'group',
  is_default: '1',
  description: '',
}));

/** Designations that groups can give to their members. */
const DESIGNATIONS = ['President', 'Parent', 'Teacher'].map((name, index) => ({
  id: 11 + index,
  name,
  language_key: `app_str_${name.toLowerCase()}`,
  type: 'group',
}));

function memberRecord(received: Received, group: Group, belonging: Belonging) {
  const role_name = roleOf(group, belonging);
  const { designation = null } = belonging;
  const known = DESIGNATIONS.find(({ name }) => name === designation);
  return {
    ...userRecord(received, belonging.member)!,
    role_id: ROLES.find(({ name }) => name === role_name)!.id,
    role_name,
    designation_id: known?.id ?? (designation && 0),
    designation_name: known?.name ?? null,
    custom_designation_name: known ? null : designation,
    group_designation_id: null,
    created_date: dayOf(belonging.since),
  };
}

/** Returns the members whose names contain the searched text, sorted by name. */
function found(received: Received, group: Group) {
  // An empty search keeps everybody, because every name includes the empty string.
  const words = text(received.values.searchText).toLowerCase().trim();
  return group.members
    .map((one) => memberRecord(received, group, one))
    .filter(({ name }) => name.toLowerCase().includes(words))
    .toSorted((a, b) => a.name.localeCompare(b.name));
}

/** Returns ten members at a time. Those who run the group come with every page. */
const members = onGroup((group, received) => {
  const people = found(received, group);
  const inRole = (role: string) => people.filter(({ role_name }) => role_name === role);
  // Only plain members are paged, and the counts in the reply are theirs alone. The search narrows
  // the creator and managers too.
  const { items, ...counts } = page(inRole('Member'), received.values.page);
  // Others get 0 even if requests are waiting.
  const totalPendingRequest = isRunBy(group, received.member!) ? group.requests.length : 0;
  return ok(
    { creator: inRole('Creator'), managements: inRole('Manager'), members: items, totalPendingRequest },
    counts,
  );
});

export const handlers: Handlers = {
  siteMembers: members,
  searchSiteMembers: members,
  suggestSiteMembers: onGroup((group, received) =>
    ok(
      page(found(received, group), 1).items.map(({ id, name, profile_pic, profile_url }) => ({
        id,
        name,
        profile_pic,
        profile_url,
      })),
    ),
  ),
  siteRoles: onGroup(() => ok(ROLES)),
  designationList: onGroup(() => ok(DESIGNATIONS)),

  removeGroupMember: onGroup((group, { member, values }) => {
    // The id is compared strictly with stored numbers. Text that isn't a number becomes NaN,
    // matches nobody and ends in the refusal for those who have left.
    const id = Number(values.user_id);
    if (group.creator !== member!.id) return refuse('Only the group’s creator can remove members.');
    if (group.creator === id) return refuse('The group’s creator can’t be removed.');
    // An unchanged length shows that nobody matched, so the group stays as it was.
    const others = group.members.filter((one) => one.member !== id);
    if (others.length === group.members.length) return refuse('They have left the group already.');
    group.members = others;
    return said('They have been removed from the group.');
  }),

  sendMessage({ store, member, values }) {
    const addressee = store.of(membersSeed).byId(values.user_id);
    if (!addressee) return refuse('This member is no longer there.');
    // The addressee's own list of blocked members decides, and it must be checked before the
    // message is written.
    if (addressee.blocked.includes(member!.id)) return refuse('This member takes no messages from you.');
    store.of(chatSeed).write(member!.id, addressee.id, text(values.message));
    return said(`${addressee.name} gets your message.`);
  },
};
