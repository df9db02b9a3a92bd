import { expect, test, vi } from 'vitest';
import { messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { chooseFile } from '@/platform/photos';
import { showStack } from '@/testing/showStack';
import { FilePick } from './FilePick';
import { ImageSelection } from './ImageSelection';

vi.mock('@/platform/photos', async (original) => ({
  ...(await original<typeof import('@/platform/photos')>()),
  chooseFile: vi.fn(),
}));

async function photo(width: number, height: number): Promise<File> {
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')!.fillRect(0, 0, width, height);
  return new File([await canvas.convertToBlob()], 'holiday.png', { type: 'image/png' });
}

async function show() {
  rootStack.reset(<p>page</p>);
  return showStack();
}

test('a picture is cropped to the chosen shape; a cancelled one reaches nobody', async () => {
  const screen = await show();
  const onImage = vi.fn();
  const selection = new ImageSelection(onImage);
  const cropped = selection.getCroppedImage(await photo(800, 400));
  await screen.getByRole('button', { name: 'Square' }).click();
  await screen.getByRole('button', { name: 'Done' }).click();
  const file = (await cropped)!;
  expect(onImage).toHaveBeenCalledExactlyOnceWith(file);
  expect(file).toMatchObject({ name: 'holiday.jpg', type: 'image/jpeg' });
  const { width, height } = await createImageBitmap(file);
  expect([width, height]).toEqual([400, 400]);

  const cancelled = selection.getPortraitImage(file);
  await screen.getByRole('button', { name: 'Cancel' }).click();
  expect(await cancelled).toBeNull();
  expect(onImage).toHaveBeenCalledOnce();
});

test.each([
  ['paper.PDF', 5_120_000, true],
  ['paper.pdf', 5_120_001, false],
  ['paper.exe', 10, false],
])('the document %s of %i bytes', async (name, size, taken) => {
  vi.mocked(chooseFile).mockResolvedValue(new File([new Uint8Array(size)], name));
  const onFile = vi.fn();
  messages.set([]);
  await new FilePick(onFile).pickDocument();
  expect(onFile).toHaveBeenCalledTimes(taken ? 1 : 0);
  expect(messages.value.length === 0).toBe(taken);
});

test('a resume that is too large takes the place of an earlier one, and no file changes nothing', async () => {
  const told: string[] = [];
  const choose = (file: File | null) => {
    vi.mocked(chooseFile).mockResolvedValue(file);
    return new FilePick((name) => told.push(name)).pickResume(() => told.push('none'));
  };
  await choose(new File([new Uint8Array(2_048_000)], 'me.CSV'));
  await choose(new File(['…'], 'me.png'));
  await choose(null);
  expect(told).toEqual(['me.CSV']);
  await choose(new File([new Uint8Array(2_048_001)], 'life.pdf'));
  expect(told).toEqual(['me.CSV', 'none']);
});

test('a form names the kinds that it takes, and what it says to others', async () => {
  const onFile = vi.fn();
  messages.set([]);
  for (const name of ['proof.png', 'proof.PPTX']) {
    vi.mocked(chooseFile).mockResolvedValue(new File(['…'], name));
    await new FilePick(onFile).pickWithEnding(['.pdf', '.pptx'], 'Slides or PDF only.');
  }
  expect(chooseFile).toHaveBeenLastCalledWith('.pdf,.pptx');
  expect(onFile).toHaveBeenCalledExactlyOnceWith('proof.PPTX', expect.any(File));
  expect(messages.value.map(({ text }) => text)).toEqual(['Slides or PDF only.']);
});
