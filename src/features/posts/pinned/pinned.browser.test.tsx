import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { MyApp, messages } from '@/core/MyApp';
import { hidepersistentTabControllerHome } from '@/features/dashboard/shared';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { postsSeed } from '../../../../backend/data/posts';
import { PinnedPostsPage } from './PinnedPostsPage';

const backend = startBackend();
const cards = page.getByRole('article');

beforeEach(async () => {
  MyApp.hideMessage();
  await signInAs(1);
  rootStack.reset(<p>Feed</p>);
  rootStack.open('page', <PinnedPostsPage />);
});

test('a report names one reason by its id, also where the reasons did not come with the posts', async () => {
  backend().trouble('getReasonsByEntityType', { status: 500 });
  await showStack();
  await cards.first().getByRole('button', { name: 'Options' }).click();
  await button('Report Post').click();
  await expect.element(button('Report')).not.toBeInTheDocument();
  await page.getByRole('radio', { name: 'It isn’t true' }).click();
  await button('Report').click();
  await expect.element(page.getByRole('textbox')).toHaveAccessibleDescription('Please enter report reason');
  await page.getByRole('textbox').fill('The lake is clean');
  await button('Report').click();
  await expect.poll(() => messages.value.at(-1)?.text).toMatch(/^Thanks for letting us know/);
  const report = backend().received.find(({ operation }) => operation === 'API.reportPost');
  expect(report?.values).toMatchObject({ post_id: '1001', comment: 'The lake is clean' });
  expect(report?.values.reason_id).toEqual([Number(`${report?.values.asset_type_id}1`)]);
});

test('a deletion is called done once it is', async () => {
  await showStack();
  const remove = async () => {
    await cards.nth(1).getByRole('button', { name: 'Options' }).click();
    await button('Delete post').click();
    await button('Continue').click();
  };
  await remove();
  await expect.poll(() => messages.value.at(-1)?.text).toBe("A pinned post can't be deleted.");
  backend().store.of(postsSeed).pinned.splice(1, 1);
  await remove();
  await expect.poll(() => messages.value.at(-1)?.text).toBe('Post deleted successfully');
  await expect.poll(() => cards.all()).toHaveLength(2);
});

test('the bottom bar makes room while the posts are scrolled on, and comes back with what is above them and with whatever opens', async () => {
  await showStack();
  await expect.element(cards.first()).toBeVisible();
  const scrollTo = async (top: number, isHidden: boolean) => {
    document.querySelector('main')!.scrollTop = top;
    await expect.poll(() => hidepersistentTabControllerHome.value).toBe(isHidden);
  };
  await scrollTo(100, true);
  await scrollTo(50, false);
  await scrollTo(100, true);
  rootStack.back();
  await expect.poll(() => hidepersistentTabControllerHome.value).toBe(false);
});
