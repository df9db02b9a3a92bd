import { expect, onTestFinished, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { fetchPicture } from '@/platform/pictureFiles';
import { MissingPictures } from './MissingPictures';
import { type StoredFiles, useStoredPictures } from './useStoredPictures';

test('a form sends stored and new pictures in their order, and nothing while one of them is missing', async () => {
  const replies = new Map<string, (reply: Response) => void>();
  const fetched = vi.spyOn(globalThis, 'fetch').mockImplementation(
    (address, init) =>
      new Promise((resolve, reject) => {
        init?.signal?.throwIfAborted();
        init?.signal?.addEventListener('abort', () => reject(init.signal!.reason));
        replies.set(String(address), resolve);
      }),
  );
  const answer = async (address: string, status = 200) => {
    await expect.poll(() => replies.has(address)).toBe(true);
    replies.get(address)!(new Response(new Blob([address], { type: 'image/png' }), { status }));
    replies.delete(address);
  };
  const contents = async (files: Promise<File[]>) => Promise.all((await files).map((file) => file.text()));

  let stored!: StoredFiles;
  function Form({ pictures }: { pictures: (string | File)[] }) {
    stored = useStoredPictures(pictures);
    return (
      <>
        <div style={{ height: 3000 }} />
        <MissingPictures pictures={stored} />
      </>
    );
  }
  const picked = new File(['new'], 'new.png');
  const screen = await render(<Form pictures={['one', picked, 'two']} />);

  // Saving waits for a slow picture. One that fails is named, and Retry scrolls into view.
  const saved = stored.files();
  saved.catch(() => {});
  await expect.poll(() => replies.size).toBe(1);
  // The second picture is only requested once the first has come.
  expect([...replies.keys()]).toEqual(['one']);
  await answer('one');
  await answer('two', 500);
  await expect(saved).rejects.toThrow('Photo 3 of 3: This photo could not be loaded');
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Photo 3 of 3');
  await expect.element(screen.getByRole('button', { name: 'Retry' })).toBeInViewport();

  // Saving works once the member has removed the picture that failed, …
  await screen.rerender(<Form pictures={['one', picked]} />);
  expect(screen.container.textContent).toBe('');
  expect(await contents(stored.files())).toEqual(['one', 'new']);

  // … and also once that picture has been loaded after all.
  await screen.rerender(<Form pictures={['two', 'one', picked]} />);
  await screen.getByRole('button', { name: 'Retry' }).click();
  await answer('two');
  await expect.element(screen.getByRole('alert')).not.toBeInTheDocument();
  expect(await contents(stored.files())).toEqual(['two', 'one', 'new']);
  expect(fetched).toHaveBeenCalledTimes(3);

  // A picture that is removed while it loads no longer holds up the next one.
  await screen.rerender(<Form pictures={['huge', 'three']} />);
  await expect.poll(() => replies.has('huge')).toBe(true);
  await screen.rerender(<Form pictures={['three']} />);
  await answer('three');
  expect(await contents(stored.files())).toEqual(['three']);
});

test('a picture may take long as long as bytes come; a download without any is ended', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  let line!: ReadableStreamDefaultController<Uint8Array>;
  let signal!: AbortSignal;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (_, init) => {
    signal = init!.signal!;
    signal.throwIfAborted();
    const body = new ReadableStream<Uint8Array>({
      start(controller) {
        line = controller;
      },
    });
    signal.addEventListener('abort', () => line.error(signal.reason));
    return new Response(body, { headers: { 'content-type': 'image/png' } });
  });
  const arrived = () => new Promise((resolve) => requestAnimationFrame(resolve));
  async function trickle(): Promise<void> {
    await arrived();
    for (let part = 0; part < 3; part++) {
      vi.advanceTimersByTime(25_000);
      line.enqueue(new TextEncoder().encode('.'));
      await arrived();
    }
  }
  const whole = fetchPicture('slow');
  await trickle();
  line.close();
  expect(await (await whole).text()).toBe('...');

  const broken = fetchPicture('broken');
  broken.catch(() => {});
  await trickle();
  expect(signal.aborted).toBe(false);
  vi.advanceTimersByTime(31_000);
  expect(signal.aborted).toBe(true);
  await expect(broken).rejects.toThrow();
});
