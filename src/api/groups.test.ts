/*
 * Checks that the group models read replies in full, and can read their own output again after a
 * trip through JSON, as the copy on the device needs.
 */
import { beforeEach, expect, test } from 'vitest';
import { parse } from '@/core/record';
import { signInAs, startBackend } from '@/testing/backend';
import { ask } from './ask';
import { getAllSitesModel, getSite, getSiteModel, sites } from './groups';

startBackend();
beforeEach(() => signInAs(1));
const directory = (searchText = '') => ask(sites, { sortBy: 'relevance', page: 1, searchText });
const groupOf = async (id: string) => (await ask(getSite, { id })).data;

test('groups read in full, also from the device, which never gets the code of a group', async () => {
  const page = await directory();
  expect(parse(JSON.stringify(page), getAllSitesModel)).toEqual(page);
  const [classmates] = (await directory('classmates')).data;
  expect(classmates).toMatchObject({ is_security_code: true, dynamic_field_label: 'Roll Number' });
  expect(JSON.stringify([classmates, await groupOf('12')])).not.toContain('banyan');

  const site = await ask(getSite, { id: '5' });
  expect(parse(JSON.stringify(site), getSiteModel)).toEqual(site);
  // Without a creator, `recordOrEmpty` still gives empty texts, down to the nested
  // `singlebusiness`, so screens can read the ids without a check.
  expect((await groupOf('16')).created_by).toMatchObject({ id: '', singlebusiness: { id: '' } });
  // `unlessOff` takes a missing value as on, so false needs an explicit off in the reply.
  expect([(await groupOf('9')).is_enable_request, (await groupOf('5')).is_enable_request]).toEqual([false, true]);
});
