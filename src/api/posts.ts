import { globals } from '@/core/globals';
import { latestOf } from '@/core/latest';
import { isOn, list, numberOf, type Read, record, recordOrEmpty, rows, text, texts as textFields } from '@/core/record';
import { byNewId } from './again';
import { ask, isGone } from './ask';
import { isSameText } from './isSameText';
import type { Scalar } from './keys';
import { fileIfAny, fileOrEmpty, fixed, type Kind, keys, nested, number, repeatedJpegs, texts, wanted } from './keys';
import { commonResponse, olderGet, olderPost, olderRead, olderUpload, post, read, replyWith } from './operation';
import { getReasonsByEntityTypeGroup } from './reports';

const count = (value: unknown) => numberOf(value);

const userFields = {
  ...textFields('id', 'name', 'profile_pic', 'profile_url'),
  singlebusiness: recordOrEmpty(
    textFields('id', 'name', 'user_id', 'business_slug', 'business_logo', 'categories', 'business_logo_url'),
  ),
};
const user = record(userFields);
/** Somebody with their business, whose fields are empty where there is none. */
export type User = Read<typeof user>;

/** Reads a post, from a reply or from the copies stored on the device. */
export const postRecord = record({
  ...textFields('id', 'category', 'created_at_diff', 'content', 'external_link', 'share_count', 'views_count'),
  ...textFields('business_id', 'business_name', 'city', 'group_post_privacy'),
  /** Has no id and no name once the author has left the club. */
  user: recordOrEmpty(textFields('id', 'name', 'profile_url')),
  images: list(record(textFields('full_url'))),
  /** Each `url` begins with "post/document/". */
  documents: list(record(textFields('url', 'full_url'))),
  likes_count: count,
  is_like_by_user: isOn,
  comments_count: count,
  /** The members of a group who are named with the post. */
  tag: rows(record({ user })),
});
export type Post = Read<typeof postRecord>;

/** The newest values of all posts. Every reply with posts updates them, so that all lists show the same. */
export const latestPosts = latestOf<Post>();
export const keepPosts = async ({ data }: { data: readonly Post[] }, asked: number): Promise<void> =>
  latestPosts.keep(data, asked);

// Lists
export const postList = replyWith(rows(postRecord));
export const getAllPosts = olderRead(
  '/api/getAllPosts',
  keys({ type: fixed('business_user') }, 'user_id limit page', { timestamp: fixed('') }, 'isMyVillage'),
  { reply: postList, keep: keepPosts },
);
export const getPinnedPosts = olderRead(
  '/api/getAllPinnedPosts',
  keys({ type: fixed('business_user'), user_id: fixed('') }),
  { reply: postList, keep: keepPosts },
);
/** A group's posts, all at once. */
export const getAllGroupingPosts = olderRead(
  '/api/getAllPosts',
  keys({ type: fixed('business_user') }, 'site_id', { limit: fixed('500'), page: fixed('1') }),
  { reply: postList, keep: keepPosts },
);
/** A group's newest posts, to look for one that was just sent. */
export const getNewestGroupPosts = olderRead(
  '/api/getAllPosts',
  keys({ type: fixed('business_user') }, 'site_id', { limit: fixed('20'), page: fixed('1') }),
  { reply: postList, keep: keepPosts },
);

// One post
const onePost = replyWith(postRecord);
export const postDetails = read('postDetails', keys('post_id'), {
  reply: onePost,
  keep: ({ data }: { data: Post }, asked: number) => keepPosts({ data: [data] }, asked),
});
/** Likes the post, or takes the like back if there is one. */
export const likePost = olderPost('/api/likePost', keys('post_id', { isLiked: wanted }), {
  again: { isDone: async ({ post_id, isLiked }) => (await isLikedNow(post_id)) === isLiked },
  reply: commonResponse,
});
const isLikedNow = async (post_id: Scalar): Promise<boolean> =>
  (await ask(postDetails, { post_id })).data.is_like_by_user;
export const deletePost = post('deletePost', keys('post_id'), {
  again: { isDone: (post) => isGone(ask(postDetails, post)) },
  reply: commonResponse,
});
export const getReasonsByEntityType = olderRead('/api/getReasonsByEntityType', keys({ type: fixed('Post') }), {
  reply: getReasonsByEntityTypeGroup.reply,
});
export const reportPost = olderPost(
  '/api/reportPost',
  keys('post_id', { reason_id: nested }, 'comment asset_type_id'),
  { again: 'unclear', reply: commonResponse },
);

/** The `user` has no id and no name once they have left the club. */
const likedData = record({ ...textFields('id', 'user_id', 'post_id'), user: recordOrEmpty(userFields) });
export type LikedData = Read<typeof likedData>;
export const getLikedUsers = read('getLikedUsers', keys('post_id', { page: number, limit: fixed('20') }), {
  reply: replyWith(rows(likedData)),
});

// Writing
export const getCategoryAndModKeywords = olderGet('/api/getCategoryAndModKeywords', keys({ '': fixed('') }), {
  reply: replyWith(record({ categories: rows(text) })),
});
export const groupPrivacyList = read('groupPrivacyList', keys('site_id'), {
  reply: replyWith(rows(record(textFields('name', 'group_designation_id')))),
});

/** "true" if the form has no pictures, which deletes those that the post had. It always has all that shall stay. */
const deleteImages: Kind<never> = { from: ({ images }) => String((images as File[]).length === 0) };
const deleteDocument: Kind<never> = { from: ({ document }) => String(!document) };
export const contentKeys = keys(
  { images: repeatedJpegs },
  'title category content',
  { city: fixed('') },
  'external_link',
);
export const documentKeys = keys({ delete_images: deleteImages, document: fileIfAny });

/** Publishes a post for everybody. */
export const uploadNewPost = olderUpload(
  '/api/storePost',
  keys({ post_id: fixed('') }, contentKeys, { group_post_privacy: fixed('0') }, documentKeys),
  {
    about: [],
    again: ({ content }) =>
      byNewId(async () => {
        const newest = { user_id: globals.userID, limit: 20, page: 1, isMyVillage: '' };
        return idsOfOwn((await ask(getAllPosts, newest)).data, content);
      }),
    reply: commonResponse,
  },
);
/** Returns the ids of the member's own posts with this text. */
export const idsOfOwn = (posts: readonly Post[], content: Scalar): string[] =>
  posts.filter((post) => post.user.id === globals.userID && isSameText(post.content, content)).map(({ id }) => id);
/** Saves a post, but leaves its document as it is. */
export const uploadEditedPost = olderUpload(
  '/api/updatePost',
  keys('post_id', contentKeys, 'group_post_privacy', { taggedUserIds: texts, delete_images: deleteImages }),
  { again: 'harmless', reply: commonResponse },
);
export const updateGroupPostWithDoc = olderUpload(
  '/api/updatePost',
  keys('post_id', contentKeys, 'group_post_privacy', {
    taggedUserIds: texts,
    delete_images: deleteImages,
    document: fileOrEmpty,
    delete_document: deleteDocument,
  }),
  { again: 'harmless', reply: commonResponse },
);
