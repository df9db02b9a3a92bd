import { openAsBlob } from 'node:fs';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, test, vi } from 'vitest';
import { failureText } from '@/core/failures';
import { GivenUp } from '@/core/GivenUp';
import { globals } from '@/core/globals';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { signInAs, startBackend } from '@/testing/backend';
import { API } from './API';
import { Apis } from './Apis';
import { getCountryCode, getSettingsSocial, login, logout, register } from './accounts';
import { ask } from './ask';
import { onSessionEnded } from './authorization';
import { getCategory } from './directory';
import { createEvent, joinEvent } from './events';
import { homepage } from './home';
import { notificationList } from './notifications';
import { succeeded } from './operation';
import { getLocationByPincode } from './places';
import { getCategoryAndModKeywords, updateGroupPostWithDoc, uploadNewPost } from './posts';
import { contactUs, getProfile, getVisitorProfile, saveProfile, saveProfilePicture, userProfileData } from './profile';
import { getSuggestion } from './searchPlaces';

const backend = startBackend();
const client = () => Apis.getApiClient();
/** What the tests send by `contactUs`, an operation of the older layer. */
const message = { email: '', description: '', phone: '' };
let sent: Request;

beforeEach(async () => {
  await signInAs(1);
  const { fetch } = globalThis;
  globalThis.fetch = (input, init) => {
    sent = new Request(input, init);
    return fetch(input, init);
  };
});

test('a JSON body holds every key, nothing as null', async () => {
  const profile = userProfileData({ id: 1, name: 'Asha', created_by: 5, occupation: 'null' });
  await client().send(saveProfile, profile);
  const record = await sent.json();
  expect(Object.keys(record)).toHaveLength(49);
  expect(record).toMatchObject({ dob: '', deleted_at: null, created_by: 5, occupation: '', city: null });

  await client().send(login, { username: '1' } as never);
  expect(await sent.json()).toMatchObject({ username: '1', password: null, device_id: null });
});

test('an address holds what a POST puts there; the back end keeps no code or password of it', async () => {
  const person = { name: 'A B', gender: '2', isVarnak: 0, phone: '1', country_code: '+91', device_type: '1' };
  const place = { location_id: '', country: '', state: '', district: '', city: undefined, pincode: '' };
  await client().send(register, { ...person, ...place, otp: '123456', password: 's3cret', is_verified_phone: '1' });
  expect(new URL(sent.url).search).toContain('isVarnak=0&name=A+B&otp=123456&password=s3cret');
  expect(new URL(sent.url).search).toContain('&city&pincode=&');
  expect(await sent.text()).toBe('{}');
  expect(backend().received).toHaveLength(1);
  expect(JSON.stringify(backend().received)).not.toMatch(/123456|s3cret/);

  const payment = { amount: '5', payment_status: 'success', status: 'joined', latitude: '0.0', longitude: '0.0' };
  await client().send(joinEvent, { ...payment, event_id: '9', payment_transaction_id: null });
  expect(new URL(sent.url).search).toContain('&payment_transaction_id=&');
});

test('headers: one key, both spellings of the platform, and a token only where it belongs', async () => {
  await client().send(notificationList, { page: '1' });
  expect([sent.headers.get('Platfrom'), sent.headers.get('Platform')]).toEqual(['mobile', 'mobile']);
  await client().send(getCategory, { key: 'surveyCategory' });
  expect(sent.headers.get('API_SECURITY_KEY')).toMatch(/^basic [\w=]+$/);
  await client().send(getSettingsSocial);
  expect(sent.headers.has('Authorization')).toBe(false);
  await client().send(getProfile);
  expect([sent.body, sent.headers.get('Content-Type')]).toEqual([null, null]);
});

test('no reply stays in the browser’s cache, which the next member shares', async () => {
  await client().send(getProfile);
  expect(sent.cache).toBe('no-store');
  await API.send(homepage);
  expect(sent.cache).toBe('no-store');
});

