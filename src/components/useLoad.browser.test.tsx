import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { showStack } from '@/testing/showStack';
import { useLoad } from './useLoad';

function promise() {
  let resolve: (value: string) => void = () => {};
  let reject: (error: Error) => void = () => {};
  const result = new Promise<string>((...settle) => {
    [resolve, reject] = settle;
  });
  return { promise: result, resolve, reject };
}

/** A page whose requests are answered by hand. */
async function openPage(stored?: () => Promise<string | null>) {
  const asked: ReturnType<typeof promise>[] = [];
  const load = () => {
    const request = promise();
    asked.push(request);
    return request.promise;
  };
  const { result, rerender } = await renderHook((id = 1) => useLoad(id, load, { stored }), { initialProps: 1 });
  await vi.waitFor(() => expect(asked).toHaveLength(1));
  return { page: result, rerender, asked };
}

test('the stored copy shows until the reply, and stays when none comes', async () => {
  const { page, asked } = await openPage(async () => 'old');
  await vi.waitFor(() => expect(page.current).toMatchObject({ data: 'old', isLoading: true }));
  asked[0]!.reject(new Error());
  await vi.waitFor(() => expect(page.current).toMatchObject({ data: 'old', isLoading: false }));
  expect(page.current.failure).toBeInstanceOf(Error);
  void page.current.reload();
  asked[1]!.resolve('new');
  await vi.waitFor(() => expect(page.current).toMatchObject({ data: 'new', failure: null }));
});

test('neither a late copy nor a late reply to another question changes what is shown', async () => {
  const copy = promise();
  const { page, asked, rerender } = await openPage(() => copy.promise);
  await rerender(2);
  await vi.waitFor(() => expect(asked).toHaveLength(2));
  asked[1]!.resolve('second');
  await vi.waitFor(() => expect(page.current.data).toBe('second'));
  copy.resolve('old');
  asked[0]!.resolve('first');
  // Long enough for the late reply to show, if it weren't dropped.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(page.current).toMatchObject({ data: 'second', isLoading: false });
});

test('what the member has just changed isn’t undone by a reply that was asked for before', async () => {
  const { page, asked } = await openPage();
  page.current.setData('changed');
  asked[0]!.resolve('as before');
  // Long enough for the late reply to show, if it weren't dropped.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(page.current).toMatchObject({ data: 'changed', isLoading: false });
});

test('a failure is told beside what is on view, and by the page itself where nothing is', async () => {
  let loads = async () => 'first';
  const { result } = await renderHook(() => {
    const [id, setId] = useState(1);
    return { ...useLoad(id, () => loads()), setId };
  });
  await vi.waitFor(() => expect(result.current.data).toBe('first'));
  messages.set([]);
  loads = () => Promise.reject(new Error());
  result.current.setId(2);
  await vi.waitFor(() => expect(result.current).toMatchObject({ data: null, isLoading: false }));
  expect(messages.value).toEqual([]);

  result.current.setData('second');
  await vi.waitFor(() => expect(result.current.data).toBe('second'));
  void result.current.reload();
  await vi.waitFor(() => expect(messages.value).toHaveLength(1));
});

test('what no longer comes is told to nobody who has gone on to another page', async () => {
  const asked: ReturnType<typeof promise>[] = [];
  function Shop() {
    const { data, reload } = useLoad(1, () => {
      asked.push(promise());
      return asked.at(-1)!.promise;
    });
    return (
      <button type="button" onClick={reload}>
        {data}
      </button>
    );
  }
  messages.set([]);
  rootStack.reset(<Shop />);
  const screen = await showStack();
  const refresh = async () => {
    await screen.getByRole('button', { name: 'Handlooms' }).click();
    return asked.at(-1)!;
  };
  await vi.waitFor(() => expect(asked).toHaveLength(1));
  asked[0]!.resolve('Handlooms');
  const late = await refresh();
  const above = rootStack.open('page', <p>Groups</p>);
  await expect.element(screen.getByText('Groups')).toBeVisible();
  late.reject(new Error());
  // Long enough for a message to show, if there were one.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(messages.value).toHaveLength(0);
  rootStack.close(above);
  (await refresh()).reject(new Error());
  await vi.waitFor(() => expect(messages.value).toHaveLength(1));
});
