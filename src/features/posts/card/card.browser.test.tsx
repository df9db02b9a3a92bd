/*
 * Mounts cards of posts in a real browser, taps their buttons by name and checks what the member
 * sees, which requests went out and what the test back end has stored. Most tests start with open,
 * which signs a member in, fetches a seeded post and puts its card on the stack that beforeEach
 * has emptied and shown. The tests of likes also change the stored likers directly, to stand for
 * another device, or hold back, lose or fail a reply to fix the order of events.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { onSessionEnded } from '@/api/authorization';
import { getAllPosts, postDetails } from '@/api/posts';
import { Screen } from '@/components/Screen';
import { globals } from '@/core/globals';
import { MyApp, messages } from '@/core/MyApp';
import { endWaits, forgetMember } from '@/core/memberValue';
import { verification } from '@/features/dashboard/shared';
import { rootStack } from '@/navigation/PageStack';
import { asked, signInAs, startBackend } from '@/testing/backend';
import { signInNext } from '@/testing/nextMember';
import { button } from '@/testing/openPage';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { postsSeed } from '../../../../backend/data/posts';
import { sharesText, viewsText } from './Counts';
import { CustomPost, type CustomPostProps } from './CustomPost';

const backend = startBackend();
/**
 * Undefined while there is no message, which the test of the lost reply uses to check that nothing
 * was told.
 */
const lastMessage = () => messages.value.at(-1)?.text;

/**
 * Signing in comes first, because the post is fetched as that member. Each call also adds one
 * postDetails request to those that asked returns.
 */
async function open(id: number, props: Partial<CustomPostProps> = {}, memberId = 1): Promise<void> {
  await signInAs(memberId);
  const { data } = await ask(postDetails, { post_id: String(id) });
  rootStack.reset(
    <main>
      <CustomPost post={data} {...props} />
    </main>,
  );
}

beforeEach(async () => {
  // Likes are remembered for a member beyond the life of a card, and many tests use post 999.
  forgetMember();
  MyApp.hideMessage();
  // The tests find buttons by their English texts, so labels set by an earlier test have to go as
  // well.
  globals.currentLangCode = 'en';
  globals.languageLabelsString = undefined;
  rootStack.reset(null);
  await showStack();
});

test('a post in another language is translated by itself, and shared as it is read', async () => {
  const share = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  await open(1001);
  await expect.element(page.getByText(/^The lake will be cleaned/)).toBeVisible();
  await expect.element(page.getByText('Translated by')).toBeVisible();
  await expect.element(page.getByText('31 views')).toBeVisible();
  await expect.element(button('cleaning-plan.pdf')).toBeVisible();

  // Only the shown version changes here: usePostText keeps the translation, so the next tap can
  // bring it back.
  await button('Original').click();
  await expect.element(page.getByText(/^कल सुबह/)).toBeVisible();
  await expect.element(page.getByText('Translated by')).not.toBeInTheDocument();
  await button('Translate').click();
  await button('Share').click();
  // Without the s flag, the dot matches no line break, so the translated text has to stand in one
  // line before the link.
  await expect.poll(() => share.mock.lastCall?.[0]).toMatch(/^The lake .*document\.\n\nhttp/);
});

test('whoever folds a long text still sees the post, and on its own page all of it stands open', async () => {
  await signInAs(1);
  const { data } = await ask(postDetails, { post_id: '999' });
  // Eighty lines are enough to be folded. The post has its own id, so it shares no state with the
  // cards of 999 around it, which give the page room to scroll.
  const long = { ...data, id: 'long', content: 'A line.\n'.repeat(80) };
  rootStack.reset(
    <Screen name="Posts">
      <CustomPost post={data} />
      <CustomPost post={long} />
      <CustomPost post={data} />
      <CustomPost post={data} />
    </Screen>,
  );
  await button('Read more').click();
  // The pattern fits both "Read more" and "Read less", so the same button can be measured before
  // and after folding.
  const top = () => button(/^Read/).element().getBoundingClientRect().top;
  const less = button('Read less').element() as HTMLElement;
  less.scrollIntoView({ block: 'center' });
  const before = top();
  // This is the element's own click. A click through the locator may scroll first, which would
  // spoil the measured position.
  less.click();
  await expect.element(button('Read more')).toBeVisible();
  expect(Math.abs(top() - before)).toBeLessThan(2);
  // With the button at the upper end of the screen, folding the text must not leave the post above the screen.
  await button('Read more').click();
  button('Read less').element().scrollIntoView();
  (button('Read less').element() as HTMLElement).click();
  await expect.element(button('Read more')).toBeVisible();
  expect(top()).toBeGreaterThan(150);

  rootStack.reset(<CustomPost isAlone post={long} />);
  await expect.element(page.getByText('A line.')).toBeVisible();
  // The wait for the text comes first; otherwise an empty list could just mean that the card had
  // not been rendered yet.
  expect(button(/^Read/).elements()).toEqual([]);
});

