/*
 * Runs the post pages in a real browser against a simulated backend, whose stored posts the tests
 * change directly to stand for what other members do meanwhile. Cards are counted in the whole
 * document, so pages lower in the stack count too. Replies can be refused or held back, which lets
 * a test act between a request and its answer. Sign-in, messages, stored posts and the page stack
 * are shared by the tests and must be set anew before each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getAllPosts } from '@/api/posts';
import { doubtRefresh } from '@/api/sendChange';
import { Screen } from '@/components/Screen';
import { globals } from '@/core/globals';
import { LocalDatabase } from '@/core/LocalDatabase';
import { messages } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { homeFeedRefresh } from '@/features/dashboard/shared';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { signInNext } from '@/testing/nextMember';
import { button } from '@/testing/openPage';
import { holdReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { postsSeed } from '../../../backend/data/posts';
import { AddNewPostPage, PinnedPostsPage, PostsPageInBusinessProfile, SinglePostDetailsScreen } from '.';
import { PostsPage } from './PostsPage';
import { readStoredPosts, storePosts } from './storedPosts';

/**
 * This is a function, not the backend itself: the tests call it anew whenever they need the
 * backend's state.
 */
const backend = startBackend();
const cards = () => [...document.querySelectorAll('article')];
/**
 * Stored ids are turned into numbers because the backend's seed has numeric ids. With nothing
 * stored the result is undefined, not an empty list, and a test below relies on that.
 */
const storedIds = async () => (await new LocalDatabase().getAllPostsList())?.map(({ post_id }) => Number(post_id));

// The former member is forgotten before the token and the user id of member 1 are set, and the
// stack is emptied before it is shown, so no page of the previous test mounts again.
beforeEach(async () => {
  forgetMember();
  messages.set([]);
  await Pref.setString(Pref.loginToken, '1.sample');
  globals.userID = '1';
  await new LocalDatabase().clearPostTable();
  rootStack.reset(null);
  await showStack();
});
// A test that passes its own checks still fails here if the backend has noted a mistake.
afterEach(() => expect(backend().mistakes).toEqual([]));

// The first request is answered with status 0 in its body, which counts as a refusal although a
// reply has come. The request that Retry sends goes through.
test('a refused feed waits for the member, and a post that moves on to the next page stands there once', async () => {
  backend().trouble('getAllPosts', { body: { status: 0 } });
  rootStack.reset(<PostsPage />);
  await button('Retry').click();
  await expect.poll(() => cards().length).toBe(20);
  const { posts } = backend().store.of(postsSeed);
  // The count is taken before the extra post goes in. That post lands on the page already loaded
  // and so stays unseen, while the last post of that page moves on to the next one. If it were
  // shown twice, the feed would end with one card more than this count.
  const count = posts.length;
  posts.unshift({ ...posts[0]!, id: 3000 });
  // Scrolling to the last card is what makes the list load further, so the poll both drives the
  // loading and reads its result.
  const scrollOn = () => {
    cards().at(-1)?.scrollIntoView();
    return cards().length;
  };
  await expect.poll(scrollOn).toBe(count);
});

test('the stored page stands until the present one comes, which is stored in its place', async () => {
  // A later page is stored, not the first, so the stored posts can be told from those that the
  // feed loads.
  const { data } = await ask(getAllPosts, { user_id: '', limit: 10, page: 3, isMyVillage: '' });
  await storePosts(data);
  const ids = data.map(({ id }) => id);
  const orders = new Set<string>();
  // Reading the same stored page ten times must give more than one order, since stored posts come
  // shuffled. The order may change but not the set: sorted, each one equals the sorted ids.
  for (let start = 0; start < 10; start += 1) orders.add((await readStoredPosts()).map(({ id }) => id).join());
  expect(orders.size).toBeGreaterThan(1);
  for (const order of orders) expect(order.split(',').toSorted()).toEqual(ids.toSorted());

  // The feed's own request fails, so the ten stored cards stay on screen with a message until
  // Retry brings the present page.
  backend().trouble('getAllPosts', { status: 500 });
  rootStack.reset(<PostsPage />);
  await expect.poll(() => cards().length).toBe(10);
  await expect.poll(() => messages.value.at(-1)?.text).toContain('went wrong');
  await button('Retry').click();
  await expect.element(page.getByText('cleaning-plan.pdf')).toBeVisible();
  const present = backend().store.of(postsSeed).posts;
  // The first page asks for 20 posts, and just these must now be on the device, in the backend's
  // order and without the ten from before.
  await expect.poll(storedIds).toEqual(present.slice(0, 20).map(({ id }) => id));
});

