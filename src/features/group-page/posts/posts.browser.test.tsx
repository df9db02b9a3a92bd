/*
 * Runs the group's post lists in a browser against the test back end. One test follows a post from
 * the waiting list, through a failed load, into the group's own list; the other looks at a group
 * that has no posts.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { ViewGroup } from '../ViewGroup';
import { PostsPageInGrouping } from './PostsPageInGrouping';

const backend = startBackend();

/**
 * Shows the list without the page around it. The `main` stands in for the one that the page would
 * bring.
 */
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

test('an accepted post moves from the waiting ones to the group, which lies below them', async () => {
  const author = (name: string) => page.getByRole('article').getByText(name, { exact: true });
  rootStack.reset(<ViewGroup groupId="5" />);
  await expect.element(author('Vikram Rathod')).toBeVisible();
  // Has to be set before the click that opens the list, so that its first load fails and the Retry
  // button appears.
  backend().trouble('getAllPosts', { status: 500 });
  await button('Pending Posts').click();
  await button('Retry').click();
  await expect.element(author('Gaurav Jani')).toBeVisible();
  await button('Accept').first().click();
  // Checked before going back: the post must leave this list, not only turn up in the other.
  await expect.element(author('Gaurav Jani')).not.toBeInTheDocument();
  rootStack.back();
  await expect.element(author('Gaurav Jani')).toBeVisible();
});

test('a group without posts says so', async () => {
  await openPostsOf('10');
  await expect.element(page.getByRole('heading', { name: 'No post available!' })).toBeVisible();
});
