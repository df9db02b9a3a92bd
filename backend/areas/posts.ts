import { type Handlers, ok, page, type Received, type Reply, refuse, said } from '../call';
import { commentRecord } from '../data/comments';
import { type Group, groupsSeed, isAmong } from '../data/groups';
import { hasBlocked, userRecord } from '../data/members';
import { type Post, postRecord, postsSeed } from '../data/posts';
import { uploadsSeed } from '../files';
import { text } from '../values';

const GONE = 'This post is no longer there.';
const FOR_MEMBERS = 'This post is for the members of its group.';

const CATEGORIES = ['General', 'Events', 'Business', 'Help wanted', 'Nature', 'Health', 'Food', 'Sport'];

/** Designations in a group. A post can be meant for one of them. */
const DESIGNATIONS = [
  { name: 'Public', group_designation_id: '' },
  { name: 'Committee', group_designation_id: 21 },
  { name: 'Dyers', group_designation_id: 22 },
];

function postPage(received: Received, posts: Post[]): Reply {
  const { items, ...counts } = page(posts, received.values.page, Number(received.values.limit) || 10);
  return ok(
    items.map((post) => postRecord(received, post)),
    counts,
  );
}

const groupOf = ({ store, member }: Received, id: unknown): Group | null => store.of(groupsSeed).find(id, member!);

/**
 * Whether the member can see a post. Nobody sees posts of somebody who has blocked them. A group's posts are for its
 * members. One that waits for approval is only seen by its author and the group's creator.
 */
function isSeen(received: Received, { author, group: id, isWaiting }: Post): boolean {
  if (hasBlocked(received, author)) return false;
  if (id === null) return true;
  const group = groupOf(received, id);
  const { member } = received;
  if (!group || !isAmong(group.members, member!)) return false;
  return !isWaiting || [author, group.creator].includes(member!.id);
}

/** Returns one page of a group's posts, without those that wait for approval. */
function groupPostPage(received: Received): Reply {
  const group = groupOf(received, received.values.site_id);
  const posts = received.store
    .of(postsSeed)
    .groupPosts.filter((post) => post.group === group?.id && !post.isWaiting && isSeen(received, post));
  return postPage(received, posts);
}

/** Returns a post if the member who asks can see it, otherwise null. */
export function findPost(received: Received, id: unknown): Post | null {
  const post = received.store.of(postsSeed).find(id);
  return post && isSeen(received, post) ? post : null;
}

/** Whether the member who asks would see the post if they joined its group. */
function isForOthers(received: Received, { author, group: id, isWaiting }: Post): boolean {
  return id !== null && groupOf(received, id) !== null && !isWaiting && !hasBlocked(received, author);
}

/** Returns a handler for requests about a post. It refuses if the member can't see the post. */
const onPost = (answer: (post: Post, received: Received) => Reply) => (received: Received) => {
  const post = received.store.of(postsSeed).find(received.values.post_id);
  if (post && isSeen(received, post)) return answer(post, received);
  return refuse(post && isForOthers(received, post) ? FOR_MEMBERS : GONE);
};

/** Returns the content of a post from a form. The form always sends all pictures. */
function contentOf({ store, values, files }: Received) {
  const { keep } = store.of(uploadsSeed);
  return {
    category: text(values.category) || 'General',
    content: text(values.content),
    link: text(values.external_link),
    pictures: (files['images[]'] ?? []).map(keep),
    tagged: ((values['taggedUserIds[]'] ?? []) as string[]).map(Number),
    ...(files.document && { document: keep(files.document[0]!) }),
  };
}

const isForbidden = ({ values }: Received) => /lotter(y|ies)/i.test(text(values.content));
const FORBIDDEN = "Posts about lotteries aren't allowed.";

function publish(received: Received, place: Partial<Post> = {}): Reply {
  const { store, member } = received;
  if (isForbidden(received)) return refuse(FORBIDDEN);
  store.of(postsSeed).add({ ...contentOf(received), ...place, author: member!.id, city: member!.city });
  return said(place.isWaiting ? 'Your post waits for the group’s creator.' : 'Your post has been published.');
}

