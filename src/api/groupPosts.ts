/*
 * Sends a member's new post to a group, and the creator's decision on a waiting post. Each
 * operation has its own way to find out whether an earlier try arrived: the new post is looked up
 * among the group's waiting and newest posts, a decision by whether its post has left the waiting
 * list. Both read that list through `waitingIn`.
 */
import { textOf } from '@/core/record';
import { byNewId } from './again';
import { ask } from './ask';
import { getAllPosts as getWaitingPosts } from './groupPage';
import { getSite } from './groups';
import type { Scalar } from './keys';
import { fixed, keys, oneOf, texts } from './keys';
import { commonResponse, olderUpload, post } from './operation';
import { contentKeys, documentKeys, getNewestGroupPosts, idsOfOwn } from './posts';

const waitingIn = async (site_id: Scalar) => (await ask(getWaitingPosts, { site_id })).data;

export const uploadNewGroupPost = olderUpload(
  '/api/storePost',
  keys(
    'site_id',
    { post_type: fixed('2') },
    contentKeys,
    { source: fixed('myself'), status: oneOf('draft', 'active'), taggedUserIds: texts },
    'group_post_privacy',
    documentKeys,
  ),
  {
    about: ['site_id'],
    again: ({ site_id, status, content }) =>
      byNewId(async () => {
        // A draft may wait whatever the group's settings, so `getSite` is asked only for other
        // posts.
        const findWaiting = async () => {
          const mayWait = status === 'draft' || (await ask(getSite, { id: site_id })).data.is_post_moderate;
          // Only the group's creator may see the waiting posts. For all others this fails, and nothing tells about the
          // post.
          return mayWait ? waitingIn(site_id) : [];
        };
        const [waiting, { data }] = await Promise.all([findWaiting(), ask(getNewestGroupPosts, { site_id })]);
        return idsOfOwn([...waiting, ...data], content);
      }),
    reply: commonResponse,
  },
);

/** Accepts ("active") or rejects ("inactive") a post that waits for the group's creator. */
export const updatePost = post(
  'updatePost',
  keys('post_id category', { status: oneOf('active', 'inactive') }, 'reason', { post_type: fixed('2') }, 'site_id'),
  {
    again: {
      // Either decision takes the post off the list, so this doesn't tell "active" from
      // "inactive". `textOf` lets a numeric `post_id` match the ids.
      isDone: async ({ post_id, site_id }) => !(await waitingIn(site_id)).some(({ id }) => id === textOf(post_id)),
    },
    reply: commonResponse,
  },
);
