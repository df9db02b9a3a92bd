import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { showStack } from '@/testing/showStack';
import { useEdits } from './useEdits';

const opened = { name: 'Loom', tags: ['wool'], city: 'Surat', pincode: '395001', hours: { from: 9, to: 18 } };
type Shop = typeof opened;
/** What another device has saved since the form was opened. */
const now: Shop = { name: 'Mill', tags: ['silk'], city: 'Udaipur', pincode: '313001', hours: { from: 8, to: 18 } };

type Step = Partial<Shop> | 'sent in vain' | 'loaded anew';
const place = { city: 'Surat', pincode: '395002' };

test.each<[string, Step[], Partial<Shop>]>([
  ['a name and back', [{ name: 'Wheel' }, { name: 'Loom' }], {}],
  ['a list into the same', [{ tags: ['wool'] }], {}],
  ['one item of a list', [{ tags: ['linen'] }], { tags: ['silk', 'linen'] }],
  ['one of it, and back after a try', [{ tags: ['wool', 'silk'] }, 'sent in vain', { tags: ['wool'] }], { tags: [] }],
  ['one hour', [{ hours: { from: 9, to: 20 } }], { hours: { from: 8, to: 20 } }],
  [
    'one hour and back after a try',
    [{ hours: { from: 7, to: 18 } }, 'sent in vain', { hours: { from: 9, to: 18 } }],
    { hours: { from: 9, to: 18 } },
  ],
  ['a part of the place', [{ pincode: '395002' }], place],
  ['it before the rest comes anew', [{ pincode: '395002' }, 'loaded anew'], place],
  ['a name and back after a try', [{ name: 'Wheel' }, 'sent in vain', { name: 'Loom' }], { name: 'Loom' }],
  ['it and tries again', [{ name: 'Wheel' }, 'sent in vain', { name: 'Loom' }, 'sent in vain'], { name: 'Loom' }],
])('whoever changes %s sends just what has to be saved', async (_, steps, changes) => {
  const { result, rerender, act } = await renderHook((record: Shop = opened) =>
    useEdits(record, { together: [['city', 'pincode']], lists: ['tags'], records: ['hours'] }),
  );
  for (const step of steps) {
    if (step === 'sent in vain') result.current.onTopOf(now);
    else if (step === 'loaded anew') await rerender(now);
    else await act(() => result.current.change(step));
  }
  expect(result.current.onTopOf(now)).toEqual({ ...now, ...changes });
});

test.each([
  ['Replace', { city: 'Surat', pincode: '395002' }],
  ['Keep it', { city: 'Udaipur', pincode: '313001' }],
])('what another device has changed, too, is asked about once: "%s"', async (answer, place) => {
  const stack = await showStack();
  const { result, act } = await renderHook(() => useEdits(opened, { together: [['city', 'pincode']] }));
  const sent: Shop[] = [];
  const tell = ({ city, pincode }: Shop) => `${city} ${pincode}`;
  const save = () => {
    if (!result.current.asksFirst(now, tell, save)) sent.push(result.current.onTopOf(now));
  };
  await act(() => result.current.change({ name: 'Wheel', pincode: '395002' }));
  save();
  await expect.element(stack.getByText(/meanwhile: “Udaipur 313001”.*: “Surat 395002”/)).toBeVisible();
  expect(sent).toEqual([]);
  await stack.getByRole('button', { name: answer }).click();
  expect(sent).toEqual([{ ...now, name: 'Wheel', ...place }]);
  expect(result.current.hasChanges).toBe(true);
  // Nobody else has changed anything since then.
  save();
  expect(sent).toHaveLength(2);
  // Whatever stays of a group stays as a whole.
  await act(() => result.current.change({ city: 'Vapi' }));
  expect(result.current.onTopOf(opened)).toMatchObject({ city: 'Vapi', pincode: place.pincode });
});

test('what was kept of another device follows its next change, and is asked about no more', async () => {
  const stack = await showStack();
  const { result, act } = await renderHook(() => useEdits(opened, { together: [['name'], ['city', 'pincode']] }));
  const sent: Shop[] = [];
  const tell = ({ name, city }: Shop, [first]: readonly string[]) => (first === 'name' ? name : city);
  let stored = now;
  const save = () => {
    if (!result.current.asksFirst(stored, tell, save)) sent.push(result.current.onTopOf(stored));
  };
  await act(() => result.current.change({ name: 'Wheel', city: 'Vapi' }));
  save();
  await expect.element(stack.getByText(/meanwhile: “Mill”/)).toBeVisible();
  stored = { ...now, name: 'Press' };
  await stack.getByRole('button', { name: 'Keep it' }).click();
  await expect.element(stack.getByText(/meanwhile: “Udaipur”/)).toBeVisible();
  await stack.getByRole('button', { name: 'Replace' }).click();
  expect(sent).toEqual([{ ...stored, city: 'Vapi', pincode: '395001' }]);

  await act(() => result.current.change({ name: 'Mill & Sons' }));
  stored = now;
  save();
  expect(sent.at(-1)).toEqual({ ...now, name: 'Mill & Sons', city: 'Vapi', pincode: '395001' });
});
