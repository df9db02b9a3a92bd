/*
 * Checks that incomplete jobs stay readable, in the list and on their own page, and that asking
 * for a missing job fails with a message for the member.
 */
import { beforeEach, expect, test } from 'vitest';
import { signInAs, startBackend } from '@/testing/backend';
import { ask } from './ask';
import { jobDetails, jobList } from './jobs';

const backend = startBackend();
beforeEach(() => signInAs(1));

const details = async (job_vacancy_id: string) => (await ask(jobDetails, { job_vacancy_id })).data;
const pageOf = (page: number, title = '', site_id = '') => ask(jobList, { title, page, site_id, isMyVillage: '' });

test('a job without poster, place or skills can be read, and hides no other', async () => {
  expect((await pageOf(1)).data.find(({ id }) => id === '8')!.user).toEqual({ id: '', name: '' });
  const watchman = { title: 'Night watchman', jobskill: [], location: { city: '', district: '', state: '' } };
  expect(await details('8')).toMatchObject(watchman);
  // The null row is dropped, while the rows without `user` and `location` stay. Their numeric ids
  // 1 and 2 come out as texts.
  backend().trouble('jobList', { body: { status: 1, data: [{ id: 1, site_id: 7 }, null, { id: 2 }] } });
  expect((await pageOf(1)).data.map(({ id }) => id)).toEqual(['1', '2']);
  await expect(details('99')).rejects.toThrow('This job is no longer there.');
});
