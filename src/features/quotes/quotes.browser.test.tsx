/*
 * Drives the whole quote editor in a real browser against the test back end. Before each test a
 * member with a photo is signed in and the page stack is reset to a feed, on top of which the test
 * opens the editor. From there the tests go on to the preview and judge the result by what leaves
 * the app: the pixels of the finished picture, the arguments of the share call, or the requests
 * that the back end received.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getProfile } from '@/api/profile';
import { longLink } from '@/core/dynamicLinks';
import { giveUpWaiting, messages, overlays } from '@/core/MyApp';
import { keepProfile, profileImage } from '@/core/member';
import { keepBusiness } from '@/core/ownBusiness';
import { ShareData } from '@/core/ShareData';
import { verification } from '@/features/dashboard/shared';
import { rootStack } from '@/navigation/PageStack';
import { takePhoto } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { holdReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { tapTwice } from '@/testing/tapTwice';
import { directorySeed } from '../../../backend/data/directory';
import { WriteQuote } from './WriteQuote';

// With "spy" the module keeps its real functions, but a test can give takePhoto a result of its
// own, as no test can work a camera or gallery.
vi.mock(import('@/platform/photos'), { spy: true });
/**
 * Has to be read before startBackend is called, so that it is sure to be the browser's own.
 */
const realFetch = globalThis.fetch;
const backend = startBackend();
const text = (layer: number) => page.getByRole('textbox', { name: `Add Your Text Here ${layer}` });
const preview = page.getByRole('img', { name: 'Quote' });
/**
 * Every message since the last reset, so an expected list also proves that nothing else was said.
 */
const told = () => messages.value.map((message) => message.text);

async function keepMember(profile_url: string): Promise<void> {
  // The profile is that of whoever is signed in, so signInAs has to come first. Only the photo's
  // address is replaced.
  const { data } = await ask(getProfile);
  await keepProfile({ ...data, profile_url });
  await keepBusiness(data);
}

