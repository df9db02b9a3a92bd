/*
 * Plays out changes whose replies get lost, against a back end for tests, and checks what the
 * member is told and how often a request was really sent. A reply is dropped with `loseReply`, the
 * change goes through `ask`, and the outcome shows in three places: the job list, the error
 * message and the count of requests received. With `goesDown` the look for the change fails as
 * well, until the function that `loseReply` returns is called.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/loseReply';
import { ask } from './ask';
import { sendMessage } from './groupPage';
import { applyJob, createUpdateJob, deleteJob, jobList, UpdateJobStatus } from './jobs';
import { doubtRefresh } from './settled';

const backend = startBackend();
/**
 * Counts from nothing in every test: the second one expects 1 `createUpdateJob`, though the first
 * has sent two.
 */
const sent = (operation: string) => backend().received.filter((one) => one.operation === operation).length;
afterEach(() => vi.unstubAllGlobals());

const picture = new File(['…'], 'photo.png', { type: 'image/png' });
/**
 * With an empty `id` every send makes a new job, so a change sent twice shows as one row too many.
 */
const job = {
  ...{
    application_id: '2',
    location_id: '1',
    title: 'Kite maker',
    description: 'Weaves',
    external_link: '',
    address: '',
  },
  ...{
    qualification: [],
    experience: '1',
    workplace_type: 'On-site',
    employment_type: 'Full-time',
    company_name: 'Loom',
  },
  ...{ skills: [], id: '', site_id: '', image_url: picture },
};
const kiteMakers = async () =>
  (await ask(jobList, { title: 'Kite maker', site_id: '', page: 1, isMyVillage: '' })).data.map(({ id }) => id);

test('a change whose reply got lost is found, and told from those made before', async () => {
  await signInAs(1);
  await ask(createUpdateJob, job);
  const [first] = await kiteMakers();
  loseReply('/createUpdateJob');
  await ask(createUpdateJob, job);
  // Two, not three: the back end made the second job before its reply was lost, and the look finds
  // it without sending again.
  expect(await kiteMakers()).toHaveLength(2);
  loseReply('/deleteJob');
  await ask(deleteJob, { job_vacancy_id: first! });
  expect(await kiteMakers()).toHaveLength(1);
});

test('where the look fails too, nothing is told as done, and the next try looks before it sends', async () => {
  await signInAs(1);
  const bringBack = loseReply('/createUpdateJob', { goesDown: true });
  await expect(ask(createUpdateJob, job)).rejects.toThrow('No connection');
  // The kept look runs first and fails for want of a connection, so this try ends before it sends.
  await expect(ask(createUpdateJob, job)).rejects.toThrow('No connection');
  bringBack();
  await ask(createUpdateJob, job);
  expect(await kiteMakers()).toHaveLength(1);
  // The third try got its result from the look, which also settled the change. The next equal job
  // therefore counts as new.
  expect(sent('createUpdateJob')).toBe(1);
  // What comes after that is meant as another one.
  await ask(createUpdateJob, job);
  expect(await kiteMakers()).toHaveLength(2);
});

const word = { job_vacancy_id: '1', user_id: '2', status: 'reject' } as const;
test.each<[string, (isChanged: boolean) => Promise<unknown>]>([
  ['createUpdateJob', (isChanged) => ask(createUpdateJob, isChanged ? { ...job, location_id: '7' } : job)],
  ['UpdateJobStatus', (isChanged) => ask(UpdateJobStatus, { ...word, message: isChanged ? 'Sorry' : 'No' })],
])('whoever changes something before they try again reads that the first has arrived: %s', async (path, send) => {
  await signInAs(1);
  const bringBack = loseReply(`/${path}`, { goesDown: true });
  await expect(send(false)).rejects.toThrow('No connection');
  bringBack();
  // Other content under the same kind: the look finds the first change, so this one is held back
  // and the count stays at 1. Having thrown, the doubt is over, and the same call then goes
  // through.
  await expect(send(true)).rejects.toThrow('has arrived after all');
  expect(sent(path)).toBe(1);
  await send(true);
  expect(sent(path)).toBe(2);
});

test('what never arrived fails as such, and a refusal is one', async () => {
  await signInAs(2);
  const application = { job_vacancy_id: '2', email: 'a@b.in', mobile_no: '9876543211', reference_by: '' };
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) =>
    new Request(input).url.endsWith('/applyJob') ? Promise.reject(new TypeError()) : fetch(input, init);
  await expect(ask(applyJob, { ...application, experience: '9', document_file: picture })).rejects.toThrow(
    'No connection',
  );
  // Put back by hand, as `vi.unstubAllGlobals` undoes just what `vi.stubGlobal` has set.
  globalThis.fetch = fetch;
  await expect(ask(applyJob, { ...application, experience: '0', document_file: picture })).rejects.toThrow(
    'experience',
  );
});

test('where nothing tells, the member is warned, unless it can’t have left the device', async () => {
  await signInAs(1);
  const message = { message: 'Hello', user_id: '2' };
  let doubts = 0;
  const end = doubtRefresh.subscribe(() => {
    doubts += 1;
  });
  loseReply('/sendMessage');
  await expect(ask(sendMessage, message)).rejects.toThrow('may have arrived');
  // The pages on view ask anew, once.
  await vi.waitFor(() => expect(doubts).toBe(1));
  vi.stubGlobal('navigator', { onLine: false });
  await expect(ask(sendMessage, message)).rejects.toThrow('No connection');
  expect(sent('sendMessage')).toBe(1);
  end();
});
