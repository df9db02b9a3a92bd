import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { GroupPendingPost } from './GroupPendingPost';
import { PostsPageInGrouping } from './PostsPageInGrouping';

const backend = startBackend();
const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
const posts = () => page.getByRole('article').elements().length;

async function openPostsOf(id: string): Promise<void> {
  const { data } = await ask(getSite, { id });
  rootStack.reset(
    <main>
      <PostsPageInGrouping group={data} />
    </main>,
  );
}

beforeEach(async () => {
  await signInAs(1);
  rootStack.reset(null);
  await showStack();
});

test('an accepted post moves from the waiting ones to the group', async () => {
  await openPostsOf('5');
  await expect.poll(posts).toBeGreaterThan(0);
  const before = posts();
  backend().trouble('getAllPosts', { status: 500 });
  rootStack.reset(<GroupPendingPost siteId="5" />);
  await button('Retry').click();
  await expect.poll(posts).toBeGreaterThan(0);
  const waiting = posts();
  await button('Accept').first().click();
  await expect.poll(posts).toBe(waiting - 1);
  await openPostsOf('5');
  await expect.poll(posts).toBe(before + 1);
});

test('a group without posts says so', async () => {
  await openPostsOf('10');
  await expect.element(page.getByRole('heading', { name: 'No post available!' })).toBeVisible();
});
