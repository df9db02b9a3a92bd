import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { postsSeed } from '../../../backend/data/posts';
import { PostsPage } from './PostsPage';

const backend = startBackend();

test('a refused feed waits for the member, and a post that moves on to the next page stands there once', async () => {
  await Pref.setString(Pref.loginToken, '1.sample');
  backend().trouble('getAllPosts', { body: { status: 0 } });
  rootStack.reset(<PostsPage />);
  await showStack();
  await page.getByRole('button', { name: 'Retry' }).click();

  const rows = () => [...document.querySelectorAll('article')];
  await expect.poll(() => rows().length).toBeGreaterThan(0);
  const { posts } = backend().store.of(postsSeed);
  const count = posts.length;
  posts.unshift({ ...posts[0]!, id: 2000 });
  const scrollOn = () => {
    rows().at(-1)?.scrollIntoView();
    return rows().length;
  };
  await expect.poll(scrollOn).toBe(count);
});
