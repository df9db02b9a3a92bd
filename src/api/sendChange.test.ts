import { afterEach, expect, test, vi } from 'vitest';
import { GivenUp } from '@/core/GivenUp';
import { act } from '@/core/MyApp';
import { endWaits, forgetMember } from '@/core/memberValue';
import { signInAs, startBackend } from '@/testing/backend';
import { holdReply, loseReply } from '@/testing/replies';
import { ask } from './ask';
import { getBusinessDetails } from './businesses';
import { addOwnerInfo } from './businessManagement';
import { joinEvent } from './events';
import { sendMessage } from './groupPage';
import { applyJob, createUpdateJob, deleteJob, jobList, UpdateJobStatus } from './jobs';
import { doubtRefresh, isUnsettledSince } from './sendChange';

const backend = startBackend();
const sent = (operation: string) => backend().received.filter((one) => one.operation === operation).length;
afterEach(() => vi.unstubAllGlobals());

const picture = new File(['…'], 'photo.png', { type: 'image/png' });
const job = {
  application_id: '2',
  location_id: '1',
  title: 'Kite maker',
  description: 'Weaves',
  external_link: '',
  address: '',
  qualification: [],
  experience: '1',
  workplace_type: 'On-site',
  employment_type: 'Full-time',
  company_name: 'Loom',
  skills: [],
  id: '',
  site_id: '',
  image_url: picture,
};
const owner = {
  business_id: '1',
  full_name: 'Ravi Shah',
  email_id: 'ravi@a.in',
  country_code: '+91',
  mobile: '9876512345',
  designation: '',
  dob: '',
  gender: '',
  father_name: '',
  native_village: '',
  maternal_home: '',
  kul_gotra: '',
  children: [],
  social_activities: [],
  social_profiles: {},
  before: [],
  photo: picture,
};
const kiteMakers = async () =>
  (await ask(jobList, { title: 'Kite maker', site_id: '', page: 1, isMyVillage: '' })).data.map(({ id }) => id);

/** Keeps requests whose path ends like this from reaching the back end. Returns the function that lets them through. */
function block(ending: string, meanwhile = () => {}): () => void {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    if (!new Request(input).url.endsWith(ending)) return fetch(input, init);
    meanwhile();
    throw new TypeError('Failed to fetch');
  };
  return () => {
    globalThis.fetch = fetch;
  };
}

test('a change whose reply got lost is found, and told from those made before', async () => {
  await signInAs(1);
  await ask(createUpdateJob, job);
  const [first] = await kiteMakers();
  loseReply('/createUpdateJob');
  await ask(createUpdateJob, job);
  expect(await kiteMakers()).toHaveLength(2);
  loseReply('/deleteJob');
  await ask(deleteJob, { job_vacancy_id: first! });
  expect(await kiteMakers()).toHaveLength(1);
});

test('where the look fails too, nothing is told as done, and the next try looks before it sends', async () => {
  await signInAs(1);
  const bringBack = loseReply('/createUpdateJob', { goesDown: true });
  await expect(ask(createUpdateJob, job)).rejects.toThrow('No connection');
  await expect(ask(createUpdateJob, job)).rejects.toThrow('No connection');
  bringBack();
  await ask(createUpdateJob, job);
  expect(await kiteMakers()).toHaveLength(1);
  expect(sent('createUpdateJob')).toBe(1);
  // After a success, the same job is meant as another one.
  await ask(createUpdateJob, job);
  expect(await kiteMakers()).toHaveLength(2);
});

test('a change that got lost may be saved until a later try settles it', async () => {
  await signInAs(1);
  const opened = performance.now();
  const save = () => act(() => ask(createUpdateJob, job));
  const bringBack = loseReply('/createUpdateJob', { goesDown: true });
  await save();
  expect(isUnsettledSince(opened)).toBe(true);
  expect(isUnsettledSince(performance.now())).toBe(false);
  bringBack();
  await save();
  expect(isUnsettledSince(opened)).toBe(false);
});

test('the same words mean another thing the next day', async () => {
  await signInAs(1);
  const bringBack = loseReply('/createUpdateJob', { goesDown: true });
  await expect(ask(createUpdateJob, job)).rejects.toThrow('No connection');
  bringBack();
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 24 * 3_600_000 });
  await ask(createUpdateJob, job);
  vi.useRealTimers();
  expect(await kiteMakers()).toHaveLength(2);
});

