import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import type { NewsArticle } from '@/api/news';
import { globals } from '@/core/globals';
import { messages } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { breakingNewsNotifier, newsVisible, verification } from '@/features/dashboard/shared';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { BreakingNews } from './BreakingNews';
import { BreakingNewsWidgetTop } from './BreakingNewsWidgetTop';
import type { PostingGroup } from './startPost';
import { TopShareButton } from './TopShareButton';

const backend = startBackend();
const composer = () => page.getByRole('textbox', { name: 'Say something' });

async function open(memberId: number, group?: PostingGroup): Promise<void> {
  await Pref.setString(Pref.loginToken, `${memberId}.sample`);
  globals.userID = String(memberId);
  rootStack.reset(
    <main>
      <TopShareButton group={group} />
    </main>,
  );
}

beforeEach(async () => {
  forgetMember();
  messages.set([]);
  await Pref.setBool(Pref.closeIconRequestButton, true);
  rootStack.reset(null);
  await showStack();
});
afterEach(() => expect(backend().mistakes).toEqual([]));

test.each([
  ['', /Please request verification to access/],
  ['0', /Only verified users can create post. Please request/],
  ['1', /Your profile verification is in progress/],
  ['3', /Only verified users can create post. Please request/],
])('where members are verified, one whose state is "%s" is told so instead of writing', async (state, answer) => {
  verification.isRequired.set(true);
  verification.state.set(state);
  await open(4);
  await button(/Create post/).click();
  await expect.element(page.getByText(answer)).toBeVisible();
  await expect.element(composer()).not.toBeInTheDocument();
});

test('the verification row follows the request, and stays closed', async () => {
  await Pref.setString(Pref.is_verified_phone, '1');
  await Pref.setString(Pref.phone, '9876543213');
  await Pref.setString(Pref.pincode, '380001');
  verification.isRequired.set(true);
  await open(4);
  await button('Request for verification').click();
  await button('Verify').click();
  await expect.element(page.getByText('Profile verification in progress.')).toBeVisible();
  await expect.element(button(/in progress/)).not.toBeInTheDocument();

  await button('Close').first().click();
  await open(4);
  await expect.element(button(/Create post/)).toBeVisible();
  await expect.element(page.getByText(/in progress/)).not.toBeInTheDocument();
});

test.each([
  { who: 'a member', memberId: 2, status: 'draft' },
  { who: 'its creator', memberId: 1, status: 'active' },
])('in a group whose creator looks at posts first, $who posts as $status', async ({ memberId, status }) => {
  await open(memberId, { id: '5', creatorId: '1', postModerate: true, isJoined: true });
  await button(/Create post/).click();
  await composer().fill('The looms are free on Monday.');
  await button('Post').click();
  await expect
    .poll(() => backend().received.find(({ path }) => path === 'storePost')?.values)
    .toMatchObject({ site_id: '5', status });
});

test('whoever stands outside a group is asked to join before posting', async () => {
  await open(2, { id: '7', creatorId: '1', postModerate: false, isJoined: false });
  await button(/Create post/).click();
  await expect.poll(() => messages.value.at(-1)?.text).toBe('Please join group to upload post');
});

test('the breaking news come in without moving what stands below; a club without news keeps no room for them', async () => {
  rootStack.reset(
    <main>
      <BreakingNews />
      <button type="button">Below</button>
    </main>,
  );
  await expect.element(button('Below')).toBeVisible();
  const top = () => button('Below').element().getBoundingClientRect().top;
  const before = top();
  newsVisible.set(true);
  breakingNewsNotifier.set([{ name: 'The bridge is closed' } as NewsArticle]);
  await expect.element(page.getByText('Breaking News')).toBeVisible();
  expect(top()).toBeCloseTo(before);
  newsVisible.set(false);
  await expect.poll(top).toBeLessThan(before);
});

test('a headline runs on without a gap or a jump when its typeface comes late and the phone is turned', async () => {
  const settings = vi.spyOn(window, 'matchMedia').mockReturnValue({ matches: false } as MediaQueryList);
  const { container } = await render(<BreakingNewsWidgetTop news={[{ name: 'Rain' }]} onClick={() => {}} />);
  const line = () => container.querySelector('button > span > span')!;
  /** Returns what would look wrong when the line starts again. */
  const fault = () => {
    const { effect } = line().getAnimations()[0]!;
    const run = new DOMMatrix(String((effect as KeyframeEffect).getKeyframes()[1]!.transform)).e;
    const texts = [...line().children].map((text) => text.getBoundingClientRect());
    const [first, second] = texts;
    if (Math.abs(second!.left - first!.left + run) > 1) return 'a jump';
    // At the end, the space between two texts may be in view.
    const space = second!.left - first!.right;
    const end = texts.at(-1)!.right - first!.left + run + space;
    return end < container.clientWidth ? 'a gap' : 'none';
  };
  container.style.width = '100px';
  await expect.poll(fault).toBe('none');
  container.style.width = '700px';
  await expect.poll(fault).toBe('none');
  container.style.letterSpacing = '5px';
  await expect.poll(fault).toBe('none');
  settings.mockRestore();
});
