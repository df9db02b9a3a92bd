import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { ask } from '@/api/ask';
import { type NewsDetails, newsDetails } from '@/api/news';
import { MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { takePhoto } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { button, toldText } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { newsSeed } from '../../../../backend/data/news';
import { NewsSettings, WriteNewsScreen } from '..';

vi.mock('@/platform/photos', async (original) => ({ ...(await original<object>()), takePhoto: vi.fn() }));

const backend = startBackend();
const sent = (operation: string) => backend().received.filter((request) => request.operation === operation);

beforeEach(async () => {
  await signInAs(1);
  MyApp.hideMessage();
});

const loomArticle = async () => (await ask(newsDetails, { news_id: '10' })).data.newsDetails;
const bannerOf = async ({ business_logo_url }: NewsDetails) => (await fetch(business_logo_url)).text();

test('an edited word takes all that was not touched along', async () => {
  const onSaved = vi.fn();
  const article = await loomArticle();
  rootStack.reset(<p>Below</p>);
  rootStack.open('page', <WriteNewsScreen article={article} onSaved={onSaved} />);
  await showStack();
  await page.getByText('eight looms').dblClick();
  await userEvent.keyboard('nine');
  // Meanwhile another phone has added a place, and taken the article back to the drafts.
  await button(/Surat/).click();
  const stored = backend().store.of(newsSeed).find('10')!;
  Object.assign(stored, { locations: `${stored.locations}, Jaipur`, state: 'draft' });
  await button('Publish').click();
  // The article waits for the club again.
  await expect.poll(() => onSaved.mock.calls).toEqual([[true]]);
  expect(sent('createUpdateNews')[0]!.values).toMatchObject({
    id: '10',
    title: 'A loom for everybody',
    category_id: '703',
    comment_allowed: '1',
    is_breaking: '0',
    is_featured: '1',
    locations: 'Bengaluru, Jaipur',
    save_status: '0',
    description: expect.stringContaining('<b>eight nine</b>'),
  });
  const saved = await loomArticle();
  expect(saved.business_logo_url).not.toBe(article.business_logo_url);
  expect(await bannerOf(saved)).toBe(await bannerOf(article));
  await expect.element(page.getByText('Below')).toBeVisible();
});

test('a published article is taken back to the drafts only after a question, and a draft without one', async () => {
  const states = () => sent('createUpdateNews').map(({ values }) => values.save_status);
  rootStack.reset(<WriteNewsScreen article={await loomArticle()} />);
  await showStack();
  await button('Save as draft').click();
  await expect.element(page.getByText('Members can’t see this article')).toBeVisible();
  await button('Cancel').click();
  expect(states()).toEqual([]);
  await button('Save as draft').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Save as draft' }).click();
  await expect.element(page.getByRole('heading', { name: 'A loom for everybody' })).toBeVisible();
  await button('Edit').click();
  await button('Save as draft').click();
  await expect.poll(states).toEqual(['1', '1']);
  await expect.element(page.getByText('This is a draft.')).toBeVisible();
  await expect.element(button('Share')).not.toBeInTheDocument();
  await button('Edit').click();
  await button('Publish').click();
  await expect.element(page.getByText('This article waits for the club’s approval.')).toBeVisible();
  await expect.element(button('Share')).not.toBeInTheDocument();
  await button(/^Asha Patel/).click();
  await page.getByText('A loom for everybody').last().click();
  await button('Share').click();
  await expect.element(page.getByText('only you can open it')).toBeVisible();
});

test('a refused article stays as it was written, and can be kept as a draft', async () => {
  rootStack.reset(<WriteNewsScreen />);
  await showStack();
  await button('Publish').click();
  for (const missing of ['News headline is required', 'Please select image', 'Please select location']) {
    await expect.element(page.getByText(missing).first()).toBeVisible();
  }
  await page.getByPlaceholder('News Headline').fill('   ');
  await button('Publish').click();
  expect(toldText()).toBe('News headline is required');
  await page.getByPlaceholder('News Headline').fill('The lottery');
  await page.getByRole('textbox', { name: 'Description' }).click();
  await userEvent.keyboard('   ');
  await button('Publish').click();
  expect(toldText()).toBe('Please enter news description');
  await userEvent.keyboard('Nobody wins');
  await button('Publish').click();
  expect(toldText()).toBe('Please select image');
  vi.mocked(takePhoto).mockResolvedValue(new File(['x'], 'lake.png', { type: 'image/png' }));
  await button('Browse').click();
  await page.getByText('FROM GALLERY').click();
  await expect.element(page.getByText('lake.png')).toBeVisible();
  await button('Publish').click();
  expect(toldText()).toBe('Please select location');
  await button('Add Location').click();
  await page.getByPlaceholder('Search place here').fill('Sur');
  await page.getByText('Surat', { exact: true }).click();

  // Enter in a field sends nothing, least of all as a draft.
  await page.getByRole('switch', { name: 'Featured News?' }).click();
  await userEvent.keyboard('{Enter}');
  await button('Publish').click();
  await expect.poll(toldText).toBe("News about lotteries isn't allowed.");
  await page.getByPlaceholder('News Headline').fill('The raffle');
  await button('Save as draft').click();
  await expect.element(page.getByRole('heading', { name: 'The raffle' })).toBeVisible();
  expect(toldText()).toBe('');
  expect(sent('createUpdateNews').map(({ values }) => values.save_status)).toEqual(['0', '1']);
  expect(sent('createUpdateNews').at(-1)!.values).toMatchObject({
    id: '',
    category_id: '701',
    locations: 'Surat',
    save_status: '1',
    description: expect.stringContaining('Nobody wins'),
  });
});

test('interests keep what the lists don’t know, and are there the next time', async () => {
  const stored = [
    { name: 'category', value: '701, 799' },
    { name: 'states', value: '' },
    { name: 'district', value: 'Bengaluru Urban, Atlantis' },
  ];
  await Pref.setString(Pref.newsSettings, JSON.stringify(stored));
  rootStack.reset(<p>Below</p>);
  const callback = vi.fn();
  rootStack.open('page', <NewsSettings />, { callback });
  await showStack();
  await button('Culture').click();
  backend().trouble('stateDistrictList', { status: 500 });
  await button('Add More').click();
  await expect.element(button('Save')).not.toBeInTheDocument();
  await button('Retry').click();
  await page.getByRole('checkbox', { name: 'All in Gujarat' }).click();
  await button('Save').click();
  await expect.element(page.getByText('Atlantis')).toBeVisible();
  await button('Save').click();
  await expect.poll(() => callback.mock.calls).toEqual([['refresh']]);
  expect(sent('saveUserInterestinNews')[0]!.values).toEqual({
    category_ids: '701, 799, 703',
    states: 'Gujarat',
    district: 'Bengaluru Urban, Atlantis',
  });
  expect(await Pref.getString(Pref.newsSettings)).toContain('701, 799, 703');
});
