/*
 * Checks the extended pages in a real browser against a simulated back end. The tests put a page
 * on the root stack, act on it as a member would, and compare both what is shown and which
 * requests were received. A trouble set for an operation spoils one reply, after which the
 * operation works again, so a test can go from a failure to a successful second try.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { longLink } from '@/core/dynamicLinks';
import { messages } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { firstWebAddress } from '@/core/webAddress';
import { pageOfLink } from '@/features/links/links';
import { rootStack } from '@/navigation/PageStack';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { MainExtendedViewScreen as PlacePage, TabbedBusinessProfile } from '..';
import { CardSlider } from './CardSlider';
import { GetNearBySlider } from './GetNearBySlider';
import { MainExtendedViewScreen } from './MainExtendedViewScreen';

const backend = startBackend();
const asked = () => backend().received.map(({ operation }) => operation);
/**
 * Reaching the end of the content is what makes the list of further sections load the next one.
 */
const scrollToEnd = () => {
  const content = document.querySelector('main')!;
  content.scrollTop = content.scrollHeight;
};

async function open(entityId: string, isDeepLink = false): Promise<void> {
  rootStack.reset(<MainExtendedViewScreen entityId={entityId} isDeepLink={isDeepLink} />);
  await showStack();
}

/**
 * Each new section makes the page longer, so every poll scrolls to the new end before it looks for
 * the text.
 */
async function scrollTo(text: string): Promise<void> {
  await expect
    .poll(() => {
      scrollToEnd();
      return page.getByText(text, { exact: true }).elements().length;
    })
    .toBeGreaterThan(0);
}

// The language is set for each test, since the tests find buttons by their English names. A test
// may set another one before it opens a page.
beforeEach(async () => {
  await signInAs(2);
  await Pref.setString(Pref.currentAppLanguage, 'en');
});
// Takes the spies off the clipboard and window.open, so that no test sees the calls of another.
afterEach(() => vi.restoreAllMocks());

test('a linked place tells its sections one by one, past a refused one, and goes on after a failed one', async () => {
  await Pref.setString(Pref.currentAppLanguage, 'hi');
  // Status 0 in the body is a refusal, so the video section is passed over. The HTTP status 500
  // below is a failure that is thrown, so the list stops there and offers a retry.
  backend().trouble('getEntityVideo', { body: { status: 0, message: 'Not now' } });
  backend().trouble('getEntityKnowMore', { status: 500 });
  await open('sabarmati-riverfront', true);
  await expect.element(page.getByText('सुबह पाँच बजे से खुले')).toBeVisible();
  await scrollTo('Retry');
  // Sections load strictly in order: nearby places come after the failed section, so they can't
  // have been asked for yet.
  expect(asked()).not.toContain('getEntityNearBy');
  await button('Retry').click();
  await scrollTo('1 of 2');

  const sections = ['getEntityKnowMore', 'getEntityNearBy', 'getEntityCustomDetails'];
  // The last four requests start with the repeated one, which shows that the retry goes on at the
  // failed section and doesn't ask for the video again.
  expect(asked().slice(-4)).toEqual([...sections, 'getBusinessRatingsForExtendedView']);
  // The link has only the slug, but all other requests use the id.
  const [, ...others] = backend().received.map(({ values }) => values.entity_id ?? values.business_id);
  // The undefined comes from requests with neither kind of id, such as the one for the switches of
  // the sections.
  expect(new Set(others)).toEqual(new Set(['2001', undefined]));
  // Fourth from the end is the repeated request for further texts. The code "hi" has no entry
  // among the back end's names, so this is the fallback.
  expect(backend().received.at(-4)!.values.language).toBe('हिंदी');
  await expect.element(page.getByText('कैसे पहुँचें')).toBeVisible();
});

test('reviews are turned page by page, and begin anew with the one that the member writes', async () => {
  await open('2001');
  await scrollTo('1 of 2');
  // Several buttons may match the name. The reviews are the last section of the page, so theirs is
  // the last.
  const next = button('Next page').last();
  await next.click();
  // This click falls on the last page and must change nothing.
  await next.click();
  await expect.element(page.getByText('2 of 2')).toBeVisible();
  expect(page.getByText('They kept their word', { exact: false }).elements()).toHaveLength(1);

  await button('Rate us').click();
  await button('5 / 5').click();
  await page.getByRole('textbox').fill('Best at sunrise');
  await button('Submit').click();
  await expect.element(page.getByText('Best at sunrise')).toBeVisible();
  // Page 2 was open before, so this shows that writing a review leads back to the first page.
  await expect.element(page.getByText('1 of 2')).toBeVisible();
});