test('the next member finds neither the last one’s feed nor what came of their new post', async () => {
  // The hold has to be in place before the page mounts, because mounting sends the request.
  const feed = holdReply('/getAllPosts');
  rootStack.reset(<PostsPage />);
  await expect.poll(() => backend().received.some(({ path }) => path === 'getAllPosts')).toBe(true);
  const callback = vi.fn();
  rootStack.open('page', <AddNewPostPage callback={callback} />);
  await page.getByRole('textbox', { name: 'Say something' }).fill('Hello club');
  const reply = holdReply('/storePost');
  await button('Post').click();
  // Waits until the new post has reached the backend. Only then does the change of member fall
  // between the request and its reply.
  await expect.poll(() => backend().received.at(-1)?.path).toBe('storePost');

  await signInNext(2);
  rootStack.reset(<p>Home</p>);
  rootStack.open('page', <p>Above</p>);
  // Read before the held replies are let go, so that a refresh raised by the late reply would show
  // as a different value.
  const refreshes = homeFeedRefresh.value;
  await Promise.all([feed(), reply()]);
  // Both replies belong to the member who has left. They must store no posts, show no message and
  // raise no refresh for the next one.
  expect([await storedIds(), messages.value, homeFeedRefresh.value]).toEqual([undefined, [], refreshes]);
  expect(callback).not.toHaveBeenCalled();
  // A late reply must not close a page either: Home and the one above it are both still open.
  expect(rootStack.present).toHaveLength(2);
});

test('whoever reads a stored post keeps it in place when the present page comes', async () => {
  // The same 20 posts are stored that the feed will load, so only their order differs when the
  // present page comes.
  const { data } = await ask(getAllPosts, { user_id: '', limit: 20, page: 1, isMyVillage: '' });
  await storePosts(data);
  let place = 1;
  // Random numbers that fall steadily, 0.99, 0.98 and so on, make the shuffled order the same on
  // every run, so the place of a card after the refresh can be computed.
  const shuffling = vi.spyOn(Math, 'random').mockImplementation(() => {
    place -= 0.01;
    return place;
  });
  // The failed request keeps the stored order on screen until the test presses Refresh.
  backend().trouble('getAllPosts', { status: 500 });
  rootStack.reset(<PostsPage />);
  await expect.poll(() => cards().length).toBe(20);
  shuffling.mockRestore();

  const feed = document.querySelector('main')!;
  feed.scrollTop = 2000;
  let height = 0;
  // Missing pictures and translations still change the height of the cards.
  const isSettled = () => {
    // Compares the height with that of the previous poll, 300 ms earlier. The first poll compares
    // with 0 and so can't pass.
    const before = height;
    height = feed.scrollHeight;
    return height === before;
  };
  await expect.poll(isSettled, { interval: 300 }).toBe(true);
  const middle = feed.getBoundingClientRect().top + feed.clientHeight / 2;
  // The card being read is the first whose lower edge lies below the middle of the feed.
  const read = cards().find((card) => card.getBoundingClientRect().bottom > middle)!;
  const before = cards().indexOf(read);
  const { top } = read.getBoundingClientRect();
  // The element's own click doesn't scroll. A click through the browser driver may first scroll
  // the button into view, which would spoil the position just measured.
  (button('Refresh').element() as HTMLElement).click();
  // A card at index 5 of the shuffled order must end at 15. The element itself is looked up, so a
  // card built anew instead of moved would give -1 and fail.
  await expect.poll(() => cards().indexOf(read)).toBe(20 - before);
  expect(Math.abs(read.getBoundingClientRect().top - top)).toBeLessThan(2);
});

test('so does whoever reads on far down while all pages come anew, with other posts above', async () => {
  rootStack.reset(<PostsPage />);
  const scrollOn = () => {
    cards().at(-1)?.scrollIntoView();
    return cards().length;
  };
  // The first page brings 20 posts and later ones 10, so more than 30 cards mean that a third page
  // is there.
  await expect.poll(scrollOn).toBeGreaterThan(30);
  const { posts } = backend().store.of(postsSeed);
  // Seven copies go on top with the ids 3000 to 3006 in this order, so 3000 must be the first card
  // once the pages have come anew.
  posts.unshift(...Array.from({ length: 7 }, (_, index) => ({ ...posts[index]!, id: 3000 + index })));
  const reply = holdReply('/getAllPosts');
  doubtRefresh.raise();
  // Looked up by its id at each use, so this holds even if the card's element is replaced.
  const read = () => document.querySelector('[data-post="977"]')!;
  read().scrollIntoView();
  // Measured while the reply is still held, thus before the new posts push the card down.
  const { top } = read().getBoundingClientRect();
  await reply();
  await expect.element(page.getByRole('article').first()).toHaveAttribute('data-post', '3000');
  expect(Math.abs(read().getBoundingClientRect().top - top)).toBeLessThan(2);
});