test('forms send texts, then files; the older layer leaves out what is absent', async () => {
  const picture = (name: string) => new File([name], name, { type: 'image/png' });
  const parts = async () =>
    [...(await sent.formData())].map(([name, value]) => [name, value instanceof File ? value.type : value]);
  await client().send(saveProfilePicture, { profile_pic: picture('me.png') });
  expect(await parts()).toEqual([['profile_pic', 'application/octet-stream']]);

  const post = { title: 'Hello', category: 'General', content: 'Hello', external_link: '' };
  await API.send(uploadNewPost, { ...post, images: [picture('a'), picture('b')], document: null });
  const form = await parts();
  expect(form.slice(-2)).toEqual([
    ['images[]', 'image/jpeg'],
    ['images[]', 'image/jpeg'],
  ]);
  expect(Object.fromEntries(form)).toMatchObject({ post_id: '', delete_images: 'false' });
  expect(form).toHaveLength(10);

  const edited = { ...post, post_id: '7', group_post_privacy: '', taggedUserIds: ['3', 4], document: null };
  await API.send(updateGroupPostWithDoc, { ...edited, images: [] });
  expect(await parts()).toEqual(
    expect.arrayContaining([
      ['taggedUserIds[]', '3'],
      ['taggedUserIds[]', '4'],
      ['delete_images', 'true'],
      ['document', ''],
      ['delete_document', 'true'],
    ]),
  );

  const event = { id: '', title: 'Fair', location_id: null, cover_image: picture('c'), event_price: undefined };
  await API.send(createEvent, { ...event, event_organizers: [{ name: 'A' }, { name: 'B' }] } as never).catch(() => {});
  const fields = Object.fromEntries(await parts());
  expect(fields).toMatchObject({ 'event_organizers[0][name]': 'A', 'event_organizers[1][name]': 'B', location_id: '' });
  expect(fields).not.toHaveProperty('event_price');
  expect(backend().mistakes.splice(0)).toEqual([expect.stringContaining('lacks event_price')]);
});

test('a picked file that has gone is named as the fault, and nothing is sent', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'picked-'));
  const path = join(folder, 'me.png');
  await writeFile(path, '…');
  const profile_pic = new File([await openAsBlob(path)], 'me.png');
  await rm(folder, { recursive: true });
  await expect(client().send(saveProfilePicture, { profile_pic })).rejects.toMatchObject({ kind: 'file' });
  expect(backend().received).toEqual([]);
});

test('a request ends without an answer in time, an upload as much later as its size needs', async () => {
  const limits: number[] = [];
  const { timeout } = AbortSignal;
  const clock = vi.spyOn(AbortSignal, 'timeout').mockImplementation((limit) => {
    limits.push(limit);
    return timeout.call(AbortSignal, 1);
  });
  // As on a phone, where a request ignores the signal and may wait for ever.
  globalThis.fetch = () => new Promise(() => {});
  const late = { kind: 'timeout' };
  await expect(client().send(getProfile)).rejects.toMatchObject(late);
  for (const size of [10, 100_000, 50_000_000]) {
    const profile_pic = new File([new Uint8Array(size)], 'a');
    await expect(client().send(saveProfilePicture, { profile_pic })).rejects.toMatchObject(late);
  }
  clock.mockRestore();
  expect(limits.map((limit) => Math.round(limit / 1000))).toEqual([30, 30, 50, 300]);
});

test('a refused profile keeps its message', async () => {
  backend().trouble('getprofile', { body: { status: 0, message: 'This member has left' } });
  const refusal = await client().send(getVisitorProfile, { user_id: '9' });
  expect(refusal).toMatchObject({ status: 0, message: 'This member has left', data: null });
});

test('a place or a country that can not be read hides none of the others', async () => {
  backend().trouble('getLocationByPincode', { body: { status: 1, data: ['damaged', { city: 'Surat' }] } });
  expect((await ask(getLocationByPincode, { pincode: '395003' })).data).toMatchObject([{ city: 'Surat' }]);
  backend().trouble('getCountryCode', { body: { status: 1, data: [{ country_code: 91 }, { country_code: '+91' }] } });
  expect((await ask(getCountryCode)).data).toMatchObject([{ country_code: '+91' }]);
  // If none of the rows can be read, the request fails: an empty list would be wrong.
  backend().trouble('getLocationByPincode', { body: { status: 1, data: ['damaged'] } });
  await expect(ask(getLocationByPincode, { pincode: '395003' })).rejects.toThrow('Something went wrong');
});

