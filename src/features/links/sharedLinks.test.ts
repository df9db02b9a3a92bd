/*
 * Shares records of several kinds through the app's own share functions and checks that the link
 * in the shared text leads back to the right screen. The platform's share sheet is replaced by a
 * mock, so each test reads the text that would have gone out. That text's link goes through
 * `longLink` and then `pageOfLink`, and the resulting element's type or props are compared. The
 * mock keeps its calls from one test to the next, which is why some tests clear it first.
 */
import type { ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { ask } from '@/api/ask';
import { generateQrCode } from '@/api/businesses';
import { longLink } from '@/core/dynamicLinks';
import { giveUpWaiting, messages, overlays } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { MainExtendedViewScreen, TabbedBusinessProfile } from '@/features/business-profile';
import { shareEntity } from '@/features/business-profile/extended/shareEntity';
import { DocumentDetailsScreen } from '@/features/documents';
import { shareDocument } from '@/features/documents/details/shareDocument';
import { EventDetails } from '@/features/events';
import { shareEvent } from '@/features/events/shareEvent';
import { ViewGroup } from '@/features/group-page';
import { shareGroup } from '@/features/group-page/page/shareGroup';
import { JobDetailsScreenNew } from '@/features/jobs';
import { shareJob } from '@/features/jobs/page/shareJob';
import { NewsDetailsScreen } from '@/features/news';
import { shareArticle } from '@/features/news/article/shareArticle';
import { WriteQuote } from '@/features/quotes';
import { shareQuote } from '@/features/quotes/preview/shareQuote';
import { openShareSheet } from '@/platform/share';
import { signInAs, startBackend } from '@/testing/backend';
import { pageOfLink } from './links';

vi.mock('@/platform/share', () => ({ openShareSheet: vi.fn(async () => true) }));
const backend = startBackend();

test.each([['short'], ['long']])('a shared business comes back by its %s link', async (kind) => {
  // With every request answered by status 500 no short link can be made, and the long one has to
  // be shared instead.
  if (kind === 'long') backend().fetch = async () => new Response('', { status: 500 });
  await ShareData.shareBusinessProfile({ business_slug: 'a&b #1' }, 'A & B', '7');
  const link = vi.mocked(openShareSheet).mock.lastCall![0].text!.split('\n')[2]!;
  // Proves that the two cases really took different ways; otherwise both could pass on the same
  // kind of link.
  expect(link.includes('/short-links/')).toBe(kind === 'short');
  const page = pageOfLink(await longLink(link)) as ReactElement;
  expect(page.props).toMatchObject({ businessId: 'a&b #1', referenceBy: '7', isDeepLink: true });
});

test('the code of a business opens it, whatever its name', async () => {
  const { business_url } = (await ask(generateQrCode, { business_id: '1' })).data;
  // The address must contain 'patel' for this to test another name. Business 1 is still expected,
  // so the name must not decide which page opens.
  const page = pageOfLink(business_url.replace('patel', 'post')) as ReactElement;
  expect(page.type).toBe(TabbedBusinessProfile);
  expect(page.props).toMatchObject({ businessId: '1' });
});

test('nothing is shared for those who went back while the link was made', async () => {
  vi.mocked(openShareSheet).mockClear();
  // A request that never settles keeps the share waiting, so that `giveUpWaiting` is what ends it.
  backend().fetch = () => new Promise(() => {});
  const sharing = shareJob({ id: '2' } as never);
  await vi.waitFor(() => expect(overlays.value).toHaveLength(1));
  giveUpWaiting();
  await sharing;
  expect(openShareSheet).not.toHaveBeenCalled();
  expect(messages.value).toHaveLength(0);
});

const quote = { templateId: '7', templateFileName: 'poster.png', categoryName: 'Fair & feast', groupId: 5 };
// Each row holds a name, the share function, its record, and the screen and props expected back.
// Typing the record as `never` lets functions with different parameters stand in one column. The
// template's id goes in as '7' and has to come back as the number 7.
test.each<[string, share: (record: never) => Promise<unknown>, record: object, screen: unknown, props: object]>([
  ['group', shareGroup, { id: '9', custom_greeting_message: 'Hello' }, ViewGroup, { groupId: '9' }],
  ['job', shareJob, { id: '2' }, JobDetailsScreenNew, { jobId: '2', referenceBy: '3' }],
  ['article', shareArticle, { id: '9', user: { name: 'Asha' } }, NewsDetailsScreen, { newsId: '9' }],
  [
    'event',
    (event) => shareEvent(event, '5'),
    { id: '6', start_date: '', event_repeat: '', timezone: {} },
    EventDetails,
    { eventId: '6' },
  ],
  ['document', shareDocument, { id: '8' }, DocumentDetailsScreen, { documentId: '8' }],
  ['place', shareEntity, { entity_type: 'Place', business_slug: 'a&b' }, MainExtendedViewScreen, { entityId: 'a&b' }],
  ['template', (one) => shareQuote(new File([], 'a.png'), '', one), quote, WriteQuote, { templateId: 7, groupId: 5 }],
])('a shared %s comes back by its link', async (_, share, record, screen, props) => {
  // The job's row expects this member's id, 3, as `referenceBy`.
  await signInAs(3);
  vi.mocked(openShareSheet).mockClear();
  await share(record as never);
  const { text } = vi.mocked(openShareSheet).mock.lastCall![0];
  // The texts differ in their layout, so the link is found by its pattern, up to the next white
  // space.
  const page = pageOfLink(await longLink(/https?:\S+/.exec(text!)![0])) as ReactElement;
  expect(page.type).toBe(screen);
  expect(page.props).toMatchObject(props);
});
