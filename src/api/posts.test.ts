import { beforeEach, expect, test } from 'vitest';
import { parse } from '@/core/record';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { ask } from './ask';
import { uploadNewGroupPost } from './groupPosts';
import { getAllGroupingPosts, getAllPosts, postRecord } from './posts';

const backend = startBackend();
beforeEach(() => signInAs(1));
const written = { title: '', category: '', content: 'Hello club', external_link: '', images: [], document: null };
const feedOf = async (user_id = '') => {
  const { data } = await ask(getAllPosts, { user_id, limit: 500, page: 1, isMyVillage: '' });
  return data;
};

test('every post reads in full, also from the device, and whoever has left the club is nobody', async () => {
  const posts = [...(await feedOf()), ...(await ask(getAllGroupingPosts, { site_id: '5' })).data];
  expect(posts).toHaveLength(48 + 3);
  expect(posts.map((post) => parse(JSON.stringify(post), postRecord))).toEqual(posts);
  expect(posts.find(({ id }) => id === '954')).toMatchObject({
    user: { id: '', name: '' },
    business_name: '',
    views_count: '',
  });
  expect(posts.find(({ id }) => id === '2001')?.tag.map(({ user }) => user.name)).toHaveLength(3);
  expect(posts[0]).toMatchObject({
    id: '1001',
    documents: [{ url: 'post/document/cleaning-plan.pdf' }],
  });
  expect(JSON.stringify(posts)).not.toMatch(/null|undefined/);
  expect(new Set((await feedOf('5')).map(({ user }) => user.name))).toEqual(new Set(['Lakshmi Nair']));
});

test('whoever can’t see what waits in a group is warned before they post the same once more', async () => {
  const post = (site_id: string) => {
    loseReply('/storePost');
    const group = { site_id, status: 'active', taggedUserIds: [], group_post_privacy: '' } as const;
    return ask(uploadNewGroupPost, { ...written, ...group });
  };
  await post('5');
  await post('6');
  // To find the sent post, the newest ones are enough: all posts of a group would be far more to load.
  expect(backend().received.map(({ operation }) => operation)).not.toContain('API.getAllGroupingPosts');
  await signInAs(6);
  await expect(post('5')).rejects.toThrow('may have arrived');
});
