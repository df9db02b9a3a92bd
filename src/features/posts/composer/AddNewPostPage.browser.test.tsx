/*
 * Runs the post form in a browser page against the back end from `startBackend`, and checks both
 * what the member sees and what is stored afterwards. A test opens the form with `open` or `edit`,
 * works on it by role and label, and then looks at messages, requests and records. Where a second
 * phone takes part, the test changes the record in the store itself, after the form has taken its
 * copy, so that saving has to merge the two. Back end, page stack, messages and `callback` are
 * shared, which is why the order of steps within a test matters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { postDetails } from '@/api/posts';
import { messages } from '@/core/MyApp';
import { homeFeedRefresh } from '@/features/dashboard/shared';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { postsSeed } from '../../../../backend/data/posts';
import { AddNewPostPage } from './AddNewPostPage';
import { cropImagePopUp } from './addPicture';

const backend = startBackend();
const callback = vi.fn();
// Signing in comes first and the messages are emptied after it, so `told` starts from nothing.
// Home lies below the form, so a test can tell by its text that the form has closed.
beforeEach(async () => {
  await signInAs(1);
  callback.mockClear();
  messages.set([]);
  rootStack.reset(<p>Home</p>);
  await showStack();
});

const open = (props: Parameters<typeof AddNewPostPage>[0]) =>
  rootStack.open('page', <AddNewPostPage callback={callback} {...props} />);
/**
 * Without `exact`, the name would also match buttons that merely contain "post".
 */
const post = () => page.getByRole('button', { name: 'Post', exact: true }).click();
const text = () => page.getByRole('textbox', { name: 'Say something' });
const told = () => messages.value.map((message) => message.text);
/**
 * Polls, since a save runs on after the click. A test that saves twice has to wait for a count of
 * 2 itself.
 */
const isDone = () => expect.poll(() => callback.mock.calls.length).toBe(1);
const sent = () => backend().received.filter(({ path }) => /^(store|update)Post$/.test(path));

/**
 * Asks as the signed-in member and gets the form's own input shape: what a record calls `link` is
 * `external_link` here.
 */
const stored = async (id: number) => (await ask(postDetails, { post_id: String(id) })).data;
/**
 * `post_id` is the id of the group, not of the post. Without a group the form has neither the tag
 * row nor the choice of readers.
 */
const edit = async (id: number, group?: number) =>
  open({ existingData: await stored(id), isFromEditPost: true, isFromGrouping: group !== undefined, post_id: group });

/** Holds requests for this address back until `isThere` is set. With false, they fail. */
function holdBack(address: string) {
  // Taken before the replacement below, which would otherwise call itself for all other addresses.
  const { fetch } = globalThis;
  const picture: { isThere?: boolean } = {};
  globalThis.fetch = async (input, init) => {
    // The state is read at each request, so a request made after `isThere` has been set doesn't
    // wait.
    if (input === address) await vi.waitUntil(() => picture.isThere !== undefined, { timeout: 10_000 });
    if (input === address && !picture.isThere) throw new TypeError('No connection');
    return fetch(input, init);
  };
  // The caller keeps this object and sets `isThere` on it later; the replaced `fetch` reads the
  // same object.
  return picture;
}

test('an edited post keeps what another phone has changed since, and loses words that were sent in vain', async () => {
  await edit(995);
  const { content } = await stored(995);
  // The form is already open and still holds the old link, so saving its copy as it stands would
  // undo this change.
  Object.assign(backend().store.of(postsSeed).find(995)!, { link: 'https://example.com/kites' });
  await text().fill('Kites for all');
  // The back end stores the words but the reply is lost: the form reports a failure although the
  // post has changed.
  const bringBack = loseReply('/updatePost', { goesDown: true });
  await post();
  await expect.poll(told).toEqual([expect.stringContaining('No connection')]);
  bringBack();
  expect(await stored(995)).toMatchObject({ content: 'Kites for all', external_link: 'https://example.com/kites' });
  // The text is now what it was when the form opened, while the back end has "Kites for all". A
  // comparison with the start alone would find nothing to save.
  await text().fill(content);
  await post();
  await isDone();
  expect(await stored(995)).toMatchObject({ content, external_link: 'https://example.com/kites' });
});

test('whoever goes back asks for nothing where a choice is what it was', async () => {
  await edit(2001, 5);
  await page.getByRole('button', { name: 'Committee' }).click();
  // The form's own button has the same name, so `last` picks the entry in the list of choices
  // above it.
  await page.getByRole('button', { name: 'Committee' }).last().click();
  await expect.element(text()).toBeVisible();
  // If choosing the same designation counted as a change, a question would now keep the form open.
  rootStack.back();
  await expect.element(page.getByText('Home')).toBeVisible();
});