test('the next try is the same change, wherever the member is by then', async () => {
  await signInAs(1);
  const payment = { payment_transaction_id: '0', amount: '0', payment_status: '' };
  const join = (latitude: string) =>
    ask(joinEvent, { status: 'joined', event_id: '1', latitude, longitude: '72.57', ...payment });
  const bringBack = loseReply('/joinEvent', { goesDown: true });
  await expect(join('23.02')).rejects.toThrow('No connection');
  bringBack();
  await join('23.03');
  expect(sent('joinEvent')).toBe(1);
});

const word = { job_vacancy_id: '1', user_id: '2', status: 'reject', isRepeated: false } as const;
test.each<[string, (isChanged: boolean) => Promise<unknown>]>([
  ['createUpdateJob', (isChanged) => ask(createUpdateJob, isChanged ? { ...job, location_id: '7' } : job)],
  ['UpdateJobStatus', (isChanged) => ask(UpdateJobStatus, { ...word, message: isChanged ? 'Sorry' : 'No' })],
])('whoever changes something before they try again reads that the first has arrived: %s', async (path, send) => {
  await signInAs(1);
  const bringBack = loseReply(`/${path}`, { goesDown: true });
  await expect(send(false)).rejects.toThrow('No connection');
  bringBack();
  await expect(send(true)).rejects.toThrow('has arrived after all');
  expect(sent(path)).toBe(1);
  await send(true);
  expect(sent(path)).toBe(2);
});

test('what never arrived fails as such, and a refusal is one', async () => {
  await signInAs(2);
  const application = { job_vacancy_id: '2', email: 'a@b.in', mobile_no: '9876543211', reference_by: '' };
  const unblock = block('/applyJob');
  await expect(ask(applyJob, { ...application, experience: '9', document_file: picture })).rejects.toThrow(
    'No connection',
  );
  unblock();
  await expect(ask(applyJob, { ...application, experience: '0', document_file: picture })).rejects.toThrow(
    'experience',
  );
});

test.each<[string, Response]>([
  ['a gateway has waited for its reply in vain', new Response('', { status: 504 })],
  ['the server fails once it has made it', new Response('', { status: 500 })],
  ['its reply says nothing', Response.json({})],
])('a change is found, too, where %s', async (_, instead) => {
  await signInAs(1);
  loseReply('/createUpdateJob', { instead });
  await ask(createUpdateJob, job);
  expect(sent('createUpdateJob')).toBe(1);
});

test('whoever corrects an address after a lost reply doesn’t make a second owner', async () => {
  await signInAs(1);
  const owners = async () => (await ask(getBusinessDetails, { business_id: '1' })).data.owners.length;
  const before = await owners();
  const bringBack = loseReply('/addOwner', { goesDown: true });
  await expect(ask(addOwnerInfo, owner)).rejects.toThrow('No connection');
  bringBack();
  await expect(ask(addOwnerInfo, { ...owner, email_id: 'ravi@b.in' })).rejects.toThrow('has arrived after all');
  expect(await owners()).toBe(before + 1);
});

test('where the back end doesn’t let anybody look, the member is warned once, and can send', async () => {
  await signInAs(1);
  const bringBack = loseReply('/createUpdateJob', { goesDown: true });
  await expect(ask(createUpdateJob, job)).rejects.toThrow('No connection');
  bringBack();
  backend().trouble('jobList', { body: { status: 0, message: 'Not for you' }, times: 2 });
  await expect(ask(createUpdateJob, job)).rejects.toThrow('may have arrived');
  await ask(createUpdateJob, job);
  expect(sent('createUpdateJob')).toBe(2);
});

test('what never arrived isn’t taken for the same decision before it', async () => {
  await signInAs(1);
  await ask(UpdateJobStatus, { ...word, message: 'No' });
  const unblock = block('/UpdateJobStatus');
  await expect(ask(UpdateJobStatus, { ...word, message: 'Sorry', isRepeated: true })).rejects.toThrow(
    'may have arrived',
  );
  unblock();
});