test('a suggestion stays written until it has been taken', async () => {
  await open('3001');
  const text = page.getByRole('textbox');
  await button('Suggestion').click();
  await text.fill('She teaches music');
  await button('Close').click();
  // Nothing is typed after this reopening, so the text sent below can only come from the kept
  // draft.
  await button('Suggestion').click();
  // Only the first submission is refused. The dialog must stay open for the second, which then
  // closes it and empties the draft.
  backend().trouble('suggestDescription', { body: { status: 0, message: 'Too short' } });
  await button('Submit').click();
  await expect.poll(() => messages.value[0]?.text).toBe('Too short');
  await button('Submit').click();
  await expect.element(text).not.toBeInTheDocument();
  expect(sent('suggestDescription').at(-1)!.values.description).toBe('She teaches music');
  await button('Suggestion').click();
  await expect.element(text).toHaveValue('');
});

test.each([
  ['2001', /^Gardens and walks along the river, open from/, PlacePage, { entityId: 'sabarmati-riverfront' }],
  ['10', /^\*Kumawat Nursery\*/, TabbedBusinessProfile, { businessId: 'kumawat-nursery' }],
])('what is shared of %s opens again from its link', async (id, text, type, props) => {
  const share = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  await open(id);
  await button('Share').click();
  await expect.poll(() => share.mock.calls.length).toBe(1);
  const [shared] = share.mock.calls[0]!;
  expect(shared).toMatch(text);
  // Follows the link out of the shared text to the long address behind it, and then to the page it
  // stands for, without opening that page.
  const link = await longLink(firstWebAddress(shared));
  // The expected types are the lazy screens of the feature's index; the screen that open puts on
  // the stack is imported directly and is a different value.
  expect(pageOfLink(link)).toMatchObject({ type, props: { ...props, isDeepLink: true } });
});

// Of "lake,,boats" only "lake" is expected, and of "lake, boats,birds" the first two, without the
// space. The number "98765 43210 " loses its spaces and gets 91 in front.
test.each([
  { metatags: 'lake,,boats', mobile: '98765 43210 ', tags: ['lake'], chat: '919876543210' },
  { metatags: 'lake, boats,birds', mobile: '', tags: ['lake', 'boats'], chat: null },
  { metatags: null, mobile: null, tags: [], chat: null },
])('tags and number of $metatags, $mobile', async ({ metatags, mobile, tags, chat }) => {
  const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
  // Replaces the whole reply, so the record has no fields but these.
  backend().trouble('getBusinessDetail', { body: { status: 1, data: { id: 3001, name: 'Lake', metatags, mobile } } });
  await open('3001');
  // The checks below read the document at once, without polling, so the page has to be drawn
  // first.
  await expect.element(button('Report')).toBeVisible();
  expect([...document.querySelectorAll('main li')].map((tag) => tag.textContent)).toEqual(tags);
  expect(button('WhatsApp').elements()).toHaveLength(chat ? 1 : 0);
  if (!chat) return;
  await button('WhatsApp').click();
  expect(openWindow.mock.calls[0]![0]).toContain(chat);
});

test('a slider stops at its ends and opens the card on show', async () => {
  const onOpen = vi.fn();
  const screen = await render(
    <CardSlider items={['Weaving', 'Dyeing']} onOpen={onOpen}>
      {(name) => name}
    </CardSlider>,
  );
  const cards = screen.container.querySelector('ul')!;
  await screen.getByRole('button', { name: 'Previous' }).click();
  expect(cards.scrollLeft).toBe(0);
  await screen.getByRole('button', { name: 'Next' }).click();
  // A card is as wide as the slider, so one width of scrolling means that the second card is on
  // show.
  await expect.poll(() => cards.scrollLeft).toBe(cards.clientWidth);
  await screen.getByRole('button', { name: 'Next' }).click();
  expect(cards.scrollLeft).toBe(cards.clientWidth);
  // Cards that are not on show are inert and can't be used, so the click has to wait until the
  // second one is free.
  await expect.poll(() => cards.querySelector('li:last-child')!.hasAttribute('inert')).toBe(false);
  cards.querySelector<HTMLElement>('li:last-child button')!.click();
  expect(onOpen).toHaveBeenCalledExactlyOnceWith('Dyeing');
});

// Zero takes the plural and only one takes the singular. The entity has no name, logo or rating,
// which must not keep the card from being drawn.
test.each([
  [0, '(0 reviews)'],
  [1, '(1 review)'],
])('a place nearby with %i reviews says so', async (total_review, text) => {
  const screen = await render(<GetNearBySlider entities={[{ id: 1, total_review }]} />);
  await expect.element(screen.getByText(text)).toBeVisible();
});
