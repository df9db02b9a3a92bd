/*
 * Runs the card screens in a real browser against a back end for tests, whose store and failures
 * each test sets up for itself. Photos and the gallery are spied on, so no camera or picker is
 * needed. The tests follow a card from its data to the screen, to the picture drawn of it and to
 * the code read back from that picture. They also cover uploads whose reply gets lost, pages that
 * fail to load after an upload, and sharing when drawing or saving fails.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { capture } from '@/components/codes/capture';
import { MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { showSheet } from '@/navigation/RouteGenerator';
import { codeDetector } from '@/platform/codeScanner';
import { savePicture } from '@/platform/gallery';
import { takePhoto } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { button, toldText } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { documentsSeed } from '../../../../backend/data/documents';
import { membersSeed } from '../../../../backend/data/members';
import { GroupIDCard, JoinedGroupDialog, UploadGroupJoiningTemplate } from '..';

// With spy, the module keeps its real functions until a test or the hook below gives one another
// result.
vi.mock(import('@/platform/photos'), { spy: true });
vi.mock(import('@/platform/gallery'), { spy: true });
/**
 * Kept before startBackend is called, so that requests for the app's own files have a fetch that
 * it can't have replaced.
 */
const fetchAsset = globalThis.fetch;
const backend = startBackend();

/** The picture behind the card on view. */
const template = () => document.querySelector<HTMLImageElement>('img[class*=template]')?.src;
/**
 * The group whose pictures the upload tests change. The store takes the number as owner, while the
 * screens take it as text.
 */
const WEAVERS = 5;

beforeEach(async () => {
  // The card's own background and the reader of codes come with the app, not from the back end.
  const askBackend = globalThis.fetch;
  // Goes by the address alone: "/assets/common/ic_menu.svg?11" is fetched from the app,
  // "/files/view/Asha.svg" from the back end.
  globalThis.fetch = (...request) => (/assets|\.wasm/.test(String(request[0])) ? fetchAsset : askBackend)(...request);
  await signInAs(1);
  vi.mocked(takePhoto).mockResolvedValue(new File(['picture'], 'photo.jpg', { type: 'image/jpeg' }));
  // The reset comes first, because the last test makes saving fail and that must not reach a test
  // that runs after it.
  vi.mocked(savePicture).mockReset().mockResolvedValue(true);
});
// A message left standing would be read by toldText in the next test.
afterEach(() => MyApp.hideMessage());

test('an ID card says what is known, and keeps its size while the keyboard is open', async () => {
  await page.viewport(390, 844);
  // The card can do without a picture of the group's own.
  backend().trouble('getBusinessDoc', { status: 500 });
  // Another phone has changed the profile since this one read it.
  await Pref.setString(Pref.userData, JSON.stringify({ id: 1, blood_group: 'A-', city: 'Surat', state: 'Gujarat' }));
  // Differs from the stored profile in every field: B+ against A-, no city against Surat, and no
  // state against Gujarat. The lines expected below therefore can come only from the back end's
  // answer, with no gap filled from the phone.
  const saved = { blood_group: 'B+', city: '', district: 'Ahmedabad', state: undefined };
  Object.assign(backend().store.of(membersSeed).byId(1)!, saved);
  rootStack.reset(<GroupIDCard siteId="6" isAdmin={false} />);
  await showStack();
  await expect.element(page.getByText('ID: 1-6')).toBeVisible();
  await expect.element(page.getByText('Blood group: B+')).toBeVisible();
  // A city that was left empty has its line, a state that isn't known has none.
  const lines = [...document.querySelectorAll('[class*=details] p')].map(({ textContent }) => textContent);
  expect(lines).toEqual(['Business name : Patel Handlooms', 'Role Name : Member', 'City : ', 'District : Ahmedabad']);
  await expect.element(button('Upload')).not.toBeInTheDocument();
  const code = page.getByRole('img', { name: 'Code of this card' }).element().parentElement!;
  // Draws the code and reads it back from the picture, so the test covers what a scanner gets and
  // not just the text handed to QrCode.
  const found = await (await codeDetector()).detect(await createImageBitmap(await capture(code)));
  expect(found.map(({ rawValue }) => rawValue)).toEqual(['6:1']);

  const height = () => document.querySelector<HTMLElement>('[style*="--h"]')!.offsetHeight;
  const before = height();
  // Going from 844 to 500 pixels stands for the keyboard opening. The frame awaited next gives the
  // page time to react, or the old height would be measured in any case.
  await page.viewport(390, 500);
  await new Promise(requestAnimationFrame);
  expect(height()).toBe(before);
  await page.viewport(414, 896);
});

test('who isn’t in the group reads why there is no card', async () => {
  rootStack.reset(<GroupIDCard siteId="8" isAdmin={false} />);
  await showStack();
  await expect.element(page.getByText('Only members have a card of this group.')).toBeVisible();
  await expect.element(button('Share')).not.toBeInTheDocument();
});