test('members whom two phones name with a post stay with it', async () => {
  await edit(2001, 5);
  await page.getByRole('button', { name: 'Tag member' }).click();
  await page.getByRole('button', { name: 'Remove: Vikram Rathod' }).click();
  rootStack.back();
  const now = backend().store.of(postsSeed).find(2001)!;
  now.tagged = [...now.tagged, 102];
  // Leaves out the first tagged member, who was removed above, and includes 102, whom the form has
  // never seen.
  const others = now.tagged.slice(1);
  await post();
  await isDone();
  expect(backend().store.of(postsSeed).find(2001)!.tagged).toEqual(others);
});

test('a picture taken out here goes, and one that another phone has added stays', async () => {
  const record = backend().store.of(postsSeed).find(995)!;
  // The endings make addresses that differ from the first picture's and from each other.
  const [own = '', other = ''] = ['1', '2'].map((name) => `${record.pictures[0]}?${name}`);
  record.pictures = [record.pictures[0]!, own];
  await edit(995);
  await page
    .getByRole('button', { name: /^Remove/ })
    .first()
    .click();
  // The form now holds `own` alone, the record three pictures. Without the first one, two must
  // remain: overwriting would leave one, and ignoring the removal three.
  record.pictures = [...record.pictures, other];
  await post();
  await isDone();
  expect(backend().store.of(postsSeed).find(995)!.pictures).toHaveLength(2);
});

test('who adds a picture while another phone adds the last ones reads that it has no place', async () => {
  const record = backend().store.of(postsSeed).find(995)!;
  const [first = ''] = record.pictures;
  await edit(995);
  await page
    .getByRole('button', { name: /^Remove/ })
    .first()
    .click();
  // Six stored pictures take the merged post over the limit of 4. `submit` then sends the first
  // four and still completes.
  record.pictures = ['0', '1', '2', '3', '4', '5'].map((name) => `${first}?${name}`);
  await post();
  await isDone();
  // The warning follows `callback` in the same step, so it is there once `isDone` has passed. The
  // message about the saved post is in the list too.
  expect(told()).toContain('You can add up to 4 photos.');
});

test('a picture is added once the member has answered whether to crop it, and not when they go back', async () => {
  const onPicture = vi.fn();
  const photo = new File(['x'], 'lake.jpg');
  cropImagePopUp(photo, onPicture);
  await expect.element(page.getByText('Do you want to crop the image?')).toBeVisible();
  // Going back closes the dialog without an answer, so neither "crop" nor "skip" applies.
  rootStack.back();
  await expect.element(page.getByText('Do you want to crop the image?')).not.toBeInTheDocument();
  expect(onPicture).not.toHaveBeenCalled();
  cropImagePopUp(photo, onPicture);
  await page.getByRole('button', { name: 'Skip' }).click();
  // One call with one argument: the file that was passed in, unchanged.
  await expect.poll(() => onPicture.mock.calls).toEqual([[photo]]);
});

test('an edited post keeps its pictures in their order, and waits for those that are slow or missing', async () => {
  const before = await stored(1000);
  const contents = async (images: { full_url: string }[]) =>
    Promise.all(images.map(async ({ full_url }) => (await fetch(full_url)).text()));
  const drawn = await contents(before.images);
  // The pictures must differ, or the comparison of their order at the end would prove nothing.
  // Contents are compared because a save can give pictures new addresses.
  expect(new Set(drawn).size).toBe(3);

  // Must be in place before the form opens and asks for its pictures.
  const picture = holdBack(before.images[0]!.full_url);
  await edit(1000);
  await text().fill('The fair has moved to Monday.');
  await post();
  expect(sent()).toEqual([]);
  picture.isThere = false;
  const problem = 'Photo 1 of 3: This photo could not be loaded';
  await expect.element(page.getByRole('alert')).toHaveTextContent(problem);
  await expect.poll(told).toEqual([problem]);
  // Emptied so that the next poll can't succeed with the message from the first try.
  messages.set([]);
  await post();
  await expect.poll(told).toEqual([problem]);
  expect(sent()).toEqual([]);

  picture.isThere = true;
  await post();
  await isDone();
  expect(told()).toContain('Post edited successfully');
  const after = await stored(1000);
  expect(after).toMatchObject({ content: 'The fair has moved to Monday.', category: 'Events' });
  expect(await contents(after.images)).toEqual(drawn);
});