test('a like shows at once in every list, and goes again when it could not be kept', async () => {
  await open(999);
  await button('Like').click();
  await expect.element(button('38 Likes')).toBeVisible();
  // The card changes before the request arrives, hence the poll. The array has to match in length
  // too, so one tap means one request.
  await expect.poll(() => asked('API.likePost')).toMatchObject([{ post_id: '999' }]);
  backend().trouble('likePost', { status: 500 });
  await button('Like').click();
  // "38 Likes" also stood there before this tap, so the message is awaited first as proof that the
  // request has failed.
  await expect.poll(lastMessage).toBeTruthy();
  await expect.element(button('38 Likes')).toBeVisible();

  // Another list brings the post as it was before the like.
  const feed = () => ask(getAllPosts, { user_id: '', limit: 20, page: 1, isMyVillage: '' });
  const post = (await feed()).data.find(({ id }) => id === '999')!;
  // The card is given values from before the like, false and 37, and still has to count it: 37 + 1
  // - 0 = 38.
  rootStack.reset(<CustomPost post={{ ...post, is_like_by_user: false, likes_count: 37 }} />);
  await expect.element(button('38 Likes')).toBeVisible();

  // The like is taken back on another device.
  const stored = backend().store.of(postsSeed).find(999)!;
  stored.likers = stored.likers.filter((liker) => liker !== 1);
  // Nothing is mounted again here: the answer to a list request alone has to bring the card down
  // to 37.
  await feed();
  await expect.element(button('37 Likes')).toBeVisible();
  await button('Like').click();
  await expect.poll(() => stored.likers).toContain(1);
  await expect.element(button('38 Likes')).toBeVisible();
});

test('a list that comes while a like is on its way turns it round neither here nor at the back end', async () => {
  await open(999);
  // The request gets through and is stored; only its reply waits until answer is called.
  const answer = holdReply('/likePost');
  await button('Like').click();
  const stored = backend().store.of(postsSeed).find(999)!;
  await expect.poll(() => stored.likers).toContain(1);
  const { likers } = stored;
  // For the length of one list request, the store looks as it did before the like. As filter makes
  // a new array, likers still holds the member and can be put back afterwards.
  stored.likers = likers.filter((liker) => liker !== 1);
  await ask(getAllPosts, { user_id: '', limit: 20, page: 1, isMyVillage: '' });
  stored.likers = likers;
  await answer();
  await expect.element(button('38 Likes')).toBeVisible();
  // A second request would have turned the stored like round again.
  expect(asked('API.likePost')).toHaveLength(1);
});

test('a like that the member has already given on another phone stays', async () => {
  await open(999);
  const stored = backend().store.of(postsSeed).find(999)!;
  // The card was fetched with 37 likes and knows nothing of these two. The tap has to find the
  // member's own like among them and send no request, since that would remove it: 37 + 2 = 39.
  stored.likers = [...stored.likers, 1, 2];
  await button('Like').click();
  await expect.element(button('39 Likes')).toBeVisible();
  await expect.element(button('Like')).toHaveAttribute('aria-pressed', 'true');
  expect(stored.likers).toContain(1);
});

test('a count has the word for its number, and that of older labels where a club has no other', async () => {
  await signInAs(1);
  const { data } = await ask(postDetails, { post_id: '999' });
  // A new id keeps out any like that is remembered for 999.
  rootStack.reset(<CustomPost post={{ ...data, id: 'new', likes_count: 1 }} />);
  await expect.element(button('1 Like')).toBeVisible();

  // A function, because the words have to be looked up again after the labels have changed.
  const counts = () => [viewsText(''), viewsText('1'), viewsText('2'), sharesText('1'), sharesText('2')];
  expect(counts()).toEqual(['No views', '1 view', '2 views', '1 share', '2 shares']);
  // These labels have no word for a single view or share, so 1 takes the general one instead of
  // falling back to English.
  const older = { app_str_no: 'कोई नहीं', app_str_views: 'बार देखा', app_str_shares: 'साझा' };
  globals.languageLabelsString = JSON.stringify(older);
  expect(counts()).toEqual(['कोई नहीं बार देखा', '1 बार देखा', '2 बार देखा', '1 साझा', '2 साझा']);
});