test('a deleted post is gone from the feed and the device, and a new one is seen at the top', async () => {
  rootStack.reset(<PostsPage />);
  await expect.poll(() => cards().length).toBe(20);
  const { posts, find } = backend().store.of(postsSeed);
  // The feed shows the backend's order, so the index of the post among the backend's posts is also
  // that of its card.
  const own = posts.find(({ author, id }) => author === 1 && id < 1000)!;
  await page.getByRole('article').nth(posts.indexOf(own)).getByRole('button', { name: 'Options' }).click();
  await button('Delete post').click();
  await button('Delete').click();
  // The card goes at once and no other post is fetched to fill the gap: 20 become 19.
  await expect.poll(() => cards().length).toBe(19);
  expect(find(own.id)).toBeFalsy();
  await expect.poll(storedIds).not.toContain(own.id);

  posts.unshift({ ...posts[1]!, id: 3000, content: 'Hello club' });
  homeFeedRefresh.raise();
  // Being in the document isn't enough. The card must be in view, which checks that the refresh
  // also scrolls to the top.
  await expect.element(page.getByText('Hello club')).toBeInViewport();
});

test('what becomes of a post is so on every list at once', async () => {
  const { posts, pinned } = backend().store.of(postsSeed);
  for (const post of posts) post.pictures = [];
  pinned.push(995);
  const lists = [
    <PostsPage key="1" />,
    <PinnedPostsPage key="2" />,
    <SinglePostDetailsScreen key="3" postId="995" siteId="" />,
  ];
  rootStack.reset(lists[0]);
  for (const list of lists.slice(1)) rootStack.open('page', list);
  const shown = (text: string) => cards().filter((card) => card.textContent.includes(text)).length;
  rootStack.open(
    'page',
    <Screen name="Posts" title="">
      <PostsPageInBusinessProfile userId="1" />
    </Screen>,
  );
  const menu = () => page.getByRole('article').nth(1).getByRole('button', { name: 'Options' }).click();
  await menu();
  await button('Edit post').click();
  await page.getByRole('textbox', { name: 'Say something' }).fill('Hello club');
  await button('Post').click();
  // Four cards must show the new text: those on the three lists and the one on the profile, where
  // the edit was made. The second post of the profile is therefore 995, the one pinned and opened
  // alone.
  await expect.poll(() => shown('Hello club')).toBe(lists.length + 1);

  pinned.pop();
  // Only requests from here on count in the check below, as opening the lists has sent some of its
  // own.
  const asked = backend().received.length;
  await menu();
  await button('Delete post').click();
  await button('Delete').click();
  await expect.poll(() => shown('Hello club')).toBe(0);
  // The post has gone from every list without a request for one.
  expect(
    backend()
      .received.slice(asked)
      .some(({ operation }) => /Posts$/.test(operation)),
  ).toBe(false);
  // The profile closes, and the page with the single post comes to the top. It has nothing left to
  // show but a notice.
  rootStack.back();
  await expect.element(page.getByText('This post is no longer there.')).toBeVisible();
});

test('a new post shows its photo from the device, and an older one with the same words keeps its own', async () => {
  const { posts } = backend().store.of(postsSeed);
  // The older post gets the same author and the same words, so the two can't be told apart by
  // these.
  Object.assign(posts[1]!, { author: 1, content: 'Good morning', pictures: ['/files/older.svg'] });
  rootStack.reset(<PostsPage />);
  await expect.poll(() => cards().length).toBe(20);
  // The width of 7 marks this picture: reading it back below proves that the device's file has
  // really been loaded, not just that an address is set.
  const sun = '<svg xmlns="http://www.w3.org/2000/svg" width="7" height="7"/>';
  const photo = new File([sun], 'sun.svg', { type: 'image/svg+xml' });
  const shared = { contentType: 'image', files: [photo], contents: 'Good morning', isFromQuote: true } as const;
  rootStack.open('page', <AddNewPostPage {...shared} />);
  await button('Post').click();
  const pictures = () =>
    cards()
      .filter((card) => card.textContent!.includes('Good morning'))
      .map((card) => card.querySelector<HTMLImageElement>('button > img')!);
  await expect.poll(pictures).toHaveLength(2);
  const [own, older] = pictures();
  expect(own!.src).toMatch(/^blob:/);
  await expect.poll(() => own!.naturalWidth).toBe(7);
  expect(older!.src).toContain('/files/older.svg');
});
