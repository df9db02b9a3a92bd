import { expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { Refused } from '@/api/transport';
import { type Page, usePagedList } from './usePagedList';

/** A list whose requests are answered by hand. */
async function openList() {
  const asked: { of: string; resolve: (page: Page<string>) => void; reject: (error: Error) => void }[] = [];
  const { result, rerender } = await renderHook(
    (key = 'a') =>
      usePagedList(
        key,
        (page) => new Promise<Page<string>>((resolve, reject) => asked.push({ of: `${key}${page}`, resolve, reject })),
      ),
    { initialProps: 'a' },
  );
  const request = (of: string) => vi.waitFor(() => asked.find((one) => one.of === of) ?? expect.fail(`no ${of}`));
  return { list: result, rerender, asked, request };
}

test('a late answer to an earlier question changes nothing', async () => {
  const { list, rerender, request } = await openList();
  const early = await request('a1');
  await rerender('b');
  (await request('b1')).resolve({ items: ['new'], more: false });
  await vi.waitFor(() => expect(list.current.items).toEqual(['new']));
  early.resolve({ items: ['old'], more: true });
  await Promise.resolve();
  expect(list.current).toMatchObject({ items: ['new'], more: false, isLoading: false });
});

test('what failed is asked for again: a refresh of a whole list, too', async () => {
  const { list, asked, request } = await openList();
  (await request('a1')).resolve({ items: ['1'], more: true });
  await vi.waitFor(() => expect(list.current.isLoading).toBe(false));
  list.current.next();
  (await request('a2')).reject(new Refused('Busy'));
  await vi.waitFor(() => expect(list.current.error).toBe('Busy'));
  list.current.next();
  asked.at(-1)!.resolve({ items: ['2'], more: false });
  await vi.waitFor(() => expect(list.current.items).toEqual(['1', '2']));

  void list.current.refresh();
  asked.at(-1)!.reject(new Refused('Busy'));
  await vi.waitFor(() => expect(list.current.error).toBe('Busy'));
  expect(list.current.items).toEqual(['1', '2']);
  list.current.next();
  asked.at(-1)!.resolve({ items: ['0'], more: false });
  await vi.waitFor(() => expect(list.current).toMatchObject({ items: ['0'], error: '' }));
  expect(asked.map(({ of }) => of)).toEqual(['a1', 'a2', 'a2', 'a1', 'a1']);
});
