/*
 * Draws a search in a browser and collects what it announces, to check the wording and that
 * nothing is said twice. Each question starts another list with its own reply. The test waits for
 * one announcement before it asks the next, since a question replaced within the pause is never
 * told.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { spoken } from '@/core/spoken';
import { type Page, usePagedList } from './usePagedList';
import { useResultsTold } from './useResultsTold';

test('a search tells once how many it has found, or that there is nothing', async () => {
  const rows = (count: number) => Array.from({ length: count }, (_, index) => ({ id: `${index}` }));
  const replies: Record<string, Page<{ id: string }>> = {
    '': { items: rows(3), more: false },
    one: { items: rows(1), more: false },
    many: { items: rows(10), more: true, total: 26 },
    unknown: { items: rows(10), more: true },
    none: { items: [], more: false },
  };
  function Found({ question }: { question: string }) {
    const list = usePagedList(question, async () => replies[question]!);
    useResultsTold(question, list);
    return list.isLoading ? 'Asking' : question;
  }
  const told: string[] = [];
  // Empty texts are left out, so `told` holds announcements alone.
  const end = spoken.subscribe(({ text }) => text && told.push(text));
  const screen = await render(<Found question="" />);
  // The empty question has three rows, yet the first announcement expected below is '1 found'.
  await expect.element(screen.getByText('Asking')).not.toBeInTheDocument();
  await screen.rerender(<Found question="one" />);
  await expect.poll(() => told).toEqual(['1 found']);
  await screen.rerender(<Found question="many" />);
  await expect.poll(() => told).toEqual(['1 found', '26 found']);
  await screen.rerender(<Found question="unknown" />);
  // Without a total, the ten loaded rows are the least that is certain; `many` gave its total of
  // 26 instead.
  await expect.poll(() => told).toEqual(['1 found', '26 found', 'At least 10 found']);
  await screen.rerender(<Found question="none" />);
  await expect.poll(() => told).toEqual(['1 found', '26 found', 'At least 10 found', 'No data found']);
  end();
});
