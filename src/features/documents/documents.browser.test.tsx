import { beforeEach, expect, test, vi } from 'vitest';
import { doubtRefresh } from '@/api/sendChange';
import { longLink } from '@/core/dynamicLinks';
import { MyApp, messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { chooseFile, takePhoto } from '@/platform/photos';
import { openShareSheet } from '@/platform/share';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { documentsSeed } from '../../../backend/data/documents';
import { DocumentDetailsScreen, ViewBusinessGrpDocuments, ViewDocumentsPageUI } from '.';

vi.mock('@/platform/photos', async (original) => ({
  ...(await original<typeof import('@/platform/photos')>()),
  takePhoto: vi.fn(),
  chooseFile: vi.fn(),
}));
vi.mock(import('@/platform/share'), { spy: true });

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  await signInAs(5);
});
const documents = () => backend().store.of(documentsSeed).documents;
const said = (text: string) => expect.poll(() => messages.value.map((message) => message.text)).toContain(text);

async function open(page: React.ReactNode) {
  rootStack.reset(page);
  const screen = await showStack();
  const tap = (name: string | RegExp) => screen.getByRole('button', { name, exact: true }).last().click();
  return { screen, tap };
}
const walkers = (isCreator: boolean) => <ViewBusinessGrpDocuments businessId="6" type="group" isCreator={isCreator} />;

test('others see no hidden documents, nor gaps in their place', async () => {
  // A whole page of hidden documents doesn't end the list.
  for (const document of documents()
    .filter(({ owner }) => owner === 6)
    .slice(-11))
    document.isVisible = false;
  const { screen } = await open(walkers(false));
  await expect.element(screen.getByText('Lake at dawn')).toBeInTheDocument();
  expect(screen.getByRole('listitem').all()).toHaveLength(13);
  expect(screen.getByText('Accounts').query()).toBeNull();
});

test('the list follows when a document is hidden', async () => {
  const { screen, tap } = await open(walkers(true));
  await tap('Rules for dogs');
  backend().trouble('editBusinessDoc', { body: { status: 0, message: 'Not today' } });
  await tap('Hide to others');
  await said('Not today');
  await tap('Hide to others');
  await expect.element(screen.getByText('Show to public')).toBeVisible();
  rootStack.back();
  await tap('Rules for dogs');
  const bringBack = loseReply('/editBusinessDoc', { goesDown: true });
  await tap('Show to public');
  await said('No connection. Please check your internet and try again.');
  bringBack();
  doubtRefresh.raise();
  await expect.element(screen.getByText('Hide to others')).toBeVisible();
  expect(documents().find(({ name }) => name === 'Rules for dogs')!.isVisible).toBe(true);
});

async function openUpload() {
  const picture = await new Promise<Blob | null>(makePicture);
  vi.mocked(takePhoto).mockImplementation(async () => new File([picture!], 'cover.png', { type: 'image/png' }));
  vi.mocked(chooseFile).mockImplementation(async () => new File(['%PDF'], 'plan.pdf'));
  const { screen, tap } = await open(walkers(true));
  await tap('+ Document');
  async function fill(name: string): Promise<void> {
    await screen.getByLabelText('Document Name *').fill(name);
    await screen.getByLabelText('Description *').fill('For Sunday');
    await screen.getByLabelText('Select expiry date').fill('2099-03-05');
    await tap('Choose photo');
    await tap('From Gallery');
    await tap('Done');
    await tap('Choose File');
    await tap('Submit Document');
  }
  return { screen, tap, fill };
}

