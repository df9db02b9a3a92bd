/*
 * Runs the news operations against a local back end, with some answers replaced and others lost.
 * The first test gives the readers incomplete articles. The second loses the reply of each change
 * and then looks at what is stored; its steps build on one another, so their order matters.
 */
import { beforeEach, expect, test } from 'vitest';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { allRows } from './allRows';
import { ask } from './ask';
import { commentPostWithoutFile, createUpdateNews, newsCommentLists, newsDetails, newsList } from './news';

const backend = startBackend();
beforeEach(() => signInAs(1));

type Search = { category_id?: string; searchText?: string; isMyVillage?: '' | '1' };
const pageOf = (page: number, { category_id = '', searchText = '', isMyVillage = '' }: Search = {}) =>
  ask(newsList, { category_id, page, limit: '5', searchText, isMyVillage });
const details = async (news_id: string) => (await ask(newsDetails, { news_id })).data;

test('an article that lacks what others have can be read, and hides none of them', async () => {
  // The null row is dropped, while the article with a null `user` stays and gets a person of empty
  // texts.
  backend().trouble('newsList', { body: { status: 1, data: { forYou: [{ id: 7, name: 'Kite', user: null }, null] } } });
  expect((await pageOf(1)).data).toMatchObject({
    forYou: [{ id: '7', name: 'Kite', visits: '', user: { id: '' } }],
    breakingNewsList: [],
  });
  expect((await details('11')).newsDetails).toMatchObject({ comment_allowed: false, user: { name: '' }, visits: '' });
  // A missing `comment_allowed` means that comments are allowed.
  backend().trouble('newsDetails', { body: { status: 1, data: { newsDetails: { id: 3 } } } });
  expect(await details('3')).toMatchObject({ newsDetails: { comment_allowed: true, totalComment: 0 }, comments: [] });
});

test('what is written arrives once, though its reply got lost', async () => {
  const comments = () => allRows((page) => ask(newsCommentLists, { news_id: '9', page, type: 'news' }));
  const say = (comment: string, public_post_comment_id = '', before: string[] = []) => {
    loseReply('/commentPost');
    return ask(commentPostWithoutFile, { post_id: '9', comment, public_post_comment_id, type: 'news', before });
  };
  const [oldest] = (await comments()).slice(-1);
  await say('Me too');
  await say('Me too');
  await say('Me too', oldest!.id);
  const [second, first, ...others] = await comments();
  expect([second, first, others.at(-1)!.replies[0]].map((one) => one?.comment)).toEqual(Array(3).fill('Me too'));
  // Besides the two new comments there are only 23 others, so no lost reply has led to a second
  // copy.
  expect(others).toHaveLength(23);
  const answersOf = async () => (await comments()).find(({ id }) => id === oldest!.id)!.replies.map(({ id }) => id);
  // The earlier answer has the same words and author. Its id goes along in `before`, so that it
  // isn't taken for the new one.
  await say('Me too', oldest!.id, await answersOf());
  expect(await answersOf()).toHaveLength(oldest!.replies.length + 2);

  const form = {
    category_id: '703',
    title: 'Two looms',
    description: '…',
    id: '',
    comment_allowed: '1',
    locations: ['Surat'],
    is_breaking: '0',
    is_featured: '0',
    banner_image: new File(['…'], 'loom.png'),
  };
  loseReply('/createUpdateNews');
  const { id } = (await ask(createUpdateNews, { ...form, save_status: '1' })).data;
  expect((await details(id)).newsDetails.name).toBe('Two looms');
  // With an id, the change counts as arrived once the article is no longer a draft.
  loseReply('/createUpdateNews');
  await ask(createUpdateNews, { ...form, id, save_status: '0' });
  // An article that waits for the club stands in no list, so nothing tells whether it has arrived.
  loseReply('/createUpdateNews');
  await expect(ask(createUpdateNews, { ...form, save_status: '0' })).rejects.toThrow('may have arrived');
});
