import { json, list, looseFields, type Read, record, rows } from '@/core/record';
import { fileIfAny, fileOrEmpty, fixed, type Kind, keys, nested, number, oneOf, repeatedJpegs, texts } from './keys';
import { olderGet, olderPost, olderUpload, post, replyWith } from './operation';

const member = record(looseFields('id', 'name', 'profile_url'));
/** Somebody who has left the club is missing; their posts stay. */
const author: typeof member = (value, at) => member(value ?? {}, at);
export const postRecord = record({
  id: looseFields('id').id,
  user: author,
  ...looseFields('category', 'created_at_diff', 'content'),
  images: list(record(looseFields('full_url'))),
  documents: list(record(looseFields('url', 'full_url'))),
  ...looseFields(
    'external_link',
    'likes_count',
    'is_like_by_user',
    'share_count',
    'views_count',
    'comments_count',
    'business_id',
    'business_name',
    'city',
  ),
  tag: json,
  ...looseFields('group_post_privacy'),
});
export type Post = Read<typeof postRecord>;

// Lists
export const getAllPosts = olderPost(
  '/api/getAllPosts',
  keys({ type: fixed('business_user') }, 'user_id limit page', { timestamp: fixed('') }, 'isMyVillage'),
  { reply: replyWith(rows(postRecord)) },
);
export const getPinnedPosts = olderPost(
  '/api/getAllPinnedPosts',
  keys({ type: fixed('business_user'), user_id: fixed('') }),
);
/** A group's posts, all at once. */
export const getAllGroupingPosts = olderPost(
  '/api/getAllPosts',
  keys({ type: fixed('business_user') }, 'site_id', { limit: fixed('500'), page: fixed('1') }),
);

// One post
export const postDetails = post('postDetails', keys('post_id'));
export const likePost = olderPost('/api/likePost', keys('post_id'));
export const getLikedUsers = post('getLikedUsers', keys('post_id', { page: number, limit: fixed('20') }));
export const deletePost = post('deletePost', keys('post_id'));
/** An administrator accepts ("active") or rejects a post that waits in a group. */
export const updatePost = post(
  'updatePost',
  keys('post_id category', { status: oneOf('active', 'inactive') }, 'reason', { post_type: fixed('2') }, 'site_id'),
);
export const getReasonsByEntityType = olderPost('/api/getReasonsByEntityType', keys({ type: fixed('Post') }));
export const reportPost = olderPost('/api/reportPost', keys('post_id', { reason_id: nested }, 'comment asset_type_id'));

// Writing
export const getCategoryAndModKeywords = olderGet('/api/getCategoryAndModKeywords', keys({ '': fixed('') }));
export const groupPrivacyList = post('groupPrivacyList', keys('site_id'));

/** The form holds all of the post's pictures; one without any drops those that the post had. */
const deleteImages: Kind<never> = { from: ({ images }) => String((images as File[]).length === 0) };
const deleteDocument: Kind<never> = { from: ({ document }) => String(!document) };
const content = keys({ images: repeatedJpegs }, 'title category content', { city: fixed('') }, 'external_link');
const document = keys({ delete_images: deleteImages, document: fileIfAny });

/** To everybody. */
export const uploadNewPost = olderUpload(
  '/api/storePost',
  keys({ post_id: fixed('') }, content, { group_post_privacy: fixed('0') }, document),
);
export const uploadNewGroupPost = olderUpload(
  '/api/storePost',
  keys(
    'site_id',
    { post_type: fixed('2') },
    content,
    { source: fixed('myself'), status: oneOf('draft', 'active'), taggedUserIds: texts },
    'group_post_privacy',
    document,
  ),
);
/** Leaves the post's document as it is. */
export const uploadEditedPost = olderUpload(
  '/api/updatePost',
  keys('post_id', content, 'group_post_privacy', { taggedUserIds: texts, delete_images: deleteImages }),
);
export const updateGroupPostWithDoc = olderUpload(
  '/api/updatePost',
  keys('post_id', content, 'group_post_privacy', {
    taggedUserIds: texts,
    delete_images: deleteImages,
    document: fileOrEmpty,
    delete_document: deleteDocument,
  }),
);