test('what was sent in the place of a try that never arrived isn’t taken for it', async () => {
  await signInAs(1);
  const unblock = block('/createUpdateJob');
  await expect(ask(createUpdateJob, job)).rejects.toThrow('No connection');
  unblock();
  await ask(createUpdateJob, { ...job, experience: '2' });
  await ask(createUpdateJob, { ...job, title: 'Potter' });
  expect(sent('createUpdateJob')).toBe(2);
});

test('where the back end keeps silent, nobody waits twice as long', async () => {
  await signInAs(1);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const silence = vi.fn(() => new Promise<never>(() => {}));
  const unblock = block('/createUpdateJob', () => {
    globalThis.fetch = silence;
  });
  const change = expect(ask(createUpdateJob, job)).rejects.toThrow('No connection');
  await vi.waitFor(() => expect(silence).toHaveBeenCalled());
  await vi.advanceTimersByTimeAsync(10_000);
  await change;
  unblock();
  vi.useRealTimers();
});

test('a look before a change that gets no answer lets it go out, unless nothing else gets through either', async () => {
  forgetMember();
  await signInAs(1);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { fetch } = globalThis;
  let isDown = false;
  const asked = vi.fn(() => new Promise<never>(() => {}));
  globalThis.fetch = async (input, init) => {
    if (new Request(input).url.endsWith('/jobList')) return asked();
    if (isDown) throw new TypeError('Failed to fetch');
    return fetch(input, init);
  };
  const send = async (outcome: string) => {
    const change = expect(ask(createUpdateJob, job)).rejects.toThrow(outcome);
    await vi.waitFor(() => expect(asked).toHaveBeenCalled());
    await vi.advanceTimersByTimeAsync(8000);
    await change;
  };
  loseReply('/createUpdateJob');
  await send('may have arrived');
  expect(sent('createUpdateJob')).toBe(1);
  asked.mockClear();
  isDown = true;
  await send('No connection');
  expect(sent('createUpdateJob')).toBe(1);
  globalThis.fetch = fetch;
  vi.useRealTimers();
});

test('who signs in again after a session that ended before the reply came doesn’t send the same twice', async () => {
  await signInAs(1);
  const answer = holdReply('/createUpdateJob');
  const change = expect(ask(createUpdateJob, job)).rejects.toBeInstanceOf(GivenUp);
  await vi.waitFor(() => expect(sent('createUpdateJob')).toBe(1));
  endWaits();
  await change;
  await answer();
  await ask(createUpdateJob, job);
  expect(await kiteMakers()).toHaveLength(1);
});

test('what fails once its member has left is nobody’s business', async () => {
  await signInAs(1);
  const unblock = block('/createUpdateJob', forgetMember);
  await expect(ask(createUpdateJob, job)).rejects.toBeInstanceOf(GivenUp);
  unblock();
  expect(sent('jobList')).toBe(1);
});

test('what the next member sends isn’t taken for what the last one may have sent', async () => {
  await signInAs(2);
  await ask(createUpdateJob, job);
  forgetMember();
  await signInAs(1);
  const bringBack = loseReply('/createUpdateJob', { goesDown: true });
  await expect(ask(createUpdateJob, job)).rejects.toThrow('No connection');
  bringBack();
  forgetMember();
  await signInAs(2);
  await ask(createUpdateJob, job);
  expect(await kiteMakers()).toHaveLength(3);
});

test('where nothing tells, the member is warned, unless it can’t have left the device', async () => {
  await signInAs(1);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const message = { message: 'Hello', user_id: '2' };
  const reload = vi.fn();
  const end = doubtRefresh.subscribe(reload);
  const bringBack = loseReply('/sendMessage', { goesDown: true });
  // The second try doesn't find out either whether the first has arrived.
  for (const _ of [1, 2]) await expect(ask(sendMessage, message)).rejects.toThrow('may have arrived');
  vi.stubGlobal('navigator', { onLine: false });
  await expect(ask(sendMessage, { ...message, message: 'Bye' })).rejects.toThrow('No connection');
  await vi.advanceTimersByTimeAsync(20_000);
  expect(reload).not.toHaveBeenCalled();
  bringBack();
  // The pages on view load anew by themselves, and only once.
  await vi.advanceTimersByTimeAsync(20_000);
  expect(reload).toHaveBeenCalledOnce();
  expect(sent('sendMessage')).toBe(1);
  end();
  vi.useRealTimers();
});
