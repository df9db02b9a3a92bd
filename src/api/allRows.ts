import type { Loose } from '@/core/record';

/**
 * The rows of all pages of a list, for a look that can't stop at the first. The back end may go on for ever with pages
 * that bring nothing new: one of them ends it.
 */
export async function allRows<Row extends { id: string }>(
  load: (page: number) => Promise<{ data: Row[]; loadMore: Loose }>,
): Promise<Row[]> {
  const rows = new Map<string, Row>();
  for (let page = 1; ; page += 1) {
    const { data, loadMore } = await load(page);
    const before = rows.size;
    for (const row of data) rows.set(row.id, row);
    if (Number(loadMore) !== 1 || rows.size === before) return [...rows.values()];
  }
}
