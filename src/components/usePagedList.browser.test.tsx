import { expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { Failure } from '@/core/failures';
import { messages } from '@/core/MyApp';
import { type Page, usePagedList, usePart } from './usePagedList';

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
  // Long enough for the late reply to show, if it weren't dropped.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(list.current).toMatchObject({ items: ['new'], more: false, isLoading: false });
});

test('a row that was deleted while the list was on its way doesn’t come back with it', async () => {
  const { list, asked, request } = await openList();
  (await request('a1')).resolve({ items: ['1', '2'], more: false });
  await vi.waitFor(() => expect(list.current.items).toHaveLength(2));
  void list.current.refresh();
  list.current.change((items) => items.filter((item) => item !== '1'));
  asked.at(-1)!.resolve({ items: ['1', '2', '3'], more: false });
  await vi.waitFor(() => expect(list.current.items).toEqual(['2', '3']));
});

test('what failed is asked for again: a refresh of a whole list, too', async () => {
  const { list, asked, request } = await openList();
  (await request('a1')).resolve({ items: ['1'], more: true });
  await vi.waitFor(() => expect(list.current.isLoading).toBe(false));
  list.current.next();
  (await request('a2')).reject(new Failure('Busy'));
  await vi.waitFor(() => expect(list.current.failure).toMatchObject({ message: 'Busy' }));
  list.current.next();
  asked.at(-1)!.resolve({ items: ['2'], more: false });
  await vi.waitFor(() => expect(list.current.items).toEqual(['1', '2']));

  void list.current.refresh();
  asked.at(-1)!.reject(new Failure('Busy'));
  await vi.waitFor(() => expect(list.current.failure).toMatchObject({ message: 'Busy' }));
  expect(list.current.items).toEqual(['1', '2']);
  messages.set([]);
  list.current.next();
  asked.at(-1)!.reject(new Failure('Still busy'));
  await vi.waitFor(() => expect(list.current.failure).toMatchObject({ message: 'Still busy' }));
  expect(messages.value).toEqual([]);
  list.current.next();
  asked.at(-1)!.resolve({ items: ['0'], more: false });
  await vi.waitFor(() => expect(list.current).toMatchObject({ items: ['0'], failure: null }));
  expect(asked.map(({ of }) => of)).toEqual(['a1', 'a2', 'a2', 'a1', 'a1', 'a1']);
});

test('all pages at hand come anew together; of those that failed at first, only these are asked for again', async () => {
  let rows = ['a', 'b', 'c', 'd', 'e'];
  const load = vi.fn(async (page: number) => ({
    items: rows.slice(2 * page - 2, 2 * page),
    more: 2 * page < rows.length,
  }));
  const beforeRows = vi.fn();
  const { result } = await renderHook(() => usePagedList('', load, (item) => item, undefined, beforeRows));
  await vi.waitFor(() => expect(result.current.items).toEqual(['a', 'b']));
  result.current.next();
  await vi.waitFor(() => expect(result.current.items).toEqual(['a', 'b', 'c', 'd']));

  rows = ['b', 'c', 'd', 'e', 'f'];
  load.mockRejectedValueOnce(new Failure('Busy'));
  void result.current.reload();
  await vi.waitFor(() => expect(result.current.failure).toMatchObject({ message: 'Busy' }));
  expect(result.current.items).toEqual(['a', 'b', 'c', 'd']);
  beforeRows.mockImplementation(() => expect(result.current.items).toEqual(['a', 'b', 'c', 'd']));
  result.current.next();
  await vi.waitFor(() => expect(result.current.items).toEqual(['b', 'c', 'd', 'e']));
  expect(load.mock.calls).toEqual([[1], [2], [1], [2], [1]]);
  expect(beforeRows).toHaveBeenCalledTimes(2);
  result.current.next();
  await vi.waitFor(() => expect(result.current).toMatchObject({ items: rows, more: false }));
});

test('repeated rows show once, the newest as it is; the list ends after two pages without news', async () => {
  const row = (id: number, text: string) => ({ id, text });
  const pages = [
    [row(1, 'a'), row(2, 'b')],
    [row(2, 'b, liked'), row(3, 'c')],
    [row(3, 'c')],
    [row(1, 'a')],
    [row(9, 'z')],
  ];
  const load = vi.fn(async (page: number) => ({ items: pages[page - 1]!, more: true }));
  const { result } = await renderHook(() => usePagedList({ sort: 'AtoZ' }, load));
  await vi.waitFor(() => {
    result.current.next();
    expect(result.current.more).toBe(false);
  });
  result.current.next();
  expect(load).toHaveBeenCalledTimes(4);
  expect(result.current.items).toEqual([row(1, 'a'), row(2, 'b, liked'), row(3, 'c')]);
});

test('stored rows stand until the first page has come, however often it fails before', async () => {
  const load = vi.fn<() => Promise<Page<string>>>().mockRejectedValueOnce(new Failure('Busy'));
  load.mockResolvedValue({ items: ['new'], more: false });
  const stored = () => new Promise<string[]>((resolve) => setTimeout(resolve, 20, ['old']));
  const { result } = await renderHook(() => usePagedList('', load, (item) => item, stored));
  await vi.waitFor(() => expect(result.current.failure).toMatchObject({ message: 'Busy' }));
  expect(result.current).toMatchObject({ items: ['old'], isFirstLoad: false });
  expect(messages.value.at(-1)?.text).toBe('Busy');
  result.current.next();
  await vi.waitFor(() => expect(result.current).toMatchObject({ items: ['new'], failure: null }));
});

test('thousands of rows in one reply are added part by part, before a further page is asked for', async () => {
  const load = vi.fn(async (page: number) => ({
    items: Array.from({ length: 150 }, (_, row) => page * 1000 + row),
    more: true,
  }));
  const { result } = await renderHook(() => usePagedList('', load, String));
  await vi.waitFor(() => expect(result.current.items).toHaveLength(100));
  result.current.next();
  await vi.waitFor(() => expect(result.current.items).toHaveLength(150));
  expect(load).toHaveBeenCalledTimes(1);
  result.current.next();
  await vi.waitFor(() => expect(result.current.items).toHaveLength(300));
  expect(load).toHaveBeenCalledTimes(2);
});

test('what failed is asked for again, however many of the rows at hand are yet to be drawn', async () => {
  const list = { items: Array.from({ length: 150 }), more: true, failure: new Failure('Busy'), next: vi.fn() };
  const { result } = await renderHook(() => usePart(list));
  expect(result.current.items).toHaveLength(100);
  result.current.next();
  expect(list.next).toHaveBeenCalledOnce();
});

test('the end of the list looks again after every answer, even where only the answer was drawn', async () => {
  const { list, asked, request } = await openList();
  (await request('a1')).resolve({ items: ['1'], more: true });
  await vi.waitFor(() => expect(list.current.items).toEqual(['1']));
  const { next } = list.current;
  void list.current.refresh();
  asked.at(-1)!.resolve({ items: ['1'], more: true });
  await vi.waitFor(() => expect(list.current.next).not.toBe(next));
});