// Each row holds the kind of picture, the name of its upload button, the screen, and the quality
// that the gallery photo must be asked for with: 90 for ID cards, none for joining pictures.
test.each([
  ['groupIdTemplate', 'Upload', <GroupIDCard key="card" siteId={`${WEAVERS}`} isAdmin />, 90],
  [
    'joinGroupTemplate',
    'Upload Template',
    <UploadGroupJoiningTemplate key="tab" businessId={`${WEAVERS}`} />,
    undefined,
  ],
])('of many pictures (%s) the newest is behind the cards', async (subtype, name, screen, quality) => {
  const { add, documents } = backend().store.of(documentsSeed);
  // The number in the address tells the pictures apart. The one added last has 11, and templateOf
  // takes the last of the list.
  for (let index = 1; index <= 11; index += 1) {
    add({ owner: WEAVERS, subtype, name: `${index}.svg`, front: `/assets/common/ic_menu.svg?${index}` });
  }
  rootStack.reset(screen);
  await showStack();
  await expect.poll(template).toContain('svg?11');

  // The reply to the first upload is lost and the connection goes with it, so the member can't
  // know whether the picture arrived. The second upload has to work all the same.
  const bringBack = loseReply('/saveBusinessDoc', { goesDown: true });
  const choose = async () => {
    await button(name).click();
    // Only the ID card has a step in between, which says that the picture is for all members.
    if (subtype !== 'groupIdTemplate') return;
    await expect.element(page.getByText(/ID cards of all members/)).toBeVisible();
    await button('Choose a picture').click();
  };
  await choose();
  await button('From Gallery').click();
  await expect.poll(toldText).toContain('No connection');
  expect(vi.mocked(takePhoto).mock.lastCall).toMatchObject(['gallery', { quality, longestSide: undefined }]);
  // A failed upload doesn't call onUploaded, so the old picture is still on view.
  expect(template()).toContain('svg?11');
  bringBack();

  vi.mocked(takePhoto).mockResolvedValue(new File(['another one'], 'another.jpg', { type: 'image/jpeg' }));
  await choose();
  await button('From Camera').click();
  await expect.poll(toldText).toBe('The document has been saved.');
  expect(documents.at(-1)).toMatchObject({ owner: WEAVERS, type: 'group', subtype });
  // Reads the stored file itself: it must be the picture chosen last, not the one sent when the
  // reply got lost.
  expect(await (await fetch(new URL(documents.at(-1)!.front, location.href))).text()).toBe('another one');
  // The tests have no picture at the new address, so the app's own shows.
  await expect.poll(template).not.toContain('svg?11');
});

test('a joining picture is told as saved where it can’t be shown yet, and the page says that itself', async () => {
  backend().store.of(documentsSeed).add({
    owner: WEAVERS,
    subtype: 'joinGroupTemplate',
    name: 'old.svg',
    front: '/assets/common/ic_menu.svg?old',
  });
  rootStack.reset(<UploadGroupJoiningTemplate businessId={`${WEAVERS}`} />);
  await showStack();
  await expect.poll(template).toContain('svg?old');

  // Set only once the old picture is on view, so that it is the load after the upload that fails.
  backend().trouble('getBusinessDoc', { status: 500, times: 2 });
  await button('Upload Template').click();
  await button('From Camera').click();
  await expect.element(button('Retry')).toBeVisible();
  expect(toldText()).toBe('The document has been saved.');
  // The old picture must be gone, since next to the message it would look as if nothing had been
  // saved.
  expect(template()).toBeUndefined();
  await button('Retry').click();
  await expect.poll(template).toBeDefined();
});

test('a joined card stays until it is drawn, and is shared without the gallery, too', async () => {
  const onShare = vi.fn();
  const card = { logo: '', groupName: 'Chess Club', groupId: '8', memberId: '1', name: 'Asha Patel', bloodGroup: '' };
  const open = () =>
    showSheet(<JoinedGroupDialog {...card} photo="/files/view/Asha.svg" templateUrl="" onShare={onShare} />);
  rootStack.reset(<p>groups</p>);
  await showStack();

  open();
  const wholeFetch = globalThis.fetch;
  // With every request answered by 404 the photo can't be fetched, so drawing the card fails and
  // the dialog has to stay open for the second tap.
  globalThis.fetch = async () => new Response('', { status: 404 });
  await button('Share').click();
  await expect.poll(toldText).toContain('A picture is missing.');
  globalThis.fetch = wholeFetch;
  vi.mocked(savePicture).mockResolvedValue(false);
  await button('Share').click();
  await expect.poll(toldText).toContain('Please allow the app to add photos');
  // Once, although Share was tapped twice: the tap that gave no picture must not have called it.
  expect(onShare).toHaveBeenCalledExactlyOnceWith(expect.any(File), expect.stringContaining('Varnaks Club'));
  await expect.element(button('Close')).not.toBeInTheDocument();

  open();
  await button('Close').click();
  await expect.element(button('Close')).not.toBeInTheDocument();
  // Still the one call from above, so closing the card shares nothing.
  expect(onShare).toHaveBeenCalledOnce();
});
