import { expect, test, vi } from 'vitest';
import { openPage } from '@/testing/openPage';
import { DegreeSelectionScreen } from './DegreeSelectionScreen';

test('a degree is ticked, or added once where the list lacks it', async () => {
  const callback = vi.fn();
  const list = [{ name: 'B.Sc.', selected: true }];
  const { screen, tap, closed } = await openPage(<DegreeSelectionScreen degreeList={list} callback={callback} />);
  const search = screen.getByRole('textbox');
  await search.fill(' b.sc. ');
  await tap('Add b.sc.');
  expect(callback).not.toHaveBeenCalled();
  await tap('B.Sc.');
  expect(callback).toHaveBeenLastCalledWith([{ name: 'B.Sc.', selected: false }]);
  await search.fill('M.A., b.sc., M.A.');
  await tap(/^Add/);
  expect(callback).toHaveBeenLastCalledWith([
    { name: 'B.Sc.', selected: false },
    { name: 'M.A.', selected: true },
  ]);
  expect(closed).toHaveBeenCalled();
});
