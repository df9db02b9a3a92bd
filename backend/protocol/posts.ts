/*
 * Declares the requests that list, write, change, like and report posts, of members as well as
 * groups.
 */
import { older, post } from './notation';

/**
 * JPEG files in parts that are all named `images[]`; a post without pictures has none.
 */
const PICTURES = '@images[]:image/jpeg';
const CONTENT = 'title category content city= external_link';

/**
 * `getAllGroupingPosts` and `getNewestGroupPosts` differ in nothing but `limit`, so the text "500"
 * or "20" decides which one a request is. New posts go to `storePost` and edited ones to
 * `updatePost`, which also takes a JSON request that changes the status. A new post of a member
 * sends `post_id` empty, and one in a group sends `site_id` and `post_type=2` instead.
 */
export const protocol = [
  older.post('getAllPosts', 'getAllPosts', 'type=business_user user_id limit page timestamp= isMyVillage'),
  older.post('getAllGroupingPosts', 'getAllPosts', 'type=business_user site_id limit=500 page=1'),
  older.post('getNewestGroupPosts', 'getAllPosts', 'type=business_user site_id limit=20 page=1'),
  older.post('getPinnedPosts', 'getAllPinnedPosts', 'type=business_user user_id='),
  post('postDetails', 'postDetails', 'post_id'),
  post('deletePost', 'deletePost', 'post_id'),
  post('updatePost', 'updatePost', 'post_id category status=active|inactive reason post_type=2 site_id'),
  older.post('likePost', 'likePost', 'post_id'),
  post('getLikedUsers', 'getLikedUsers', 'post_id page# limit=20'),
  older.post('getReasonsByEntityType', 'getReasonsByEntityType', 'type=Post'),
  older.post('reportPost', 'reportPost', 'post_id reason_id[] comment asset_type_id'),

  older.get('getCategoryAndModKeywords', 'getCategoryAndModKeywords'),
  post('groupPrivacyList', 'groupPrivacyList', 'site_id'),
  older.form(
    'uploadNewPost',
    'storePost',
    `post_id= ${PICTURES} ${CONTENT} group_post_privacy=0 delete_images=true|false @document?`,
  ),
  older.form(
    'uploadEditedPost',
    'updatePost',
    `post_id ${PICTURES} ${CONTENT} group_post_privacy taggedUserIds[] delete_images=true|false`,
  ),
  older.form(
    'uploadNewGroupPost',
    'storePost',
    `site_id post_type=2 ${PICTURES} ${CONTENT} source=myself status=draft|active taggedUserIds[] group_post_privacy
     delete_images=true|false @document?`,
  ),
  older.form(
    'updateGroupPostWithDoc',
    'updatePost',
    `post_id ${PICTURES} ${CONTENT} group_post_privacy taggedUserIds[] delete_images=true|false document=? @document?
     delete_document=true|false`,
  ),
];
