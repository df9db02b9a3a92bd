import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { newsDetails, saveUnSaveNews } from '@/api/news';
import { LocalDatabase } from '@/core/LocalDatabase';
import { giveUpWaiting, MyApp } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button, toldText } from '@/testing/openPage';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { newsSeed } from '../../../backend/data/news';
import { DraftList, NewsCommentList, NewsDetailsScreen, NewsTabs } from '.';
import { NewsAuthorScreen } from './article/NewsAuthorScreen';

const ROHAN = 2;
const LAKSHMI = 5;
const FAIR = '9';

const backend = startBackend();
const received = (operation: string) =>
  backend()
    .received.filter((request) => request.operation === operation)
    .map(({ values }) => values);

beforeEach(async () => {
  await new LocalDatabase().forgetMember();
  MyApp.hideMessage();
  await signInAs(ROHAN);
  rootStack.reset(null);
  await showStack();
});

test('a comment that fails can be posted again, and then stands first on the article', async () => {
  rootStack.reset(<NewsDetailsScreen newsId={FAIR} />);
  await button('Add a comment..').click();
  await page.getByRole('textbox').fill('   ');
  await expect.element(button('Post')).toBeDisabled();
  await page.getByRole('textbox').fill('See you there');
  backend().trouble('commentPost', { status: 500 });
  await button('Post').click();
  await expect.poll(toldText).not.toBe('');
  await expect.element(page.getByRole('textbox')).toHaveValue('See you there');

  const bringBack = loseReply('/commentPost', { goesDown: true });
  await button('Post').click();
  await expect.poll(toldText).toContain('No connection');
  bringBack();
  await button('Post').click();
  await expect.element(page.getByRole('heading', { name: 'Comments 24' })).toBeVisible();
  await expect.element(page.getByRole('article').nth(1)).toHaveTextContent('See you there');

  // Now the connection holds, and nothing else has the page load anew.
  await button('Add a comment..').click();
  await page.getByRole('textbox').fill('At ten');
  await button('Post').click();
  await expect.element(page.getByRole('article').nth(1)).toHaveTextContent('At ten');
});

test('an answer names its comment, and whoever opened the list learns the number of comments', async () => {
  const totals: number[] = [];
  rootStack.reset(<NewsCommentList itemId="1000" type="post" onTotal={(total) => totals.push(total)} />);
  await button('Add a comment..').click();
  await page.getByRole('textbox').fill('Well done');
  await button('Post').click();
  await expect.element(page.getByRole('article').first()).toHaveTextContent('Well done');
  expect(totals.at(-1)).toBe(totals[0]! + 1);

  await button('Reply').first().click();
  await expect.element(page.getByText('Reply to: Rohan Mehta')).toBeVisible();
  await page.getByRole('textbox').fill('Thanks');
  await button('Post').click();
  await expect.element(page.getByRole('article').first()).toHaveTextContent('Thanks');
  const [comment, answer] = received('commentPostWithoutFile');
  expect(comment).toMatchObject({ post_id: '1000', public_post_comment_id: '', type: 'post' });
  expect(answer?.public_post_comment_id).toMatch(/^\d+$/);
});

test('every article comes once, also after a page that failed, and its page knows its neighbours', async () => {
  rootStack.reset(<NewsTabs />);
  const rows = page.getByRole('listitem');
  await expect.element(rows.nth(4)).toBeVisible();
  const featured = page.getByRole('heading', { name: 'Featured News' });
  await expect.element(featured).toBeVisible();
  backend().trouble('newsList', { status: 500 });
  rows.nth(4).element().scrollIntoView();
  await button('Retry').click();
  await expect.element(rows.nth(9)).toBeInTheDocument();
  const headlines = rows.elements().map((row) => row.textContent);
  expect(new Set(headlines).size).toBe(headlines.length);

  await rows.nth(1).click();
  await expect.element(button(/^Previous Article/)).toHaveTextContent('The bridge at the old mill');
  await expect.element(button(/^Next Article/)).toHaveTextContent('The lake is clean again');
});

test('an author’s articles go on after each full page, also where the last one is full', async () => {
  const { articles } = backend().store.of(newsSeed);
  const own = articles.filter(({ author, state }) => author === LAKSHMI && state === 'published');
  for (const article of own.slice(20)) article.state = 'draft';
  rootStack.reset(<NewsAuthorScreen authorId={String(LAKSHMI)} />);
  const rows = page.getByRole('listitem');
  const askedBelow = () => {
    rows.elements().at(-1)?.scrollIntoView();
    return received('newsAuthorDetails').map((question) => question.page);
  };
  await expect.poll(askedBelow).toEqual([1, 2, 3]);
  await expect.poll(() => rows.elements().length).toBe(20);
  expect(button('Retry').query()).toBeNull();
});