test('a like of which only the reply is lost stays', async () => {
  await open(999);
  loseReply('/likePost');
  await button('Like').click();
  // One of the three requests comes from open, the other two follow the tap. Waiting for them lets
  // the first like settle before the second tap takes it back.
  await expect.poll(() => asked('postDetails')).toHaveLength(3);
  await button('Like').click();
  await expect.poll(() => asked('API.likePost')).toHaveLength(2);
  await expect.element(button('37 Likes')).toBeVisible();
  expect(lastMessage()).toBeUndefined();
});

test('a like counts for nobody else: not for the next member, nor for one whose session had ended by then', async () => {
  await open(999);
  const answer = holdReply('/likePost');
  await button('Like').click();
  await expect.element(button('38 Likes')).toBeVisible();
  const likers = () => backend().store.of(postsSeed).find(999)!.likers;
  await expect.poll(likers).toContain(1);
  await signInNext(2);
  await open(999, {}, 2);
  // The first member's like is still waiting for its reply, and must not show as the second
  // member's.
  await expect.element(button('Like')).toHaveAttribute('aria-pressed', 'false');
  await button('Like').click();
  await expect.poll(likers).toContain(2);
  // The late reply belongs to the first member. Both likes are stored by now, so the count is 37 +
  // 2 = 39, and the reply must not change it.
  await answer();
  await expect.element(button('39 Likes')).toBeVisible();

  onSessionEnded(endWaits);
  backend().trouble('likePost', { status: 401 });
  await button('Like').click();
  // With the session ended, the like could not be taken back, so it still counts.
  await expect.element(button('39 Likes')).toBeVisible();
  // An empty handler takes the place of endWaits, which would otherwise outlast this test.
  onSessionEnded(() => {});
});

test('where members are verified, the others are told what to do instead of liking', async () => {
  await open(999, {}, 4);
  verification.isRequired.set(true);
  // In mayLike, '0' leads to the offer of verification and '1' to the dialog about one in
  // progress. Each has to be closed before the next tap.
  verification.state.set('0');
  await button('Like').click();
  await button('Later').click();
  verification.state.set('1');
  await button('Like').click();
  await expect.element(page.getByText(/verification is in progress/)).toBeVisible();
  await button('OK').click();
  expect(asked('API.likePost')).toEqual([]);
});

test('authors delete their posts where they may be changed, and others report them', async () => {
  await open(1000, { mayChange: true });
  await button('Options').click();
  await button('Delete post').click();
  await button('Delete').click();
  // The back end refuses this, so post 1000 is still there for the menus below.
  await expect.poll(lastMessage).toBe("A pinned post can't be deleted.");

  // Deleting needs both authorship and mayChange. Here the author lacks the second; further down,
  // member 2 has it but is not the author.
  await open(1000);
  await button('Options').click();
  await expect.element(button('Report Post')).toBeVisible();
  await open(1000, { mayChange: true }, 2);
  await button('Options').click();
  await button('Report Post').click();
  await expect.element(page.getByRole('heading', { name: 'Report' })).toBeVisible();
});

test('a group’s creator rejects a post with a reason that stays until it has been sent', async () => {
  await open(2004, { groupId: '5', isPending: true });
  await expect.element(button('Options')).not.toBeInTheDocument();
  await button('Reject').click();
  // Spaces alone count as no reason.
  await page.getByRole('textbox').fill('  ');
  await button('Submit').click();
  await expect.element(page.getByRole('textbox')).toHaveAccessibleDescription('Select a reason');
  await page.getByRole('textbox').fill('Too far away');
  backend().trouble('updatePost', { status: 500 });
  await button('Submit').click();
  await expect.poll(() => messages.value).toHaveLength(1);
  await expect.element(page.getByRole('textbox')).toHaveValue('Too far away');
  await button('Submit').click();
  await expect.poll(lastMessage).toBe('The post has been rejected.');
  const decision = { post_id: '2004', category: 'Events', site_id: '5', post_type: '2' };
  // The list has just the request that succeeded: the blank reason sent none, and the one answered
  // with 500 is not among them.
  expect(asked('updatePost')).toEqual([{ ...decision, status: 'inactive', reason: 'Too far away' }]);

  await open(2005, { groupId: '5', isPending: true });
  await button('Accept').click();
  await expect.poll(lastMessage).toBe('The post is in the group now.');
});

test('tagged members are named, and a tap on one of their businesses leaves their list', async () => {
  await open(2001);
  await button('- with Vikram Rathod and 2 others').click();
  await expect.element(button('Ela Chokshi')).toBeVisible();
  await button('Rathod Farm Tools').click();
  // The two pages are the card's and the business's; the sheet between them has gone from the
  // stack.
  await expect.poll(() => rootStack.present.map(({ kind }) => kind)).toEqual(['page', 'page']);
});
