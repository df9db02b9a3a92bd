/*
 * Checks through the app's own requests how posts are written, edited, liked, deleted and
 * approved, and who may see them. Tests start signed in as member 1, and several switch to another
 * member to compare what that one sees or is refused. Posts in the moderated group 5 wait until
 * its creator, member 1, answers them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ask } from '@/api/ask';
import { getAllPosts as getWaitingPosts } from '@/api/groupPage';
import { updatePost, uploadNewGroupPost } from '@/api/groupPosts';
import {
  deletePost,
  getAllGroupingPosts,
  getAllPosts,
  getLikedUsers,
  getPinnedPosts,
  likePost,
  postDetails,
  updateGroupPostWithDoc,
  uploadNewPost,
} from '@/api/posts';
import { signInAs, startBackend } from '@/testing/backend';
import { groupsSeed } from '../data/groups';

const backend = startBackend();
beforeEach(() => signInAs(1));

/**
 * The name says PNG but the content is SVG, so the image/svg+xml expected below shows that the
 * type follows the content.
 */
const drawing = new File(['<?xml version="1.0"?><svg xmlns="http://www.w3.org/2000/svg"/>'], 'copy.png');
const plan = new File(['%PDF-1.4'], 'Our plan.pdf');
const written = { title: '', category: '', content: 'Hello club', external_link: '', images: [], document: null };
const feedOf = async (user_id = '') => {
  const { data } = await ask(getAllPosts, { user_id, limit: 500, page: 1, isMyVillage: '' });
  return data;
};

test('a post is kept as it was written, its files under their true type, and an edit replaces what the form holds', async () => {
  await ask(uploadNewPost, { ...written, images: [drawing, drawing], document: plan });
  const [post] = await feedOf();
  expect(post!.created_at_diff).toBe('a moment');
  // 7,200,000 ms are two hours. Only the clock moves, and useRealTimers puts it back for the
  // requests that follow.
  vi.setSystemTime(Date.now() + 7_200_000);
  expect((await feedOf())[0]!.created_at_diff).toBe('2 hours');
  vi.useRealTimers();
  expect(post).toMatchObject({ content: 'Hello club', category: 'General', city: 'Ahmedabad', user: { id: '1' } });
  expect((await fetch(post!.images[1]!.full_url)).headers.get('content-type')).toBe('image/svg+xml');
  // The space in the file's name becomes a hyphen in its path.
  expect(post!.documents[0]!.url).toBe('post/document/Our-plan.pdf');
  expect((await fetch(post!.documents[0]!.full_url)).headers.get('content-type')).toBe('application/pdf');

  const edited = { ...written, post_id: post!.id, content: 'Hello all', taggedUserIds: [], group_post_privacy: '0' };
  // The form now holds one image and no document, so one image is left where there were two, and
  // the PDF is gone.
  await ask(updateGroupPostWithDoc, { ...edited, images: [drawing] });
  const { data } = await ask(postDetails, { post_id: post!.id });
  expect(data).toMatchObject({ content: 'Hello all', city: 'Ahmedabad', documents: [] });
  expect(data.images).toHaveLength(1);

  await signInAs(2);
  await expect(ask(updateGroupPostWithDoc, edited)).rejects.toThrow('This post isn’t yours.');
  await expect(ask(uploadNewPost, { ...written, content: 'Lottery!' })).rejects.toThrow("lotteries aren't allowed");
});

test('likes are each member’s own, and everybody who likes a post is listed', async () => {
  await ask(likePost, { post_id: '999', isLiked: true });
  // The third post of the feed is 999, after the pinned 1001 and 1000.
  const likes = async () =>
    (({ likes_count, is_like_by_user }) => [likes_count, is_like_by_user])((await feedOf())[2]!);
  expect(await likes()).toEqual([38, true]);
  // 38 likes at 20 a page give 20 and 18, and loadMore falls to 0 on the last page.
  const pages = await Promise.all([1, 2].map((page) => ask(getLikedUsers, { post_id: '999', page })));
  expect(pages.map(({ data, total, loadMore }) => [data.length, total, loadMore])).toEqual([
    [20, 38, 1],
    [18, 38, 0],
  ]);
  const users = pages.flatMap(({ data }) => data.map(({ user }) => user));
  expect(users[0]?.name).toBe('Asha Patel');
  // One liker comes without an id, and at least one other has no business; the list keeps both.
  expect(users.filter(({ id }) => id === '')).toHaveLength(1);
  expect(users.some(({ id, singlebusiness }) => id !== '' && singlebusiness.id === '')).toBe(true);

  // The count is the same for everybody, while is_like_by_user depends on who asks.
  await signInAs(2);
  expect(await likes()).toEqual([38, false]);
  await signInAs(1);
  await ask(likePost, { post_id: '999', isLiked: false });
  expect(await likes()).toEqual([37, false]);
});