test('an edited post keeps its document, and in a group those that it is meant for and names', async () => {
  await signInAs(6);
  await edit(1001);
  await post();
  await isDone();
  expect((await stored(1001)).documents[0]!.url).toBe('post/document/cleaning-plan.pdf');

  await signInAs(1);
  const before = await stored(2001);
  await edit(2001, 5);
  await expect.element(page.getByRole('button', { name: 'Committee' })).toBeVisible();
  await expect.element(page.getByText(/is with - Vikram Rathod and 2 others/)).toBeVisible();
  await post();
  // The second save in this test, so the count goes to 2 and `isDone` wouldn't do.
  await expect.poll(() => callback.mock.calls.length).toBe(2);
  // Compares the whole post, so designation and tagged members must survive a save that changes
  // nothing.
  expect(await stored(2001)).toEqual(before);
});

test('a new post goes out once there is something in it, and a refused one keeps what was written', async () => {
  const refreshes = homeFeedRefresh.value;
  open({});
  await post();
  expect(sent()).toEqual([]);
  const readers = page.getByText('Public', { exact: true }).element();
  // Two lines of text would be at least twice the font size high. At 14 px, for example, the limit
  // is 38 px.
  expect(readers.clientHeight, 'one line').toBeLessThan(2 * Number.parseFloat(getComputedStyle(readers).fontSize) + 10);

  await page.getByRole('button', { name: 'Category' }).click();
  await page.getByRole('button', { name: 'Events' }).click();
  await page.getByRole('button', { name: 'External Link' }).click();
  const link = page.getByRole('textbox', { name: 'External Link' });
  await link.fill('abc');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect.element(link).toHaveAccessibleDescription('Please enter valid external links');
  // 20 characters and 300 more make 320: a well-formed address that fails for its length alone.
  await link.fill(`https://example.com/${'a'.repeat(300)}`);
  await expect.element(link).toHaveAccessibleDescription('A link can have up to 300 characters.');
  await link.fill(' https://example.com ');
  await page.getByRole('button', { name: 'Submit' }).click();

  await text().fill('Win the lottery');
  await post();
  await expect.poll(told).toContain("Posts about lotteries aren't allowed.");
  // The refused post is still unsaved, so going back asks first, and "Cancel" returns to the form
  // with its text.
  rootStack.back();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect.element(text()).toHaveValue('Win the lottery');
  expect(homeFeedRefresh.value).toBe(refreshes);

  await text().fill('Hello club');
  await post();
  await isDone();
  expect(backend().store.of(postsSeed).posts[0]).toMatchObject({
    content: 'Hello club',
    category: 'Events',
    link: 'https://example.com',
  });
  expect(homeFeedRefresh.value).toBe(refreshes + 1);
  await expect.element(page.getByText('Home')).toBeVisible();
});

test('a post for several groups reaches all that take it, and another try goes to the others only', async () => {
  // Asha isn't a member of group 9, so she can't post there.
  open({
    isFromGrouping: true,
    groupIds: ['5', '9', '6'],
    isActive: false,
    contentType: 'text',
    contents: 'Hi!',
  });
  await expect.element(text()).toHaveValue('Hi!');
  await post();
  // Groups 5 and 6 take the post and leave the set, and 9 stays in it. The next try has a total of
  // 1 and no success, so the bare reason is shown.
  await expect.poll(told).toEqual(['Posted in 2 of 3 groups. Please join the group first.']);
  await post();
  await expect.poll(told).toEqual(['Please join the group first.']);
  // Group 6 comes after the refusal of 9, which shows that one refusal doesn't end the round.
  // `isActive: false` is what makes the status "active".
  expect(sent().map(({ values }) => [values.site_id, values.status])).toEqual([
    ['5', 'active'],
    ['9', 'active'],
    ['6', 'active'],
    ['9', 'active'],
  ]);
  expect(callback).not.toHaveBeenCalled();
});

test('of shared files a post takes the first four pictures, and says what it leaves out', async () => {
  const picture = (name: string) =>
    new File(['<svg xmlns="http://www.w3.org/2000/svg"/>'], name, { type: 'image/svg+xml' });
  const files = [
    new File(['%PDF'], 'plan.pdf', { type: 'application/pdf' }),
    ...['a', 'b', 'c', 'd', 'e'].map(picture),
  ];
  open({ contentType: 'image', contents: 'dropped', files });
  await expect.element(page.getByText('4 Selected')).toBeVisible();
  // `contents` becomes the text of a post for the content type "text", but not for "image".
  await expect.element(text()).toHaveValue('');
  expect(told()).toEqual(['Files of this kind can’t be used here.', 'You can add up to 4 photos.']);
});
