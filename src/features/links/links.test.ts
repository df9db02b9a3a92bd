/*
 * Checks which page a link or an instruction leads to, without rendering anything: `pageOfLink`
 * and `pageOfInstruction` return React elements, and `check` compares their type and props. The
 * tables pair an input with the screen expected for it, or with `nothing`. The last test instead
 * runs `deepLinkingPage` on a stack of its own and looks at what lies on it.
 */
import type { ComponentType, ReactElement } from 'react';
import { describe, expect, test } from 'vitest';
import type { InstructionData } from '@/api/home';
import { GivenUp } from '@/core/GivenUp';
import { globals } from '@/core/globals';
import { endWaits } from '@/core/memberValue';
import { BloodDonateList, BloodDonorProfile } from '@/features/blood-donors';
import { FreeBusinessListingScreen } from '@/features/business-management';
import { MainExtendedViewScreen, TabbedBusinessProfile } from '@/features/business-profile';
import { DocumentDetailsScreen, ViewDocumentsPageUI } from '@/features/documents';
import { EventDetails } from '@/features/events';
import { ViewGroup } from '@/features/group-page';
import { JobDetailsScreenNew } from '@/features/jobs';
import { MagazineDetails } from '@/features/magazines';
import { NewsDetailsScreen } from '@/features/news';
import { SinglePostDetailsScreen } from '@/features/posts';
import { WriteQuote } from '@/features/quotes';
import { RewardsPage } from '@/features/rewards';
import { SurveyDetailsPage } from '@/features/surveys';
import { PageStack } from '@/navigation/PageStack';
import { setTestFlavour } from '@/testing/backend';
import { InstructionDetailsPage, LinkWebview } from '.';
import { pageOfInstruction } from './instructions';
import { pageOfLink } from './links';
import { deepLinkingPage } from './opening';

// Has to run at the top level: `shared` reads `globals` while the tables are being built, which is
// before any test or hook runs.
setTestFlavour();

/**
 * The props are partial, so a row names only those that matter to it.
 */
type Opened<Props> = [screen: ComponentType<Props>, props?: Partial<Props>];
/**
 * Checks the props against the row's own screen, then widens the type so that rows with different
 * screens fit into one table.
 */
const opens = <Props>(...opened: Opened<Props>) => opened as Opened<never>;
/**
 * For inputs that are refused. `pageOfLink` then gives null and doesn't fall back to the web page.
 */
const nothing = null;

/**
 * A page of null becomes an empty object without a type, and `expected?.[0]` is undefined for
 * `nothing`, so one comparison covers both cases. A page that is missing fails there, and so does
 * one that nobody expected.
 */
function check(page: unknown, expected: Opened<never> | null): void {
  const { type, props } = (page ?? {}) as Partial<ReactElement>;
  expect(type).toBe(expected?.[0]);
  // Props that the row leaves out are ignored. `opens(RewardsPage)` therefore checks the type
  // alone.
  if (expected) expect(props).toMatchObject(expected[1] ?? {});
}

const web = 'https://club.example/';

// The order of `targets` decides, not the place in the link. "group?postId=4&groupId=9&userId=3"
// holds "post" and "group", and since "post" stands earlier in that table, post 4 opens.
describe('a link opens what its first marker names', () => {
  // The first needed value may not be empty, while the others need only be present: "groupId="
  // opens nothing, and so does "jobId=2" without a `userId`. "grpId=" isn't needed and counts as
  // 0. A business may be named by the path alone, but only before "?lang=", which is why
  // "home/business-detail/shop-1" opens nothing and the café does open.
  test.each([
    [
      'home/business-detail/shop-1?businessName=shop-1',
      opens(TabbedBusinessProfile, { businessId: 'shop-1', referenceBy: '' }),
    ],
    ['home/business-detail/shop-1', nothing],
    ['home/business-detail/caf%C3%A9-1?lang=hi', opens(TabbedBusinessProfile, { businessId: 'café-1' })],
    [
      'x?document_file_url=https%3A%2F%2Fclub.example%2Fa.pdf&file_name=a%20b.pdf',
      opens(ViewDocumentsPageUI, { documentUrl: 'https://club.example/a.pdf', documentType: '', fileName: 'a b.pdf' }),
    ],
    ['x?document_file_url=javascript:alert(1)', opens(ViewDocumentsPageUI, { documentUrl: '' })],
    ['home/post/4?postId=4', opens(SinglePostDetailsScreen, { postId: '4', siteId: '' })],
    ['group?postId=4&groupId=9&userId=3', opens(SinglePostDetailsScreen, { postId: '4' })],
    ['person/asha?businessName=asha', opens(MainExtendedViewScreen, { entityId: 'asha', isDeepLink: true })],
    ['event?eventId=6', opens(EventDetails, { eventId: '6' })],
    ['job?jobId=2', nothing],
    ['job?jobId=2&userId=3', opens(JobDetailsScreenNew, { jobId: '2', referenceBy: '3' })],
    [
      'template/details?templateId=7&templateFileName=a.png&grpId=',
      opens(WriteQuote, { openingSource: 'deepLink', templateId: 7, templateFileName: 'a.png', groupId: 0 }),
    ],
    [
      'template/details?templateId=7&templateFileName=a.png&grpId=15&grpName=Family',
      opens(WriteQuote, { groupId: 15, groupName: 'Family' }),
    ],
    ['template/details?templateId=seven&templateFileName=a.png', nothing],
    ['group?groupId=9', nothing],
    ['group?groupId=9&userId=3', opens(ViewGroup, { groupId: '9' })],
    ['group?groupId=&userId=3', nothing],
    ['news?newsId=9&userId=3', opens(NewsDetailsScreen, { newsId: '9' })],
    ['rewards?redeemOfferId=1', opens(RewardsPage)],
    ['register_business', opens(FreeBusinessListingScreen)],
    ['home/add-business&userId=3', opens(FreeBusinessListingScreen)],
    ['blood_donors?donorId=12', opens(BloodDonorProfile, { donorId: '12' })],
    ['blood_donor', opens(BloodDonateList, { openBloodGroupUpdate: false })],
    ['update_blood', opens(BloodDonateList, { openBloodGroupUpdate: true })],
    ['magazine?magazineId=5&userId=3', opens(MagazineDetails, { magazineId: '5' })],
    ['document_details?documentId=8&userId=3', opens(DocumentDetailsScreen, { documentId: '8' })],
    ['about?sale=100%', opens(LinkWebview, { url: `${web}about?sale=100%` })],
  ])('%s', (link, expected) => check(pageOfLink(web + link), expected));

  // None of these holds a marker, so it is `isWebAddress` that refuses them. In the last one
  // "club.example" is only a user name, and the host is "other.example".
  test.each(['javascript:alert(1)', 'data:text/html,hello', 'hello', 'https://club.example@other.example/'])(
    '%s opens nothing',
    (link) => expect(pageOfLink(link)).toBeNull(),
  );

  // The host starts with a Cyrillic letter. `new URL(link).href` writes such a host in its ASCII
  // form, so the title bar of `LinkWebview` shows a name that nobody takes for "club.example".
  test('a web page can’t pass for another one by letters that look the same', () => {
    check(pageOfLink('https://сlub.example/'), opens(LinkWebview, { url: 'https://xn--lub-3ed.example/' }));
  });
});