beforeEach(async () => {
  // Read anew for each test. This fetch serves only addresses whose path begins with "api" or
  // "files"; all others go to realFetch.
  const { fetch } = globalThis;
  // The app's own fonts and pictures don't come from the back end.
  globalThis.fetch = (input, init) =>
    (/^\w+:..[^/]+.(api|files)\//.test(String(input)) ? fetch : realFetch)(input, init);
  // Messages outlast a test, and told() would otherwise report those of the test before.
  messages.set([]);
  await signInAs(1);
  await keepMember('/original/asha.png');
  // The feed is the bottom entry: a stack of length 1 later means that the editor and the preview
  // have both closed.
  rootStack.reset(<p>The feed</p>);
  await showStack();
});

/**
 * Opens the editor as from the bottom tab, unless the given props say otherwise.
 */
const open = (props: Partial<Parameters<typeof WriteQuote>[0]> = {}) =>
  rootStack.open('page', <WriteQuote openingSource="bottomTab" {...props} />);

async function makePicture(): Promise<ImageBitmap> {
  await button('Next').click();
  await expect.element(preview).toBeVisible();
  // Decodes the very file that the preview shows, not a screenshot, so that its pixels are at full
  // size and without the page's scaling.
  const { src } = preview.element() as HTMLImageElement;
  return createImageBitmap(await (await realFetch(src)).blob());
}

/** Shares the picture on view, and returns all that goes out with it. */
async function share() {
  // The reset drops the calls of an earlier share, so that the count below is of this one alone.
  // Nothing reaches the device's share sheet.
  const shared = vi.spyOn(ShareData, 'share').mockReset().mockResolvedValue();
  await button('Share').click();
  await expect.poll(() => shared.mock.calls.length).toBe(1);
  const { text = '', ...others } = shared.mock.calls[0]![0];
  // shareQuote puts a blank line after the caption, then the link, then the closing words: four
  // parts, provided that the caption itself has no line break.
  const [caption, empty, link, closing] = text.split('\n');
  expect([empty, closing !== '']).toEqual(['', true]);
  // The link may be a short one, so longLink is needed to get at the details it carries.
  return { ...others, caption, query: new URL(await longLink(link!)).searchParams };
}

/** Returns the width of the part of a picture that has one colour, in the page's pixels. */
function widthOf(picture: ImageBitmap, [red, green, blue]: number[]): number {
  // Finds the leftmost and the rightmost column with exactly this colour and measures between
  // them, gaps included. Blended pixels at the edges of letters don't match. The picture has three
  // pixels for each of the page's, hence the division: columns 30 to 330 give 100.
  const context = new OffscreenCanvas(picture.width, picture.height).getContext('2d')!;
  context.drawImage(picture, 0, 0);
  const { data } = context.getImageData(0, 0, picture.width, picture.height);
  const columns: number[] = [];
  // Each pixel takes four bytes, row after row. In a picture 300 wide, byte 1208 is pixel 302,
  // which is column 2 of the second row.
  for (let at = 0; at < data.length; at += 4) {
    if (data[at] === red && data[at + 1] === green && data[at + 2] === blue) columns.push((at / 4) % picture.width);
  }
  // Reduced step by step, as there can be more columns than a call of Math.min takes arguments.
  // Without a match the ends stay infinite, and the difference of minus infinity becomes 0 below.
  const ends = columns.reduce(([low, high], x) => [Math.min(low!, x), Math.max(high!, x)], [Infinity, -Infinity]);
  return Math.max(0, (ends[1]! - ends[0]!) / 3);
}

test('the picture has the texts in their styles, and no hints', async () => {
  open();
  await expect.element(page.getByText('Patel Handlooms', { exact: true })).toBeVisible();
  await text(1).fill('Hello');
  await button('Text').click();
  await button('Style').click();
  // The style is for the text that was touched last: the empty one.
  await button('Pink').click();
  // Touching the first text makes it the one that the style panel changes, so the pink stays with
  // the second.
  await text(1).click();
  await button('Yellow').click();
  await button('Bold').click();
  await expect.element(text(1)).toHaveStyle({ fontWeight: '700' });
  await button('Sample: Akronim').click();
  await page.getByRole('slider', { name: 'Size' }).fill('60');
  // Until the font is there, the text is laid out in another one, and the width measured below
  // would be wrong.
  await document.fonts.load('60px Akronim');
  // A range measures the letters themselves, whereas the element's box may be wider.
  const onScreen = document.createRange();
  onScreen.selectNodeContents(page.getByText('Hello', { exact: true }).first().element());

  const { width } = onScreen.getBoundingClientRect();
  const picture = await makePicture();
  expect(Math.abs(widthOf(picture, [0xff, 0xd6, 0]) / width - 1)).toBeLessThan(0.1);
  // Pink belongs to the empty second text, so any pink pixel would be its hint, which must stay on
  // the screen.
  expect(widthOf(picture, [0xf0, 0x62, 0x92])).toBe(0);
  expect(told()).toEqual(['Image saved to photos']);

  // Going back finds the draft as it was, with the empty text still in place.
  rootStack.back();
  await expect.element(button('Remove: Your photo')).toBeVisible();
  await expect.element(text(2)).toHaveValue('');
});

test('three texts can be added, and each is moved within the picture', async () => {
  open();
  await text(1).click();
  for (const word of ['Near', 'Farther', 'Far']) {
    // The two taps come close together and must add one text only. The word is then typed without
    // a tap on the field, so the new text must also have taken the focus.
    await tapTwice(button('Text').element(), 100);
    await userEvent.keyboard(word);
  }
  await expect.element(text(4)).toHaveValue('Far');
  // The text that the editor starts with counts towards MOST_LAYERS, so after three more there are
  // four, and this tap only brings the message.
  await button('Text').click();
  expect(told()).toEqual(['You can add maximum 3 input text inputs only']);

  const far = page.getByText('Far', { exact: true }).first();
  const before = far.element().getBoundingClientRect();
  const handle = button('Move').nth(3);
  await userEvent.dragAndDrop(handle, page.getByRole('button', { name: 'Back' }), { steps: 5 });
  // From here the arrow keys move the text. 99 steps are more than the way that is left, so it has
  // to stop at the edge.
  (handle.element() as HTMLElement).focus();
  for (let count = 0; count < 99; count++) await userEvent.keyboard('{ArrowUp}');
  const after = far.element().getBoundingClientRect();
  expect(after.left).toBeLessThan(before.left);
  const { top } = page.getByRole('main').element().getBoundingClientRect();
  // The edge holds for the middle of the text, not for its top: half of it may stand out over the
  // picture.
  expect((after.top + after.bottom) / 2).toBeCloseTo(top, 0);

  // Writing at the edge moves nothing else.
  const member = () => page.getByText('Asha Patel', { exact: true }).element().getBoundingClientRect().left;
  const stood = member();
  // Brings the text over to the right, where longer words would have the least room and could push
  // at what is beside them.
  for (let count = 0; count < 60; count++) await userEvent.keyboard('{ArrowRight}');
  await text(4).click({ position: { x: 5, y: 20 } });
  await userEvent.keyboard(' away');
  expect(member()).toBe(stood);
});

test('a template of a category is shared with its file and its category', async () => {
  open();
  await button('Weddings & more').click();
  await expect.element(page.getByRole('heading', { name: 'Weddings & more Templates' })).toBeVisible();
  await button(/^Rings/)
    .last()
    .click();
  const picture = await makePicture();
  // The footer's colour has to run from edge to edge. First to last column is one pixel less than
  // the full width, which makes a third of a pixel here and is within the half that is allowed.
  expect(widthOf(picture, [0x2c, 0x54, 0x4f])).toBeCloseTo(picture.width / 3, 0);
  await page.getByRole('textbox', { name: 'Add Your Share Contents' }).fill('For you');
  const { query, ...shared } = await share();
  expect(shared).toEqual({ caption: 'For you', subject: 'For you', files: [expect.any(File)] });
  expect(query.get('templateFileName')).toBe('Rings.svg');
  expect(query.get('reopenUrl')).toMatch(new RegExp(`/template/details/${query.get('templateId')}$`));
  expect(query.get('title')).toContain('Asha Patel has shared this template of Weddings & more for you.');
});

test('the picture has the name that another device has just given the business', async () => {
  // Changes the back end's record after beforeEach has kept the old name on the device. The new
  // name can only show if the editor asks for it again.
  const shop = backend()
    .store.of(directorySeed)
    .businesses.find(({ id }) => id === 1)!;
  shop.name = 'Patel Weavers';
  open();
  await expect.element(page.getByText('Patel Weavers', { exact: true })).toBeVisible();
  shop.name = 'Weavers & Sons';
  // The event that a browser sends when the member comes back to the page, here without a real
  // change of visibility.
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(page.getByText('Weavers & Sons', { exact: true })).toBeVisible();
});

test('a photo of the member’s choice is in the picture, until it is removed', async () => {
  const green = new OffscreenCanvas(9, 9);
  const context = green.getContext('2d')!;
  context.fillStyle = '#00ff00';
  // One pure colour, saved as PNG because that keeps it exactly; widthOf would miss a shade that
  // compression had altered.
  context.fillRect(0, 0, 9, 9);
  const photo = new File([await green.convertToBlob()], 'green.png', { type: 'image/png' });
  vi.mocked(takePhoto).mockResolvedValue(photo);
  open();
  await button('Photo').click();
  await button('From Gallery').click();
  await expect.element(button('Remove: Photo')).toBeVisible();
  expect(widthOf(await makePicture(), [0, 0xff, 0])).toBeGreaterThan(40);
  rootStack.back();
  await button('Remove: Photo').click();
  // The picture must be made again from the changed draft, not taken from the first time.
  expect(widthOf(await makePicture(), [0, 0xff, 0])).toBe(0);
});

test('a link’s template stands until another is chosen, and no text is lost unasked', async () => {
  open({ openingSource: 'deepLink', templateFileName: 'Rings.svg' });
  const template = () => page.getByRole('main').element().querySelector('img')?.src;
  await expect.poll(template).toMatch(/document\/business\/Rings\.svg$/);
  await expect.element(button(/^Holi/)).toBeInTheDocument();
  button(/^Holi/).element().scrollIntoView();
  // This template is the first one of the next page.
  await button(/^Eid/).click();
  await expect.poll(template).toMatch(/Eid\.svg$/);

  await text(1).fill('Hello');
  // The text isn't in any picture yet, so going back asks, and "Cancel" stays in the editor.
  rootStack.back();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await makePicture();
  // Now a picture has been made of this very draft, so the first step leaves the preview and the
  // second the editor, with no question in between.
  rootStack.back();
  rootStack.back();
  await expect.element(page.getByText('The feed')).toBeVisible();
});

test('a banner’s link names its group, into which it is posted once the member may post; then its pages close', async () => {
  // With state "1" the tap on the post button brings only a dialog, which is dismissed. With "2"
  // the same tap leads on to the post page.
  verification.isRequired.set(true);
  verification.state.set('1');
  const group = { groupId: 5, groupName: 'Weavers Circle', isPostModerate: true };
  open({ openingSource: 'group', ...group, contentKind: 'quotes', type: 'group' });
  await expect.element(page.getByText('Weavers Circle', { exact: true })).toBeVisible();
  await makePicture();
  expect((await share()).query.get('grpId')).toBe('5');
  await button('SHARE AS POST').click();
  await page.getByRole('alertdialog').getByRole('button').first().click();
  verification.state.set('2');
  await button('SHARE AS POST').click();
  await button('Post').click();
  // Posting closes the preview with "posted", and the editor below it has to follow, down to the
  // feed.
  await expect.poll(() => rootStack.entries.value.length).toBe(1);
  const [sent] = backend().received.filter(({ path }) => path === 'storePost');
  expect(sent!.values).toMatchObject({ site_id: '5', status: 'draft' });
});

test('a banner of a group that is gone can still be posted, for everybody', async () => {
  open({ openingSource: 'group', groupId: 5, groupName: 'Weavers Circle', contentKind: 'quotes', type: 'group' });
  await makePicture();
  // Status 0 is a refusal, which belongsTo takes as "not a member", so the way to the public post
  // page stays open.
  backend().trouble('getSite', { body: { status: 0, message: 'This group no longer exists.' } });
  await button('SHARE AS POST').click();
  await button('Post').click();
  await expect.poll(() => rootStack.entries.value.length).toBe(1);
  const [sent] = backend().received.filter(({ path }) => path === 'storePost');
  expect(sent!.values.site_id).not.toBe('5');
});

test('members without a photo are asked for one, and again after a refusal', async () => {
  vi.mocked(takePhoto).mockImplementation(async () => new File(['…'], 'new.png', { type: 'image/png' }));
  // Replaces the member from beforeEach, whose photo would keep the request for one from
  // appearing.
  await keepMember('/files/person/Asha.svg');
  backend().trouble('saveProfilePicture', { body: { status: 0, message: 'Too large' } });
  open();
  await button('Update Now').click();
  await expect.poll(told).toEqual(['Too large']);
  // Holds back the second upload's reply until answer() is called, so that the test can go on
  // while it is under way.
  const answer = holdReply('/saveProfilePicture');
  await button('Update Now').click();
  // Members who go back needn't wait for the upload, and aren't asked again while it is on its way.
  await expect.poll(() => overlays.value.length).toBe(1);
  // Ends the wait as the member would by going back. The upload itself carries on, and its late
  // reply must still change the profile's photo.
  giveUpWaiting();
  await answer();
  await expect.poll(() => profileImage.value).toContain('new.png');
  expect(button('Update Now').query()).toBeNull();
});
