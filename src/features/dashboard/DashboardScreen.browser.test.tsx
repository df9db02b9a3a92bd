import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { Pref } from '@/core/Pref';
import { goHome } from '@/navigation/home';
import { rootStack } from '@/navigation/PageStack';
import { asked, signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { DashboardScreen } from '.';

startBackend();

beforeEach(async () => {
  await signInAs(1);
  await Pref.setBool(Pref.isLoggedIn, true);
  rootStack.reset(<DashboardScreen isFromRegistration={false} />);
  await showStack();
  await expect.element(page.getByRole('article').first()).toBeVisible();
});

test.each([
  ['The tab in use', () => button('Home').click()],
  ['A way Home', async () => goHome()],
])('%s asks before it takes a comment that isn’t sent yet', async (_, leave) => {
  await button('Comment').first().click();
  await button('Add a comment..').click();
  const comment = page.getByPlaceholder('Write your comment here');
  await comment.fill('What a view');
  await leave();
  await button('Cancel').click();
  await expect.element(comment).toHaveValue('What a view');
  await leave();
  await button('Leave').click();
  // Leaving the form closes the list of comments, too.
  await expect.element(button('Add a comment..')).not.toBeInTheDocument();
});

test('whoever comes back the next morning finds the posts of now', async () => {
  const feeds = () => asked('API.getAllPosts').length;
  const profiles = () => asked('getProfile').length;
  const before = feeds();
  const visibility = vi.spyOn(document, 'visibilityState', 'get');
  const turn = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  vi.useFakeTimers({ toFake: ['Date'] });
  const leaveFor = (hours: number) => {
    turn('hidden');
    vi.setSystemTime(Date.now() + hours * 3_600_000);
    turn('visible');
  };
  await expect.poll(profiles).toBe(1);
  leaveFor(0.01);
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(profiles()).toBe(1);
  leaveFor(0.4);
  await expect.poll(profiles).toBe(2);
  leaveFor(8);
  await expect.poll(feeds).toBe(before + 1);
  visibility.mockRestore();
  vi.useRealTimers();
});

test('the keyboard gets past the posts, and to none of them while the home panel lies over them', async () => {
  const skip = button('Skip the posts');
  (skip.element() as HTMLElement).focus();
  await userEvent.keyboard('{Enter}');
  await expect.element(button('Home')).toHaveFocus();

  const post = () => document.querySelector('article')!;
  // A panel that is opened right after the start closes by itself.
  const closed = page.getByRole('button', { name: 'More from the club', expanded: false });
  const open = () => (closed.query() as HTMLElement | null)?.click();
  await expect.poll(() => open() ?? post().closest('[inert]')).not.toBeNull();
  await expect.element(button('Menu')).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.poll(() => post().closest('[inert]')).toBeNull();
});
