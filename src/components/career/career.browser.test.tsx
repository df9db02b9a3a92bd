import { expect, test, vi } from 'vitest';
import { rootStack } from '@/navigation/PageStack';
import { openPage } from '@/testing/openPage';
import { DegreeSelectionScreen } from './DegreeSelectionScreen';
import { showSkills } from './SkillsDialog';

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

test('a skill that was typed, but not added, isn’t lost without a question', async () => {
  const onChange = vi.fn();
  const { screen, tap } = await openPage(<p>Form</p>);
  showSkills({ skills: ['PHP'], onChange });
  await screen.getByRole('textbox').fill('Weaving');
  await tap('Close');
  await tap('Cancel');
  await tap('Add');
  expect(onChange).toHaveBeenCalledExactlyOnceWith(['PHP', 'Weaving']);
  expect(rootStack.top?.kind).toBe('page');
});
