/*
 * Runs the news requests through `ask` against the started back end, with member 1 signed in
 * before each test. A typical test changes something with one request and checks it by reading
 * with another, so it covers the client's conversion of replies as well as the handlers. Paged
 * lists are read to their end, because most of the expected numbers count whole lists. Those
 * numbers follow from the seed data, so a change to the seeds changes them too.
 */
import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { homepage } from '@/api/home';
import {
  commentPostWithoutFile,
  createUpdateNews,
  draftNewsList,
  newsAuthorDetails,
  newsCommentLists,
  newsDetails,
  newsList,
  requestForAuthor,
  savedNewsList,
  saveUnSaveNews,
  saveUserInterestinNews,
} from '@/api/news';
import { postDetails } from '@/api/posts';
import { getProfile } from '@/api/profile';
import { signInAs, startBackend } from '@/testing/backend';

startBackend();
beforeEach(() => signInAs(1));

/**
 * The village switch is off as an empty text, not as "0": the handler tests only whether the value
 * is empty, so "0" would turn it on.
 */
type Search = { category_id?: string; searchText?: string; isMyVillage?: '' | '1' };
const pageOf = (page: number, { category_id = '', searchText = '', isMyVillage = '' }: Search = {}) =>
  ask(newsList, { category_id, page, limit: '5', searchText, isMyVillage });
const details = async (news_id: string) => (await ask(newsDetails, { news_id })).data;

/** Loads all pages, and returns their items. */
async function all<T>(load: (page: number) => Promise<{ data: T[]; loadMore: unknown }>): Promise<T[]> {
  const items: T[] = [];
  // Anything but the number 1 in `loadMore` ends the loop, also a reply that has none.
  for (let page = 1, more: unknown = 1; more === 1; page += 1) {
    const { data, loadMore } = await load(page);
    items.push(...data);
    more = loadMore;
  }
  return items;
}
const allNews = (search?: Search) =>
  all(async (page) => {
    const { data, loadMore } = await pageOf(page, search);
    return { data: data.forYou, loadMore };
  });

test('news come page by page, with the same featured and breaking ones beside each', async () => {
  const news = await allNews();
  // Distinct ids are counted, so an article that came twice and pushed another off its page would
  // lower the number.
  expect(new Set(news.map(({ id }) => id)).size).toBe(37);
  expect(news.filter(({ user }) => user.name === 'Lakshmi Nair')).toHaveLength(23);
  for (const page of [1, 2]) {
    const { breakingNewsList, featuredNewsList } = (await pageOf(page)).data;
    expect([breakingNewsList.length, featuredNewsList.length]).toEqual([6, 5]);
    expect((await ask(homepage)).data.breakingNews).toEqual(breakingNewsList);
  }
  expect(await allNews({ category_id: '705' })).toEqual([]);
  // The spaces and capitals show that the search trims and lowercases: " LAKE " looks for "lake".
  expect((await allNews({ searchText: ' LAKE ' })).map(({ name }) => name)).toContain('The lake is clean again');
  expect((await allNews({ isMyVillage: '1' })).length).toBeGreaterThan(5);
});

test('an edit sends back what an article holds, and drafts are seen by their author only', async () => {
  const { newsDetails: stored } = await details('10');
  // Article 10 has an even id, so its switches leave the handler as texts. A "0" would pass for
  // true in a plain check; the booleans here show that the client converts them.
  expect(stored).toMatchObject({
    comment_allowed: true,
    categories: 'Culture',
    news: { is_featured: true, is_breaking: false, locations: 'Surat, Bengaluru', category_id: '703' },
  });
  // Apart from the title and banner, the form repeats what is stored, with the places as a list
  // instead of one text. The `news` part must therefore come back unchanged after saving.
  const form = {
    category_id: '703',
    title: 'A loom for you',
    description: stored.description,
    id: '10',
    comment_allowed: '1',
    locations: ['Surat', 'Bengaluru'],
    is_breaking: '0',
    is_featured: '1',
    save_status: '0',
    banner_image: new File(['…'], 'loom.png'),
  };
  expect((await ask(createUpdateNews, form)).data.id).toBe('10');
  expect((await details('10')).newsDetails).toMatchObject({ name: 'A loom for you', news: stored.news });

  // An empty id makes a new article, and `save_status` "1" makes it a draft, which the 14 below
  // include.
  const { id } = (await ask(createUpdateNews, { ...form, id: '', save_status: '1' })).data;
  expect(await all((page) => ask(draftNewsList, { page }))).toHaveLength(14);
  await expect(ask(createUpdateNews, { ...form, title: 'Lottery' })).rejects.toThrow("lotteries isn't allowed");
  await expect(ask(createUpdateNews, { ...form, id: '9' })).rejects.toThrow('isn’t yours');
  await signInAs(2);
  // Another member's draft gets the same answer as an article that doesn't exist.
  await expect(details(id)).rejects.toThrow('This article is no longer there.');
  await expect(ask(createUpdateNews, { ...form, id: '' })).rejects.toThrow('Only news authors');
});

