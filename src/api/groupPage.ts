import { hasMoreUnlessZero } from '@/core/hasMoreUnlessZero';
import { bit, numberOf, type Read, record, recordOrEmpty, rows, textOf, texts } from '@/core/record';
import { allRows } from './allRows';
import { ask } from './ask';
import { isMemberOf } from './groups';
import { fixed, type Kind, keys, number, type Scalar } from './keys';
import { commonResponse, post, read, replyWith } from './operation';
import { keepPosts, postList } from './posts';

const business = recordOrEmpty(texts('id', 'name'));

// Members
const siteMember = record({
  ...texts('id', 'name', 'profile_url', 'created_date'),
  singlebusiness: business,
  /** "Creator", "Manager" or whatever else the group's roles are. */
  ...texts('role_id', 'role_name'),
  ...texts('designation_id', 'designation_name', 'custom_designation_name', 'group_designation_id'),
});
export type SiteMember = Read<typeof siteMember>;

const siteMembersData = record({
  creator: rows(siteMember),
  managements: rows(siteMember),
  /** A page of all other members. */
  members: rows(siteMember),
  /** How many people wait to be let in; 0 for members who don't decide that. */
  totalPendingRequest: (count: unknown) => numberOf(count),
});
export type SiteMembersData = Read<typeof siteMembersData>;
/** Reads a page of a group's members, from a reply or from the copy stored on the device. */
export const siteMembersModel = replyWith(siteMembersData);
export const siteMembers = read('siteMembers', keys('site_id page'), { reply: siteMembersModel });
export const searchSiteMembers = read(
  'siteMembers',
  keys('site_id', { with_member: fixed('1') }, 'searchText', { page: number }),
  { reply: siteMembersModel },
);

const suggestData = record(texts('id', 'name', 'profile_pic', 'profile_url'));
/** A member to pick or to tag. */
export type SuggestData = Read<typeof suggestData>;
export const suggestSiteMembers = read('suggestSiteMembers', keys('site_id searchText'), {
  reply: replyWith(rows(suggestData)),
});

export const removeGroupMember = post('removeGroupMember', keys('site_id user_id reason'), {
  again: { isDone: async ({ site_id, user_id }) => !(await isMemberOf(site_id, user_id)) },
  reply: commonResponse,
});
export const sendMessage = post('sendMessage', keys('message user_id'), { again: 'unclear', reply: commonResponse });

const siteRolesData = record(
  texts('id', 'name', 'slug', 'created_at', 'updated_at', 'guard_name', 'type', 'is_default', 'description'),
);
export type SiteRolesData = Read<typeof siteRolesData>;
export const siteRoles = read('siteRoles', keys('site_id'), { reply: replyWith(rows(siteRolesData)) });

const designationData = record(texts('id', 'name', 'language_key', 'type'));
export type DesignationData = Read<typeof designationData>;
export const designationList = read('designationList', keys('site_id'), { reply: replyWith(rows(designationData)) });

// Join requests, for those who decide on them
/** One of the groups that somebody who asks to join belongs to already. */
const associatedGroups = record(texts('id', 'name', 'logo', 'totalMembers'));
const pendingMember = record({
  /** `id` is the member's, `request_id` that of their request. */
  ...texts('id', 'request_id', 'name', 'profile_pic', 'profile_url', 'phone', 'location_id', 'application_id'),
  ...texts('is_user_verified', 'created_date', 'dynamic_field_value'),
  location: recordOrEmpty(texts('id', 'city', 'state', 'pincode')),
  singlebusiness: business,
  /** The document that the person has uploaded; its address is empty if there is none. */
  group_document: recordOrEmpty(texts('front_full_url')),
  associated_groups: rows(associatedGroups),
});
/** Somebody who asks to join a group. */
export type PendingMember = Read<typeof pendingMember>;
const pendingMemberRes = replyWith(rows(pendingMember));
export const pendingJoinMembers = read('pendingJoinMembers', keys('site_id page'), { reply: pendingMemberRes });
/**
 * A value that isn't sent: the request has an id of its own. The group's id only helps to find out whether the person
 * is a member by now.
 */
const unsent: Kind<Scalar> = { isUnsent: true };
export const acceptInvitation = post(
  'acceptInvitation',
  keys({ accept_by: fixed('admin') }, 'id user_id', { site_id: unsent }),
  { again: { isDone: ({ site_id, user_id }) => isMemberOf(site_id, user_id) }, reply: commonResponse },
);
export const cancelRequest = post(
  'joinOrLeaveSite',
  keys({ by: fixed('admin') }, 'site_id user_id', { type: fixed('cancel') }, 'reason'),
  {
    again: {
      // Somebody else may have let them in meanwhile: then they don't wait any more, either.
      isDone: async ({ site_id, user_id }) =>
        !(await isWaiting(site_id, user_id)) && !(await isMemberOf(site_id, user_id)),
    },
    reply: commonResponse,
  },
);
async function isWaiting(site_id: Scalar, user_id: Scalar): Promise<boolean> {
  const waiting = await allRows(async (page) => {
    const { data, loadMore } = await ask(pendingJoinMembers, { site_id, page });
    return { data, loadMore: bit(hasMoreUnlessZero(loadMore)) };
  });
  return waiting.some(({ id }) => id === textOf(user_id));
}

/** The posts of a group that wait for an administrator. */
export const getAllPosts = read(
  'getAllPosts',
  keys({ status: fixed('draft') }, 'site_id', { type: fixed('business_user') }),
  { reply: postList, keep: keepPosts },
);