const edit = onPost((post, received) => {
  const { member, values } = received;
  if (post.author !== member!.id) return refuse('This post isn’t yours.');
  if (isForbidden(received)) return refuse(FORBIDDEN);
  if (values.delete_document === 'true') post.document = null;
  Object.assign(post, contentOf(received), { privacy: text(values.group_post_privacy) });
  return said('Your post has been saved.');
});

export const handlers: Handlers = {
  'API.getAllPosts'(received) {
    const { member, values } = received;
    const author = Number(values.user_id);
    const posts = received.store
      .of(postsSeed)
      .posts.filter(
        (post) =>
          (!author || post.author === author) &&
          (!values.isMyVillage || post.city === member!.city) &&
          isSeen(received, post),
      );
    return postPage(received, posts);
  },
  'API.getPinnedPosts'(received) {
    const { pinned, find } = received.store.of(postsSeed);
    return ok(pinned.map((id) => postRecord(received, find(id)!)));
  },
  'API.getAllGroupingPosts': groupPostPage,
  'API.getNewestGroupPosts': groupPostPage,
  /** Returns the posts that wait for the approval of the group's creator. */
  getAllPosts(received) {
    const group = groupOf(received, received.values.site_id);
    if (group?.creator !== received.member!.id) return refuse('Only the group’s creator decides on its posts.');
    const { groupPosts } = received.store.of(postsSeed);
    return ok(
      groupPosts.filter((post) => post.group === group.id && post.isWaiting).map((post) => postRecord(received, post)),
    );
  },

  postDetails: onPost((post, received) =>
    ok({
      ...postRecord(received, post),
      comments: post.comments.map((comment) => commentRecord(received, 'post', post.id, comment)),
    }),
  ),
  'API.likePost': onPost((post, { member }) => {
    const others = post.likers.filter((liker) => liker !== member!.id);
    post.likers = others.length < post.likers.length ? others : [member!.id, ...others];
    return ok();
  }),
  getLikedUsers: onPost((post, received) => {
    const { items, ...counts } = page(post.likers, received.values.page, Number(received.values.limit));
    const likes = items.map((liker) => ({
      id: post.id * 1000 + (liker ?? 0),
      user_id: liker,
      post_id: post.id,
      user: userRecord(received, liker),
    }));
    return ok(likes, counts);
  }),
  deletePost: onPost((post, { store, member }) => {
    const { pinned, remove } = store.of(postsSeed);
    if (post.author !== member!.id) return refuse('This post isn’t yours.');
    if (pinned.includes(post.id)) return refuse("A pinned post can't be deleted.");
    remove(post);
    return said('Your post has been deleted.');
  }),
  /** Publishes or rejects a waiting post, as the group's creator decides. */
  updatePost: onPost((post, received) => {
    const { store, member, values } = received;
    if (post.group === null || groupOf(received, post.group)?.creator !== member!.id) {
      return refuse('Only the group’s creator decides on its posts.');
    }
    if (!post.isWaiting) return refuse('This post has been answered already.');
    if (values.status === 'inactive') {
      store.of(postsSeed).remove(post);
      return said('The post has been rejected.');
    }
    post.isWaiting = false;
    return said('The post is in the group now.');
  }),

  'API.getCategoryAndModKeywords': () => ok({ categories: CATEGORIES }),
  groupPrivacyList: () => ok(DESIGNATIONS),

  'API.uploadNewPost': (received) => publish(received),
  'API.uploadNewGroupPost'(received) {
    const { member, values } = received;
    const group = groupOf(received, values.site_id);
    if (!group || !isAmong(group.members, member!)) return refuse('Please join the group first.');
    // The group's own setting decides, whatever the app sends.
    const isWaiting = group.isModerated && group.creator !== member!.id;
    return publish(received, { group: group.id, isWaiting, privacy: text(values.group_post_privacy) });
  },
  'API.uploadEditedPost': edit,
  'API.updateGroupPostWithDoc': edit,
};
