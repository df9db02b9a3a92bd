/*
 * Checks how `Picture` chooses between its source, its fallback and an empty image, and when it
 * tries again. Data addresses make loading fail or succeed without a network, and a made-up
 * `online` event plays the return of the connection. The last test follows the background that
 * marks a picture still to come.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { AssetPath } from '@/core/AssetPath';
import { Picture } from './Picture';

test('a picture that could not be loaded is tried again when the connection is back', async () => {
  const missing = 'data:image/png,nothing';
  const logo = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>';
  const screen = await render(<Picture src={missing} fallback={logo} alt="Shop" />);
  const picture = screen.getByRole('img', { name: 'Shop' });
  await expect.element(picture).toHaveAttribute('src', logo);
  const left: (string | null)[] = [];
  // Watching starts once the logo shows, and records the value that `src` had before a change.
  // Going from the logo to the missing picture records the logo; falling back again records the
  // missing one.
  new MutationObserver((changes) => left.push(...changes.map(({ oldValue }) => oldValue))).observe(picture.element(), {
    attributeFilter: ['src'],
    attributeOldValue: true,
  });
  dispatchEvent(new Event('online'));
  await expect.poll(() => left).toEqual([logo, missing]);
});

test('what stands in for a missing picture is tried again too, and leaves its place empty until then', async () => {
  const screen = await render(<Picture src="" fallback="data:image/png,nothing" alt="Group" />);
  const picture = screen.getByAltText('Group');
  await expect.element(picture).toHaveAttribute('src', expect.stringMatching('^data:image/gif'));
  // Has to watch before the event is sent, or the change could be over before anyone looks.
  const tried = new Promise((resolve) =>
    new MutationObserver(resolve).observe(picture.element(), { attributes: true }),
  );
  dispatchEvent(new Event('online'));
  await tried;
});

test('the place of a picture is marked until it has come', async () => {
  // A picture far from the screen isn't loaded, unless the browser still has it from another page: hence `?own`.
  const screen = await render(
    <div style={{ height: 200, overflow: 'auto' }}>
      <button type="button" style={{ height: 20_000 }}>
        Down
      </button>
      <Picture src={`${AssetPath.dummy_profile}?own`} alt="Shop" style={{ width: 100, height: 100 }} />
    </div>,
  );
  const picture = screen.getByRole('img', { name: 'Shop' }).element();
  const isMarked = () => getComputedStyle(picture).backgroundColor !== 'rgba(0, 0, 0, 0)';
  // The tall button keeps the picture far below the visible part, so it stays unloaded and marked
  // until it is scrolled into view.
  await expect.poll(isMarked).toBe(true);
  picture.scrollIntoView();
  await expect.poll(isMarked).toBe(false);
});