test('the older layer adds its fixed place, and stays with its first server', async () => {
  await API.send(homepage);
  const added = { latitude: '24.5631924', longitude: '72.6815679', application_id: '2' };
  expect(await sent.json()).toEqual(added);

  const { base_url } = globals;
  globals.base_url = 'https://moved.example/v2/api/';
  await API.send(getCategoryAndModKeywords);
  expect(sent.url).toBe(`${new URL(base_url).origin}/api/getCategoryAndModKeywords?&${new URLSearchParams(added)}`);
});

test('the place search learns nothing about the app', async () => {
  const near = { place_id: 'x', structured_formatting: { main_text: 'Lake' } };
  globalThis.fetch = async (input, init) => {
    sent = new Request(input, init);
    return Response.json({ predictions: [near] });
  };
  expect((await getSuggestion('the lake')).predictions[0]?.structured_formatting?.main_text).toBe('Lake');
  expect(sent.url).toMatch(/maps\/api\/place\/autocomplete\/json\?input=the\+lake&key=/);
  expect([...sent.headers]).toEqual([]);
});

test.each([
  // HTTP status, body, and what each layer makes of it: a success, a refusal or a failure
  [200, { status: 1, message: 'Done' }, 'success', 'success'],
  [200, { status: 0, message: 'No', data: [] }, 'refusal', 'refusal'],
  [400, { status: 1 }, 'failure', 'refusal'],
  [500, { status: 0, message: 'SQLSTATE[42S22]' }, 'failure', 'failure'],
  [200, { status: '1' }, 'success', 'success'],
  [200, 'null', 'failure', 'failure'],
  [502, '<html>', 'failure', 'failure'],
])('a reply of %i with %j is a %s, in the older layer a %s', async (status, body, inClient, inOlder) => {
  const outcome = (reply: Promise<{ status: string | number | boolean | null }>) =>
    reply.then((read) => (succeeded(read) ? 'success' : 'refusal')).catch(() => 'failure');
  backend().trouble('getSettings', { status, body });
  expect(await outcome(client().send(getSettingsSocial))).toBe(inClient);
  backend().trouble('contactUs', { status, body });
  expect(await outcome(API.send(contactUs, message))).toBe(inOlder);
});

test('only a success is an answer; whatever else happens says why in words for the member', async () => {
  const reasonOf = async (reply: Parameters<ReturnType<typeof backend>['trouble']>[1]) => {
    backend().trouble('contactUs', reply);
    return ask(contactUs, message).then(() => 'none', failureText);
  };
  expect(await reasonOf({ body: { status: '1' } })).toBe('none');
  expect(await reasonOf({ body: { status: 0, message: 'Not today' } })).toBe('Not today');
  const general = 'Something went wrong. Please try again.';
  expect(await reasonOf({ body: { status: 2, message: null } })).toBe(general);
  backend().trouble('getSettings', { status: 500, body: { status: 0, message: 'SQLSTATE[42S22]' } });
  expect(await ask(getSettingsSocial).then(() => 'none', failureText)).toBe(general);
});

test('a session that the back end no longer knows ends, unless another one has begun since', async () => {
  const end = vi.fn();
  onSessionEnded(end);
  await Pref.setString(Pref.loginToken, 'mine');
  backend().trouble('logout', { status: 401, body: { status: 0 } });
  await expect(ask(logout, { device_type: '', device_token: '', device_id: '' })).rejects.toThrow(/sign in again/);
  expect(end).toHaveBeenCalledOnce();

  backend().trouble('contactUs', { status: 401, delay: 20 });
  const late = ask(contactUs, message).catch(() => {});
  await new Promise((resolve) => setTimeout(resolve, 5));
  await Pref.setString(Pref.loginToken, 'the next one');
  await late;
  expect(end).toHaveBeenCalledOnce();
});

test('a reply to a member who has left reaches nobody; what everybody may ask for is no affair of theirs', async () => {
  backend().trouble('homepage', { delay: 1000 });
  const fetched = vi.spyOn(globalThis, 'fetch');
  const own = ask(homepage);
  const common = ask(getCountryCode);
  await vi.waitFor(() => expect(fetched).toHaveBeenCalledTimes(2));
  forgetMember();
  await expect(own).rejects.toThrow(GivenUp);
  expect((await common).data).not.toEqual([]);
  // Only what the member has asked for is cancelled: an upload would go on for minutes, with what they typed.
  const stopped = fetched.mock.calls.filter(([, request]) => request!.signal!.aborted);
  expect(stopped.map(([url]) => url)).toEqual([expect.stringContaining('/homepage')]);
});