test('documents go up one after the other, and a refused one stays without keeping back those behind it', async () => {
  const { screen, tap, fill } = await openUpload();
  await tap('Submit Document');
  await said('Type here document name');
  await fill('Plan');
  await tap('New Doc');
  await fill('Songs');

  const { add } = backend().store.of(documentsSeed);
  add({ owner: 6, name: 'Plan', front: '/files/view/Plan' });
  const answer = holdReply('/saveBusinessDoc');
  await tap('Upload document');
  await expect.element(screen.getByText('Uploading Documents 0/2')).toBeVisible();
  rootStack.back();
  await answer();
  await said('A document of this name exists already.');
  await expect.element(screen.getByText('Doc 2')).not.toBeInTheDocument();
  await expect.element(screen.getByText(/^Uploading Documents/)).not.toBeInTheDocument();
  expect(sent('saveBusinessDoc')).toHaveLength(2);

  rootStack.back();
  await tap('Cancel');
  documents().find(({ name }) => name === 'Plan')!.name = 'Map';
  await tap('Upload document');
  await said('The document has been saved.');
  expect(sent('saveBusinessDoc').at(-1)!.values['document_data[0][expire_date]']).toBe('05-03-2099');
  await expect.element(screen.getByRole('button', { name: 'Plan' })).toBeVisible();
  expect(screen.getByRole('button', { name: 'Songs' }).all()).toHaveLength(1);
});

test('a document whose reply got lost is there once, and those behind it follow', async () => {
  const { screen, tap, fill } = await openUpload();
  await fill('Plan');
  await tap('New Doc');
  await fill('Songs');
  // The connection goes together with the second reply.
  loseReply('/saveBusinessDoc');
  const bringBack = loseReply('/saveBusinessDoc', { goesDown: true });
  await tap('Upload document');
  await said('No connection. Please check your internet and try again.');
  await expect.element(screen.getByRole('heading', { name: 'Songs' })).toBeVisible();
  bringBack();
  await tap('Upload document');
  await expect.element(screen.getByRole('button', { name: 'Songs' })).toBeVisible();
  expect(sent('saveBusinessDoc')).toHaveLength(2);
  expect(documents().filter(({ name }) => ['Plan', 'Songs'].includes(name))).toHaveLength(2);
});

test('where the server fails, the documents behind the first one aren’t even tried', async () => {
  const { tap, fill } = await openUpload();
  await fill('Plan');
  await tap('New Doc');
  await fill('Songs');
  backend().trouble('saveBusinessDoc', { status: 500 });
  await tap('Upload document');
  await said('Something went wrong. Please try again.');
  expect(sent('saveBusinessDoc')).toEqual([]);
});

function makePicture(callback: BlobCallback): void {
  const canvas = Object.assign(document.createElement('canvas'), { width: 20, height: 20 });
  canvas.getContext('2d')!.fillRect(0, 0, 20, 20);
  canvas.toBlob(callback);
}

test('a link opens a document and its file, unless its group keeps it to itself', async () => {
  const [first] = documents();
  const { screen, tap } = await open(<DocumentDetailsScreen documentId={String(first!.id)} />);
  await expect.element(screen.getByRole('heading', { name: first!.name })).toBeVisible();
  await tap('View Image');
  await expect.element(screen.getByAltText(`Map of ${first!.name}`)).toBeVisible();

  first!.owner = 9;
  rootStack.reset(<DocumentDetailsScreen documentId={String(first!.id)} />);
  await expect.element(screen.getByText('Only members of the group can see this document.')).toBeVisible();
});

test('a document is shared with a link to it', async () => {
  vi.mocked(openShareSheet).mockResolvedValue(true);
  const { id } = documents().find(({ name }) => name === 'Rules for dogs')!;
  const { tap } = await open(<DocumentDetailsScreen documentId={String(id)} />);
  await tap('Share');
  await expect.poll(() => vi.mocked(openShareSheet).mock.calls.length).toBe(1);
  const { text } = vi.mocked(openShareSheet).mock.calls[0]![0];
  expect(text).toContain('*Rules for dogs*');
  const { searchParams } = new URL(await longLink(/http\S+/.exec(text!)![0]));
  expect(Object.fromEntries(searchParams)).toEqual({
    reopenUrl: expect.stringMatching(new RegExp(`/document_details/details/${id}$`)),
    documentId: String(id),
    userId: '5',
  });
});

test('a link tells the kind of a file whose address doesn’t', async () => {
  const address = `${location.origin}/files/view/Lake`;
  const { screen } = await open(<ViewDocumentsPageUI documentUrl={address} documentType="image" />);
  await expect.element(screen.getByAltText('Lake')).toBeVisible();
});