test('a request to become an author stays as it was after a refusal, and counts though its reply got lost', async () => {
  rootStack.reset(<NewsTabs />);
  backend().trouble('requestForAuthor', { body: { status: 0, message: 'Try again in May.' } });
  await button('Request For News Author').click();
  await expect.poll(toldText).toBe('Try again in May.');
  // Nobody is asked to try again: by then, the button would cancel the request.
  loseReply('/requestForAuthor');
  await button('Request For News Author').click();
  await expect.element(button('Cancel News Author Request')).toBeVisible();
  expect(toldText()).toBe('Done');
  await button('Cancel News Author Request').click();
  await expect.poll(toldText).toContain('Your request has been withdrawn.');
  await expect.element(button('Request For News Author')).toBeVisible();
});

test('what is no longer saved leaves the saved articles below at once', async () => {
  await signInAs(1);
  rootStack.reset(<NewsTabs />);
  await button('Saved').click();
  const lake = button(/^The lake is clean again/);
  await expect.element(lake).toBeInTheDocument();
  await lake.click();
  // Sent again without a look at the back end, the request would save the article again.
  const bringBack = loseReply('/saveUnSaveNews', { goesDown: true });
  await button('Remove from saved articles').click();
  await expect.poll(toldText).toContain('No connection');
  bringBack();
  await button('Remove from saved articles').click();
  await expect.element(button('Save article')).toBeVisible();
  rootStack.back();
  await expect.element(lake).not.toBeInTheDocument();
});

test('an article that is saved on one of its pages is so on the others', async () => {
  rootStack.reset(<NewsDetailsScreen newsId={FAIR} />);
  rootStack.open('page', <NewsDetailsScreen newsId={FAIR} />);
  await button('Save article').last().click();
  const marks = () => document.querySelectorAll('[aria-label="Remove from saved articles"]').length;
  await expect.poll(marks).toBe(2);
});

test('what another device has saved stays saved', async () => {
  rootStack.reset(<NewsDetailsScreen newsId={FAIR} />);
  await expect.element(button('Save article')).toBeVisible();
  await ask(saveUnSaveNews, { news_id: FAIR, isSaved: true });
  await button('Save article').click();
  await expect.element(button('Remove from saved articles')).toBeVisible();
  expect((await ask(newsDetails, { news_id: FAIR })).data.newsDetails.is_user_news_saved).toBe(true);
});

test('who goes on reading while an article is being saved can’t turn it back by another tap', async () => {
  rootStack.reset(<NewsDetailsScreen newsId={FAIR} />);
  const answer = holdReply('/saveUnSaveNews');
  const save = button('Save article');
  await save.click();
  giveUpWaiting();
  // Long enough not to count as the second tap of a double tap.
  await new Promise((resolve) => setTimeout(resolve, 800));
  await save.click();
  await answer();
  await expect.element(button('Remove from saved articles')).toBeVisible();
  expect(backend().received.filter(({ operation }) => operation === 'saveUnSaveNews')).toHaveLength(1);
});

test('authors edit, readers save, and an article without comments or author still reads', async () => {
  rootStack.reset(<NewsDetailsScreen newsId="11" />);
  await expect.element(page.getByRole('heading', { name: 'What the stars say about the harvest' })).toBeVisible();
  await expect.element(button(/^Former member/)).toBeDisabled();
  await expect.element(button('Save article')).toBeVisible();
  await expect.element(button('Edit')).not.toBeInTheDocument();
  await expect.element(button('Add a comment..')).not.toBeInTheDocument();

  await signInAs(1);
  rootStack.reset(<NewsDetailsScreen newsId="10" />);
  await expect.element(button('Edit')).toBeVisible();
  await expect.element(button('Save article')).not.toBeInTheDocument();
});

test('a draft opens in the editor, from which one comes back to the drafts', async () => {
  await signInAs(1);
  rootStack.reset(<DraftList />);
  await button(/^My first loom/).click();
  await expect.element(page.getByText('There is more to tell about this.')).toBeVisible();
  rootStack.back();
  await expect.element(page.getByRole('heading', { name: 'Drafts' })).toBeVisible();
});

test('each category has its own news, and a word finds the headlines that hold it', async () => {
  rootStack.reset(<NewsTabs />);
  await page.getByRole('tab', { name: 'Culture' }).click();
  const articles = page.getByRole('tabpanel', { name: 'Culture' }).getByRole('listitem');
  await expect.element(articles.filter({ hasText: 'A loom for everybody' })).toBeVisible();
  expect(articles.filter({ hasText: 'spring fair' }).elements()).toEqual([]);

  await button('Search').click();
  await page.getByRole('textbox').fill('spring');
  await expect.element(page.getByRole('main').last().getByText('Everything about the spring fair')).toBeVisible();
  expect(page.getByRole('main').last().getByText('A loom for everybody').elements()).toEqual([]);
});
