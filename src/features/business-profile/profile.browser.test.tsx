/*
 * Drives the business profile, its offers and its owner page in a browser against the test back
 * end. A test puts one screen at the bottom of `rootStack`, works it through its buttons, and
 * compares what is seen, the messages, the requests in `asked` and the stored records. `trouble`,
 * `holdReply` and `loseReply` spoil, delay or drop a reply before the step that needs it, so their
 * order among the clicks matters. The stack, messages, preferences and local copies are shared by
 * the whole page, which is why they are reset between tests.
 */
import { type ComponentProps, isValidElement, type ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { LocalDatabase } from '@/core/LocalDatabase';
import { MyApp, messages } from '@/core/MyApp';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { EditBusinessProfileScreen } from '@/features/business-management';
import { rootStack } from '@/navigation/PageStack';
import { asked, signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { claimsSeed } from '../../../backend/areas/claims';
import { directorySeed } from '../../../backend/data/directory';
import { membersSeed } from '../../../backend/data/members';
import { OwnerInfoScreen } from './OwnerInfoScreen';
import { ViewProductsScreen } from './offers/ViewProductsScreen';
import { TabbedBusinessProfile } from './TabbedBusinessProfile';

const backend = startBackend();

/**
 * The test of the own business passes the id that its screen also gets, and so meets "Edit
 * Business" where other members meet "Rate".
 */
async function signIn(id: number, businessId = ''): Promise<void> {
  await signInAs(id);
  thisBusinessId.set(businessId);
}

/**
 * Polls, because messages appear some time after a click. Only the first message counts; while
 * there is none, the match fails and is tried again.
 */
const said = (text: RegExp) => expect.poll(() => messages.value[0]?.text).toMatch(text);

/**
 * Replaces the whole stack, so no page of an earlier test lies under the screen. Once the stack is
 * drawn, later steps call `rootStack.reset` alone.
 */
async function open(screen: ReactNode): Promise<void> {
  rootStack.reset(screen);
  await showStack();
}

const listed = { isOtherUser: true, isDeepLink: false, name: 'Patel', referenceBy: '' };
/**
 * Here the id is a slug, as in a shared link. The referrer has to travel with the request for that
 * slug, as the first test checks.
 */
const linked = { ...listed, isDeepLink: true, businessId: 'patel-handlooms', referenceBy: '7' };

// A message left by an earlier test would be the first in the list and could satisfy or upset
// `said`.
beforeEach(async () => {
  await Pref.setString(Pref.isCommunityPerson, '1');
  await new LocalDatabase().forgetMember();
  MyApp.hideMessage();
});

test('a linked business is asked for by its slug, then by its id; a review stays written until it has been sent', async () => {
  await signIn(2);
  await open(<TabbedBusinessProfile {...linked} />);
  await expect.element(page.getByText('7 reviews')).toBeVisible();
  await expect.element(button('Claim')).not.toBeInTheDocument();
  await expect.element(button('Edit Business')).not.toBeInTheDocument();

  // If nobody has rated yet, the back end may refuse to tell the ratings. The first review can be written all the same.
  backend().trouble('getBusinessRatings', { body: { status: 0, message: 'No ratings yet' } });
  await button('Rate').click();
  await page.getByRole('button', { name: '4 / 5' }).click();
  await page.getByRole('textbox').fill('Lovely cloth');
  backend().trouble('addBusinessRating', { status: 500 });
  await button('Submit').click();
  await expect.poll(() => messages.value).toHaveLength(1);
  // The failed request must leave the dialog open with its text: `writeReview` closes it only
  // after the back end has accepted the review. The trouble is used up by then, so the second
  // Submit goes through.
  await expect.element(page.getByRole('textbox')).toHaveValue('Lovely cloth');
  await button('Submit').click();
  await expect.poll(() => messages.value[0]?.text).toBe('Thank you for your review.');
  await expect.element(page.getByText('8 reviews')).toBeVisible();

  // Submit was pressed twice, yet one entry is expected: the request that met status 500 isn't
  // listed here.
  expect(asked('addBusinessRating')).toEqual([{ user_id: '2', business_id: '1', rating: 4, comment: 'Lovely cloth' }]);
  // The dialog begins with the member's last review, even if another phone has changed their name.
  backend().store.of(membersSeed).byId(2)!.name = 'Rohan K. Mehta';
  await button('Rate').click();
  await expect.element(page.getByRole('textbox')).toHaveValue('Lovely cloth');
  await expect.element(page.getByRole('button', { name: '4 / 5' })).toHaveAttribute('aria-pressed', 'true');
  rootStack.back();
  expect(asked('getBusinessDetailsFromSlug')).toEqual([{ business_slug: 'patel-handlooms', reference_by: '7' }]);
  expect(asked('getBusinessDetails')).toEqual([{ business_id: '1' }]);
  expect(await Pref.getVisitedBusinesses()).toMatchObject([{ business_id: '1', name: 'Patel Handlooms' }]);
});

test('the own business shows its copy without a connection, and is edited only as the back end has it', async () => {
  await signIn(1, '1');
  await open(<TabbedBusinessProfile {...listed} businessId="1" />);
  await expect.element(button('Edit Business')).toBeVisible();
  await expect.element(button('Rate')).not.toBeInTheDocument();
  // Waits for the copy to be stored before the connection is spoilt. Without this, the next
  // opening might find nothing to show.
  await expect.poll(() => new LocalDatabase().getBusiness('1')).toContain('Patel Handlooms');

  // Two failures are needed: the first meets the reopened profile, which falls back to its copy,
  // and the second meets the tap on "Edit Business", which must give a message and open no editor.
  backend().trouble('getBusinessDetail', { status: 500, times: 2 });
  rootStack.reset(<TabbedBusinessProfile {...listed} businessId="1" />);
  await expect.element(page.getByRole('heading', { name: 'Patel Handlooms' })).toBeVisible();
  await expect.element(button('Retry')).toBeVisible();
  await button('Edit Business').click();
  await expect.poll(() => messages.value).toHaveLength(1);
  expect(rootStack.present).toHaveLength(1);

  await button('Edit Business').click();
  await expect.poll(() => rootStack.present).toHaveLength(2);
  await expect.element(button('Retry')).not.toBeInTheDocument();
  // Takes the editor's element from the stack to call its `onChange` directly, without working its
  // fields. The check with `isValidElement` also gives the props their type.
  const { element, id } = rootStack.top!;
  if (!isValidElement<ComponentProps<typeof EditBusinessProfileScreen>>(element)) throw new Error('No editor');
  expect(element.type).toBe(EditBusinessProfileScreen);
  // Two changes come one after the other, each with a single field. The second must not bring back
  // what the first removed, so afterwards neither heading may be shown.
  element.props.onChange({ products: [] });
  element.props.onChange({ services: [] });
  rootStack.close(id);
  await expect.element(page.getByRole('heading', { name: 'Owners' })).toBeVisible();
  await expect.element(page.getByRole('heading', { name: /Products|Services/ })).not.toBeInTheDocument();

  // The editor has to begin with what the back end has now. Otherwise it would save older texts over newer ones.
  backend().store.of(directorySeed).find(1)!.name = 'Patel Looms';
  await button('Edit Business').click();
  await expect.poll(() => rootStack.present).toHaveLength(2);
  expect((rootStack.top!.element as typeof element).props.businessData.name).toBe('Patel Looms');
  // The reply is held while the editor closes and "Edit Business" is tapped again, so the tap
  // comes before the profile has fresh data. The editor may open only with the answer.
  const answer = holdReply('/getBusinessDetail');
  rootStack.close(rootStack.top!.id, 'save');
  await button('Edit Business').click();
  await answer();
  await expect.poll(() => rootStack.present).toHaveLength(2);
  const { props } = rootStack.top!.element as typeof element;
  // `onChange` emptied the products in the profile alone, never in the store. A filled list
  // therefore shows that the editor began with the back end's record.
  expect(props.businessData.products).not.toEqual([]);
});

test('a business that nobody has can be claimed by its id, and has no way there without a position', async () => {
  await signIn(2);
  await open(<TabbedBusinessProfile {...linked} businessId="old-town-bookshop" />);
  await expect.element(button('Enquiry')).toBeVisible();
  await expect.element(button('Directions')).not.toBeInTheDocument();
  // Opens the claim dialog and picks a file. A test can't work the system's file chooser, so the
  // next click on an input is replaced: it fills `files` and sends the `change` event that a real
  // choice would cause. The replacement has to be in place before "Choose File" is clicked, and it
  // serves for one click.
  async function chooseDeed(): Promise<void> {
    await button('Claim').click();
    vi.spyOn(HTMLInputElement.prototype, 'click').mockImplementationOnce(function (this: HTMLInputElement) {
      const files = new DataTransfer();
      files.items.add(new File(['%PDF'], 'deed.pdf', { type: 'application/pdf' }));
      this.files = files.files;
      this.dispatchEvent(new Event('change'));
    });
    await page.getByRole('button', { name: /Choose File/ }).click();
    await expect.element(page.getByText('deed.pdf')).toBeVisible();
  }
  await chooseDeed();
  // The claim is stored although its reply is lost. So the first Submit can only warn, and the
  // second learns that the claim exists, which closes the dialog.
  loseReply('/claimEntity');
  await button('Submit').click();
  await said(/may have arrived/);
  await button('Submit').click();
  await said(/already claimed/);
  await expect.element(page.getByText('deed.pdf')).not.toBeInTheDocument();
  const { claims } = backend().store.of(claimsSeed);
  expect(claims).toMatchObject([{ entity: '9' }]);

  // Empties the stored list in place, so that the same business can be claimed again and the
  // ordinary course is seen too.
  claims.length = 0;
  await chooseDeed();
  await button('Submit').click();
  await expect.element(page.getByText('The club is checking your document.')).toBeVisible();
  await expect.element(button('Claim')).not.toBeInTheDocument();
});

test('a review whose reply got lost has been sent; an enquiry that may have arrived stays, with a warning', async () => {
  await signIn(2);
  await open(<TabbedBusinessProfile {...linked} />);
  await button('Rate').click();
  await button('5 / 5').click();
  await page.getByRole('textbox').fill('Lovely cloth');
  // The two lost replies must end differently. The review counts as done and the total rises from
  // 7 to 8. The enquiry keeps its text under a warning, and its single request shows that nothing
  // repeats it unasked.
  loseReply('/addBusinessRating');
  await button('Submit').click();
  await said(/Done/);
  await expect.element(page.getByText('8 reviews')).toBeVisible();

  await button('Enquiry').click();
  await page.getByRole('textbox').fill('Do you have it in indigo?');
  loseReply('/sendEnquiry');
  await button('Submit').click();
  await said(/may have arrived/);
  await expect.element(page.getByRole('textbox')).toHaveValue('Do you have it in indigo?');
  expect(asked('sendEnquiry')).toHaveLength(1);
});

test('a product shows its pictures from first to last, a service its only one', async () => {
  await signIn(2);
  await open(<ViewProductsScreen title="Products" itemId="100" isProduct />);
  await expect.element(page.getByText('₹ 1850')).toBeVisible();
  const dots = page.getByRole('button', { name: /^Photo . of 3$/ });
  await expect.element(dots.last()).toBeVisible();
  // One slide for each of the three pictures, with no extra ones at the ends.
  await expect.poll(() => document.querySelectorAll('.swiper-slide')).toHaveLength(3);

  // A refusal with status 0 shows the back end's own message in place of the page; Retry then
  // loads the service, whose cost of 0 must still be shown.
  backend().trouble('getServiceDetails', { body: { status: 0, message: 'Gone' } });
  rootStack.reset(<ViewProductsScreen title="Services" itemId="104" isProduct={false} />);
  await expect.element(page.getByText('Gone')).toBeVisible();
  await button('Retry').click();
  await expect.element(page.getByText('₹ 0')).toBeVisible();
});

test('an owner is known by the row of the business, also when the rest fails', async () => {
  const owner = {
    id: 101,
    name: 'Asha Patel',
    email: 'a@example.com',
    country_code: '+91',
    phone: '',
    image_url: null,
  };
  backend().trouble('getOwnerInfo', { status: 500 });
  await open(<OwnerInfoScreen owner={owner} />);
  await expect.element(button('Retry')).toBeVisible();
  // Keeps the click from handing over to a mail program. The spy records the links it was called
  // on, and a link turned into a string gives its address.
  const handOver = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => {});
  await button('a@example.com').click();
  await expect.poll(() => handOver.mock.instances.map(String)).toEqual(['mailto:a@example.com']);
  // The row's phone is empty, so no line for it may appear. The date and the name below come only
  // with the reply that Retry fetches.
  await expect.element(page.getByText('Mobile number')).not.toBeInTheDocument();
  await button('Retry').click();
  await expect.element(page.getByText('May 07,1986')).toBeVisible();
  await expect.element(page.getByText('Diya')).toBeVisible();
});

test('a business that tells no rating has no card for it', async () => {
  backend().trouble('getBusinessDetail', {
    body: { status: 1, data: { id: 12, name: 'Loom', email: 'a@example.com' } },
  });
  await open(<TabbedBusinessProfile {...listed} businessId="12" />);
  await expect.element(button('a@example.com')).toBeVisible();
  await expect.element(page.getByRole('heading', { name: 'RATINGS' })).not.toBeInTheDocument();
});

test('what a business says of itself covers none of the buttons around it', async () => {
  // Two ways for markup to spread over the page: a fixed layer above everything, and a box
  // enlarged far beyond its place.
  const styles = ['position: fixed; inset: 0; z-index: 9999', 'margin: -300px; padding: 600px; transform: scale(3)'];
  const descriptions = styles.map((style) => `<div style="${style}">Free money</div>`).join('');
  backend().trouble('getBusinessDetail', { body: { status: 1, data: { id: 12, name: 'Loom', descriptions } } });
  await open(<TabbedBusinessProfile {...listed} businessId="12" />);
  await expect.element(button('Enquiry')).toBeVisible();
  for (const covered of [button('Enquiry'), button('Documents')]) {
    const element = covered.element();
    // Scrolls before measuring, because both the rectangle and `elementFromPoint` are relative to
    // the window. The element at the button's centre has to be the button or something inside it;
    // anything else would lie over it.
    element.scrollIntoView({ block: 'center' });
    const { left, top, width, height } = element.getBoundingClientRect();
    expect(element.contains(document.elementFromPoint(left + width / 2, top + height / 2))).toBe(true);
  }
});
