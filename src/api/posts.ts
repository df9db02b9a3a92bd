import { json, list, looseFields, optional, type Read, record } from '../core/record';
import { fixed, keys, post, replyWith } from './operation';

const author = record(looseFields('id', 'name', 'profile_url'));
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

/** Of the older layer. */
export const getAllPosts = post(
  '/api/getAllPosts',
  { type: fixed('business_user'), ...keys('user_id', 'limit', 'page'), timestamp: fixed(''), ...keys('isMyVillage') },
  { reply: replyWith(optional(list(postRecord))) },
);
