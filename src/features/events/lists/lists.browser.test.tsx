import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { longLink } from '@/core/dynamicLinks';
import { MyApp, messages } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { rootStack } from '@/navigation/PageStack';
import { openShareSheet } from '@/platform/share';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { holdReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { eventsSeed } from '../../../../backend/data/events';
import { EventsDashboard } from '..';
import { eventsRefresh } from '../store';

vi.mock('@/platform/share', () => ({ openShareSheet: vi.fn(async () => true) }));
const backend = startBackend();

const card = (title: string) => page.getByRole('article').filter({ hasText: title });
const response = (title: string) => card(title).getByRole('button').nth(1);
const askedPages = () =>
  backend()
    .received.filter(({ operation }) => operation === 'eventList')
    .map(({ values }) => values.page);

const open = (siteId = '') => rootStack.reset(<EventsDashboard siteId={siteId} />);

beforeEach(async () => {
  forgetMember();
  MyApp.hideMessage();
  await signInAs(1);
  rootStack.reset(null);
  await showStack();
});

test('a tab without events asks for further pages until it has one, and says so only at the end', async () => {
  open();
  await expect.element(card('Sunrise walk')).toBeVisible();
  await page.getByRole('tab', { name: 'Online' }).click();
  await expect.element(card('<b>Kite</b> & Co')).toBeVisible();
  await expect.element(card('Bread by video')).toBeVisible();
  expect(askedPages()).toEqual([1, 2, 3, 4, 5]);

  open('7');
  await expect.element(card('School play')).toBeVisible();
  await page.getByRole('tab', { name: 'Online' }).click();
  await expect.element(page.getByText('No data found')).toBeVisible();
});

test('a failed first page has its reason and a way on', async () => {
  backend().trouble('eventList', { body: { status: 0, message: 'Closed for cleaning.' } });
  open();
  await expect.element(page.getByText('Closed for cleaning.')).toBeVisible();
  await button('Retry').click();
  await expect.element(card('Sunrise walk')).toBeVisible();
});

test('an answer shows at once in every list; one that is refused gives way to the former one', async () => {
  open();
  const answer = async (text: string) => {
    await response('Sunrise walk').click();
    await button(text).click();
  };
  await answer('Going');
  await expect.element(card('Sunrise walk')).toHaveTextContent('12 Going');
  await expect.element(response('Sunrise walk')).toHaveTextContent('Going');

  backend().trouble('userResponse', { body: { status: 0, message: 'Answers are closed.' } });
  const refuse = holdReply('/userResponse');
  await answer('Interested');
  await expect.element(response('Sunrise walk')).toHaveTextContent('Interested');
  await refuse();
  await expect.element(response('Sunrise walk')).toHaveTextContent('Going');
  expect(messages.value.map(({ text }) => text)).toContain('Answers are closed.');

  await page.getByRole('tab', { name: 'Offline' }).click();
  await expect.element(response('Sunrise walk')).toHaveTextContent('Going');
  await answer('Not Interested');
  await expect.poll(() => backend().store.of(eventsSeed).find(1)!.answers.get(1)).toBe('not interested');
});

test('a list that was on its way while the member answered doesn’t undo that', async () => {
  open();
  await expect.element(card('Sunrise walk')).toBeVisible();
  const { fetch } = globalThis;
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    if (String(input).endsWith('/eventList')) await arrival;
    return response;
  };
  const { find } = backend().store.of(eventsSeed);
  find(2)!.fields.title = 'Kathak night';
  eventsRefresh.raise();
  await expect.poll(askedPages).toHaveLength(2);
  await response('Sunrise walk').click();
  await button('Going').click();
  await expect.poll(() => find(1)!.answers.get(1)).toBe('going');
  arrive();
  await expect.element(card('Kathak night')).toBeVisible();
  await expect.element(response('Sunrise walk')).toHaveTextContent('Going');
});

test('a change loads all pages at hand anew, also for "Your Events" above them', async () => {
  open();
  await expect.element(card('Sunrise walk')).toBeVisible();
  await button('Your Events').click();
  await expect.element(card('Loom workshop').getByText('View/Edit')).toBeVisible();
  await expect.element(card('Craft auction')).toBeInTheDocument();

  const { events, find } = backend().store.of(eventsSeed);
  events.unshift({ ...find(3)!, id: 99, fields: { ...find(3)!.fields, title: 'Spinning class' } });
  eventsRefresh.raise();
  await expect.element(card('Spinning class')).toBeInTheDocument();
  await expect.element(card('Craft auction')).toBeInTheDocument();
});

test('a shared event tells when it starts, and links to its page', async () => {
  open('6');
  await expect.element(button('Share: Sunrise walk')).toBeVisible();
  backend().store.of(eventsSeed).find(1)!.fields.start_date = '2100-01-05';
  await button('Share: Sunrise walk').click();
  await expect.poll(() => vi.mocked(openShareSheet).mock.calls.length).toBe(1);
  const { text } = vi.mocked(openShareSheet).mock.calls[0]![0];
  expect(text).toMatch(
    /^Event start on \d\d-Jan-2100 06:00 AM( \(Asia\/Kolkata\))? \nHi, checkout this event \*Sunrise walk\*\n\nEight easy/,
  );
  const link = await longLink(text!.split('\n').at(-1)!);
  expect(link).toContain(`${encodeURIComponent('event/details/1')}&eventId=1&userId=1&siteId=6`);
});