test('members save articles, tell their interests and ask to write', async () => {
  const saved = () => all((page) => ask(savedNewsList, { page }));
  expect(await saved()).toHaveLength(10);
  // Article 9 starts out as saved. The handler toggles, so this request takes the list from 10 to
  // 9, and the next one puts the article back.
  expect((await ask(saveUnSaveNews, { news_id: '9', isSaved: false })).message).toBe('No longer saved.');
  expect(await saved()).toHaveLength(9);
  expect((await ask(saveUnSaveNews, { news_id: '9', isSaved: true })).message).toBe('Saved.');
  expect((await details('9')).newsDetails.is_user_news_saved).toBe(true);

  const chosen = { category_ids: ['704', '702'], states: ['Gujarat'], district: ['Bengaluru Urban', 'Kutch'] };
  expect((await ask(saveUserInterestinNews, chosen)).data).toEqual([
    { name: 'category', value: '704, 702' },
    { name: 'states', value: 'Gujarat' },
    { name: 'district', value: 'Bengaluru Urban, Kutch' },
  ]);
  // Interests change only the order and drop nothing, so just the first page is sure to hold
  // chosen articles.
  expect((await pageOf(1)).data.forYou.every(({ category_id }) => /70[24]/.test(category_id))).toBe(true);

  // The author has 23 articles that this member can see. With ten to a page, the third page has
  // the last 3.
  const { authorDetails, authorNewsList } = (await ask(newsAuthorDetails, { author_id: '5', page: 3 })).data;
  expect([authorDetails.name, authorDetails.phone, authorNewsList.length]).toEqual(['Lakshmi Nair', '', 3]);
  await signInAs(2);
  await ask(requestForAuthor, { type: 'request' });
  // Asking only marks the request; the member isn't an author yet.
  expect((await ask(getProfile)).data).toMatchObject({ is_news_author: 0, author_request: 1 });
});

test.each([
  ['news', '9', 23],
  ['post', '999', 5],
] as const)('comments on a %s are counted, answered and listed once', async (type, id, count) => {
  const list = () => all((page) => ask(newsCommentLists, { news_id: id, page, type }));
  // Without a comment id the text becomes a new comment; with one it becomes an answer to that
  // comment.
  const say = (comment: string, public_post_comment_id = '') =>
    ask(commentPostWithoutFile, { post_id: id, comment, public_post_comment_id, type, before: [] });
  expect(await list()).toHaveLength(count);
  await say('First!');
  // A new comment goes to the top, so `second` is one that was there before.
  const [first, second] = await list();
  expect(first).toMatchObject({ comment: 'First!', file: '', user: { name: 'Asha Patel' } });
  await say('Agreed', second!.id);
  expect((await list())[1]!.replies.at(-1)).toMatchObject({ comment: 'Agreed' });
  await expect(say('A lottery')).rejects.toThrow("lotteries aren't allowed");
  await expect(say('Hm', '1')).rejects.toThrow('This comment is no longer there.');

  const comments = await list();
  // Only "First!" adds to the list: the answer sits inside its comment, and the two refused texts
  // leave nothing. For the news article that makes 23 + 1 = 24, for the post 5 + 1 = 6.
  expect(new Set(comments.map((comment) => comment.id)).size).toBe(count + 1);
  const counted =
    type === 'news'
      ? (await details(id)).newsDetails.totalComment
      : (await ask(postDetails, { post_id: id })).data.comments_count;
  expect(counted).toBe(count + 1);
});
