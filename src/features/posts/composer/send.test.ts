/*
 * Checks that `publishInGroups` stops at the first group when there is no connection, and keeps
 * all groups for another try.
 */
import { expect, test } from 'vitest';
import { signInAs, startBackend } from '@/testing/backend';
import { publishInGroups } from './send';

startBackend();

test('without a connection only the first group is tried, and each is left for the next time', async () => {
  await signInAs(1);
  const asked: string[] = [];
  globalThis.fetch = async (input, init) => {
    // Keeps the body of each request, since the group's id in it tells which groups were tried.
    asked.push(await new Request(input, init).text());
    throw new TypeError('Failed to fetch');
  };
  const post = { text: 'Hello', category: '', link: '', privacy: '', tagged: [] };
  const groups = new Set(['5', '32']);
  await expect(publishInGroups(groups, { ...post, images: [], document: null })).rejects.toThrow('No connection');
  expect([...groups]).toEqual(['5', '32']);
  expect(asked.join()).toContain('"5"');
  expect(asked.join()).not.toContain('"32"');
});
