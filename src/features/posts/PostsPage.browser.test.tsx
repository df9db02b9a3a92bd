import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { Pref } from '@/core/Pref';
import { instructionDataNotifier, loadInstructionData } from '@/features/dashboard/shared';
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

test('posts stay where they are when the office’s banner comes late, or not at all', async () => {
  await Pref.setString(Pref.loginToken, '1.sample');
  rootStack.reset(<PostsPage />);
  await showStack();
  const place = () => document.querySelector('article')?.getBoundingClientRect().top;
  await expect.poll(place).toBeGreaterThan(0);
  const before = place();
  instructionDataNotifier.set(null);
  await expect.poll(() => document.querySelectorAll('[role=status]').length).toBe(0);
  expect(place()).toBe(before);
  await loadInstructionData();
  await expect.element(page.getByText('Spring fair: how to get there')).toBeVisible();
  expect(place()).toBe(before);
});
