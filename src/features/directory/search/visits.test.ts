import { expect, test } from 'vitest';
import { Pref } from '@/core/Pref';
import { addToVisitedBusinesses } from './visits';

test('the last ten businesses that were visited are kept, each once, the newest first', async () => {
  const visit = (id: number) => addToVisitedBusinesses({ id: String(id), name: `Shop ${id}`, picture: '' });
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 5]) await visit(id);
  const kept = await Pref.getVisitedBusinesses();
  expect(kept.map(({ business_id }) => Number(business_id))).toEqual([5, 11, 10, 9, 8, 7, 6, 4, 3, 2]);
});
