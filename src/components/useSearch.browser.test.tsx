/*
 * Types into a field that is wired to `useSearch` and checks which questions reach `find`, and
 * when its answer goes away.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { useSearch } from './useSearch';

test('what is typed is looked up after a pause, from its third letter on, and no longer once it is gone', async () => {
  const find = vi.fn(async (question: string) => `About ${question}`);
  function Search() {
    const { text, setText, found } = useSearch(find, 3);
    return (
      <label>
        Search <input value={text} onChange={({ target }) => setText(target.value)} />
        {found.data}
      </label>
    );
  }
  const screen = await render(<Search />);
  const field = screen.getByRole('textbox');
  // The space is trimmed before letters are counted. From 'loo' on, each letter restarts the
  // pause, so only 'looms' is asked for.
  await userEvent.type(field, ' looms');
  await expect.element(screen.getByText('About looms')).toBeVisible();
  expect(find).toHaveBeenCalledExactlyOnceWith('looms');
  // Two letters make an empty question at once, which clears the answer without a call of `find`.
  await field.fill('lo');
  await expect.element(screen.getByText('About looms')).not.toBeInTheDocument();
  expect(find).toHaveBeenCalledOnce();
});
