/*
 * Checks that `CoverPage` doesn't take its cover for scrolled out while another page lies over it.
 */
import { expect, test } from 'vitest';
import { rootStack } from '@/navigation/PageStack';
import { showStack } from '@/testing/showStack';
import { CoverPage } from './CoverPage';

test('a cover stays in sight and in reach below another page', async () => {
  rootStack.reset(
    <CoverPage title="The lake" cover={<button type="button">Picture</button>}>
      Water
    </CoverPage>,
  );
  const screen = await showStack();
  const picture = screen.getByRole('button', { name: 'Picture' });
  (picture.element() as HTMLElement).focus();
  const viewer = rootStack.open('page', <p>Viewer</p>);
  // The covered page takes this long to go out of sight.
  await new Promise((resolve) => setTimeout(resolve, 500));
  // The focus can return to the picture only if the cover hasn't become inert in the meantime.
  rootStack.close(viewer);
  await expect.element(picture).toHaveFocus();
  // The bar's title is transparent as long as the cover counts as seen.
  expect(getComputedStyle(screen.getByRole('heading', { name: 'The lake' }).element()).opacity).toBe('0');
});
