import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { MissingPictures } from './MissingPictures';
import { type StoredFiles, useStoredPictures } from './useStoredPictures';

test('a form sends stored and new pictures in their order, and nothing while one of them is missing', async () => {
  const replies = new Map<string, (reply: Response) => void>();
  const fetched = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address) => new Promise((resolve) => replies.set(String(address), resolve)));
  const answer = (address: string, status = 200) =>
    replies.get(address)!(new Response(new Blob([address], { type: 'image/png' }), { status }));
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

  // Saving waits for a slow picture; one that fails is named, and the way on comes into view.
  const saved = stored.files();
  answer('two', 500);
  await expect(saved).rejects.toThrow('Photo 3 of 3: This photo could not be loaded');
  answer('one');
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Photo 3 of 3');
  await expect.element(screen.getByRole('button', { name: 'Retry' })).toBeInViewport();

  // Saving without it works once the member has taken it out, …
  await screen.rerender(<Form pictures={['one', picked]} />);
  expect(screen.container.textContent).toBe('');
  expect(await contents(stored.files())).toEqual(['one', 'new']);

  // … and with it once it is there after all.
  await screen.rerender(<Form pictures={['two', 'one', picked]} />);
  await screen.getByRole('button', { name: 'Retry' }).click();
  answer('two');
  await expect.element(screen.getByRole('alert')).not.toBeInTheDocument();
  expect(await contents(stored.files())).toEqual(['two', 'one', 'new']);
  expect(fetched).toHaveBeenCalledTimes(3);
});
