import { fixed, keys, number } from './keys';
import { post } from './operation';
import { postList } from './posts';

// Join requests, for administrators
export const pendingJoinMembers = post('pendingJoinMembers', keys('site_id page'));
export const acceptInvitation = post('acceptInvitation', keys({ accept_by: fixed('admin') }, 'id user_id'));
export const cancelRequest = post(
  'joinOrLeaveSite',
  keys({ by: fixed('admin') }, 'site_id user_id', { type: fixed('cancel') }, 'reason'),
);

// Members
export const siteMembers = post('siteMembers', keys('site_id page'));
export const searchSiteMembers = post(
  'siteMembers',
  keys('site_id', { with_member: fixed('1') }, 'searchText', { page: number }),
);
export const suggestSiteMembers = post('suggestSiteMembers', keys('site_id searchText'));
export const removeGroupMember = post('removeGroupMember', keys('site_id user_id reason'));
export const sendMessage = post('sendMessage', keys('message user_id'));
export const siteRoles = post('siteRoles', keys('site_id'));
export const designationList = post('designationList', keys('site_id'));

/** The posts of a group that wait for an administrator. */
export const getAllPosts = post(
  'getAllPosts',
  keys({ status: fixed('draft') }, 'site_id', { type: fixed('business_user') }),
  { reply: postList },
);
