/*
 * Declares the requests of a group's own page: its drafts, invitation code, join requests, members
 * and roles.
 */
import { post } from './notation';

/**
 * `cancelRequest` uses the same path as a member who withdraws, and `by=admin` with a `user_id`
 * marks it as the admin's act. Likewise `with_member=1` and `searchText` set the search apart from
 * the plain list of `siteMembers`.
 */
export const protocol = [
  post('getSite', 'getSite', 'id'),
  post('getAllPosts', 'getAllPosts', 'status=draft site_id type=business_user'),
  post('generateInvitationCode', 'generateInvitationCode', 'id'),
  post('removeGroupRequest', 'removeGroupRequest', 'id reason'),

  // Join requests
  post('pendingJoinMembers', 'pendingJoinMembers', 'site_id page'),
  post('acceptInvitation', 'acceptInvitation', 'accept_by=admin id user_id'),
  post('cancelRequest', 'joinOrLeaveSite', 'by=admin site_id user_id type=cancel reason'),

  // Members
  post('siteMembers', 'siteMembers', 'site_id page'),
  post('searchSiteMembers', 'siteMembers', 'site_id with_member=1 searchText page#'),
  post('suggestSiteMembers', 'suggestSiteMembers', 'site_id searchText'),
  post('removeGroupMember', 'removeGroupMember', 'site_id user_id reason'),
  post('sendMessage', 'sendMessage', 'message user_id'),
  post('siteRoles', 'siteRoles', 'site_id'),
  post('designationList', 'designationList', 'site_id'),
];