describe("the app's own share links open what they name", () => {
  // The page is encoded as a whole, so its own "?" and "&" stay inside `reopenUrl`. The page's
  // values are read from `ids`, which follow outside it.
  const shared = (page: string, ids: string) =>
    `${globals.share_url}share?reopenUrl=${encodeURIComponent(globals.web_url + page)}&${ids}`;
  // The folder is tried before the whole link. "place/post-office&businessName=post-office" is cut
  // to "place/post-office" and then to "place/", which finds the place. In the whole link "post"
  // would match first, and without a `postId` nothing would open. The template's "poster.png" and
  // "For your event" hold earlier markers in the same way.
  test.each([
    [
      shared('home/business-detail/post-shop?businessName=post-shop', 'businessName=post-shop&&reference_by=7'),
      opens(TabbedBusinessProfile, { businessId: 'post-shop', referenceBy: '7' }),
    ],
    [
      shared('place/post-office&businessName=post-office', 'businessName=post-office&userId=3'),
      opens(MainExtendedViewScreen, { entityId: 'post-office' }),
    ],
    [
      shared('template/details/7', 'templateId=7&templateFileName=poster.png&userId=3&grpId=0&title=For your event'),
      opens(WriteQuote, { templateId: 7 }),
    ],
    [shared('home/post/4?postId=4&userId=3', 'postId=4'), opens(SinglePostDetailsScreen, { postId: '4' })],
    [shared('group/details/9?groupId=9&userId=3', 'groupId=9&userId=3'), opens(ViewGroup, { groupId: '9' })],
    [shared('blood_donors/details/12', 'donorId=12&userId=3'), opens(BloodDonorProfile, { donorId: '12' })],
    [shared('survey/details/1', 'surveyId=1&userId=3'), opens(SurveyDetailsPage, { surveyId: '1' })],
  ])('%s', (link, expected) => check(pageOfLink(link), expected));
});

// The refused rows stand for three different reasons: a job id that is no whole number, an empty
// id where one is needed, and a kind in the wrong letter case.
test.each([
  ['text', 'Hello', opens(InstructionDetailsPage, { kind: 'text', text: 'Hello' })],
  ['image', '', opens(InstructionDetailsPage, { kind: 'image', fullUrl: 'picture.png' })],
  ['business', '4', opens(TabbedBusinessProfile, { businessId: '4', name: 'See it', isDeepLink: false })],
  ['job', '12', opens(JobDetailsScreenNew, { jobId: '12' })],
  ['job', 'twelve', nothing],
  ['post', '', nothing],
  ['Text', 'Hello', nothing],
])('an instruction of the kind "%s" to "%s"', (navigatetype, navigateto, expected) => {
  // "See it" and "picture.png" in the expectations come from here, as they are the same for each
  // row.
  const instruction = { navigatetype, navigateto, button_name: 'See it', full_url: 'picture.png' } as InstructionData;
  check(pageOfInstruction(instruction), expected);
});

test('a link opens no page over the sign-in of a session that has ended meanwhile', async () => {
  const stack = new PageStack();
  // Not awaited yet, because the opening must still be under way when `endWaits` runs.
  const opening = deepLinkingPage(stack, `${web}post?postId=1`);
  endWaits();
  // The rejection matters as much as the empty stack: `openForMember` keeps a link for the next
  // sign-in only on `GivenUp`.
  await expect(opening).rejects.toThrow(GivenUp);
  expect(stack.present).toEqual([]);
  // The same link opens now, so `endWaits` gives up the waits that were running and doesn't block
  // later ones.
  await deepLinkingPage(stack, `${web}post?postId=1`);
  expect(stack.present).toHaveLength(1);
});
