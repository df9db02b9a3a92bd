import type { Loose } from '@/core/record';

/**
 * Loads all pages of a list and returns their rows. Stops at a page without new rows: the back end may send such pages
 * for ever.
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