test('members delete their own posts, but none that is pinned', async () => {
  const pinned = (await ask(getPinnedPosts)).data;
  expect(pinned.map(({ id, user }) => [id, user.id])).toEqual([
    ['1001', '6'],
    ['1000', '1'],
    ['999', '5'],
  ]);
  // Post 1000 is member 1's own, so only the pin can stop its deletion.
  await expect(ask(deletePost, { post_id: '1000' })).rejects.toThrow("A pinned post can't be deleted.");
  await expect(ask(deletePost, { post_id: '998' })).rejects.toThrow('This post isn’t yours.');
  await ask(deletePost, { post_id: '995' });
  await expect(ask(postDetails, { post_id: '995' })).rejects.toThrow('This post is no longer there.');
});

test('a group’s post tells others whom it is for, as long as they can see the group', async () => {
  // Both posts are fetched before the switch to member 2, who can't read either of them.
  const [post] = (await ask(getAllGroupingPosts, { site_id: '6' })).data;
  const [waiting] = (await ask(getWaitingPosts, { site_id: '5' })).data;
  await signInAs(2);
  const read = ({ id }: { id: string }) => ask(postDetails, { post_id: id });
  await expect(read(post!)).rejects.toThrow('This post is for the members of its group.');
  // A waiting post gets the same answer as a deleted one, so the reader doesn't learn that it
  // exists.
  await expect(read(waiting!)).rejects.toThrow('This post is no longer there.');
  const { groups } = backend().store.of(groupsSeed);
  // Without its approval the group is hidden from member 2, so its post now counts as gone instead
  // of pointing to the group.
  groups.find(({ id }) => id === 6)!.isApproved = false;
  await expect(read(post!)).rejects.toThrow('This post is no longer there.');
});

test('a post in a moderated group waits for the group’s creator, whatever the app asked for', async () => {
  const group = { site_id: '5', status: 'active', taggedUserIds: ['1'], group_post_privacy: '22' } as const;
  const ids = async () => (await ask(getAllGroupingPosts, { site_id: '5' })).data.map(({ content }) => content);
  // Signing in is part of the chain, so that the upload runs as member 2, who hasn't joined the
  // group.
  await expect(signInAs(2).then(() => ask(uploadNewGroupPost, { ...written, ...group }))).rejects.toThrow('join');
  expect(await ids()).toEqual([]);

  await signInAs(6);
  await ask(uploadNewGroupPost, { ...written, ...group });
  // The post was sent as 'active', yet it isn't listed until the creator has answered.
  expect(await ids()).not.toContain('Hello club');
  await expect(ask(getWaitingPosts, { site_id: '5' })).rejects.toThrow('creator');

  await signInAs(1);
  const waiting = (await ask(getWaitingPosts, { site_id: '5' })).data;
  // Three posts were waiting already, and the new one comes first.
  expect(waiting).toHaveLength(4);
  expect(waiting[0]).toMatchObject({ content: 'Hello club', group_post_privacy: '22', tag: [{ user: { id: '1' } }] });
  const answer = (index: number, status: 'active' | 'inactive') =>
    ask(updatePost, { post_id: waiting[index]!.id, category: 'General', status, reason: '', site_id: '5' });
  await answer(0, 'active');
  await answer(1, 'inactive');
  await expect(answer(0, 'inactive')).rejects.toThrow('This post has been answered already.');
  expect((await ids())[0]).toBe('Hello club');
  // Approving and rejecting both take a post off this list, so two of the four remain.
  expect((await ask(getWaitingPosts, { site_id: '5' })).data).toHaveLength(2);
});
