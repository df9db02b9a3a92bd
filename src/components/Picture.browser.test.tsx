import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Picture } from './Picture';

test('a picture that could not be loaded is tried again when the connection is back', async () => {
  const missing = 'data:image/png,nothing';
  const logo = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>';
  const screen = await render(<Picture src={missing} fallback={logo} alt="Shop" />);
  const picture = screen.getByRole('img', { name: 'Shop' });
  await expect.element(picture).toHaveAttribute('src', logo);
  const shown: (string | null)[] = [];
  new MutationObserver(() => shown.push((picture.element() as HTMLElement).getAttribute('src'))).observe(
    picture.element(),
    { attributes: true },
  );
  dispatchEvent(new Event('online'));
  await expect.poll(() => shown).toEqual([missing, logo]);
});
