/*
 * Tests the back end mostly from outside: requests go in through `fetch` or `startAsking`, and the
 * replies are checked. Where a test also needs the log, the mistakes or the received requests, it
 * creates the back end itself and reads them there. Two tests send nothing: one compares the
 * tables of areas, protocol and labels, the other searches the app's sources for label keys.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { createBackend } from '.';
import { files as areas } from './areas';
import { files as labels, labelsIn } from './labels';
import { protocol } from './protocol';
import { client, json, post, startAsking } from './testing';

/**
 * A sound body, from which the rows below change one field at a time, so that each has a single
 * mistake to name. The page is a number, but the limit is a string.
 */
const news = { category_id: '', page: 1, limit: '5', searchText: '', isMyVillage: '' };

/**
 * Keeps the order of the parts, which matters: the last row below is refused for sending the
 * document before `entity_id`.
 */
function form(...parts: [string, string | File][]): FormData {
  const data = new FormData();
  for (const [name, value] of parts) data.append(name, value);
  return data;
}
const picture = (type = 'application/octet-stream') => new File(['…'], 'a.png', { type });
/**
 * `Platfrom` is the spelling that the protocol demands. `misspelt` holds the other client headers,
 * to show that leaving it out and adding `Platform` are both refused.
 */
const { Platfrom, ...misspelt } = client;

// The multipart rows pass `client` without `json`, since a request with `FormData` sets its own
// content type, including the boundary. The first `newsList` row omits `json` on purpose, which
// makes its body unreadable.
test.each<[string, Request]>([
  ['POST nothing is unknown', post('nothing', {})],
  ['POST getprofile is unknown', post('getprofile', {})],
  ["newsList came with a body that can't be read", post('newsList', news, client)],
  ['newsList lacks searchText', post('newsList', { ...news, searchText: undefined })],
  ['newsList has the unknown search', post('newsList', { ...news, search: 'secret' })],
  ['newsList has a wrong page', post('newsList', { ...news, page: '1' })],
  ['newsList has a wrong limit', post('newsList', { ...news, limit: 5 })],
  ["newsList came with a body that can't be read", post('newsList', null)],
  ['newsList lacks header Platfrom', post('newsList', news, { ...misspelt, ...json })],
  ['newsList takes no header Platform', post('newsList', news, { ...client, ...json, Platform: 'mobile' })],
  ['getEntityVideo takes no token', post('getEntityVideo', { entity_id: '1' })],
  ['claimEntity came as json, not as multipart', post('claimEntity', { entity_id: '1' })],
  [
    'claimEntity has a wrong document',
    post('claimEntity', form(['entity_id', '1'], ['document', picture('image/png')]), client),
  ],
  [
    "claimEntity came with a body that can't be read",
    post('claimEntity', form(['document', picture()], ['entity_id', '1']), client),
  ],
])('a breach of the protocol is refused and logged: %s', async (mistake, request) => {
  const lines: string[] = [];
  const backend = createBackend({ log: (line) => lines.push(line) });
  const reply = await backend.fetch(request);
  expect(reply.status).toBe(400);
  expect(await reply.json()).toMatchObject({ status: 0 });
  expect(backend.mistakes).toEqual([mistake]);
  expect(lines).toEqual([`Not understood: ${mistake}`]);
  expect(backend.received).toEqual([]);
});

test('a sound request is answered; without its record or its member it is refused in good form', async () => {
  const backend = createBackend();
  const ask = async (token: string) => {
    const reply = await backend.fetch(
      post('magazineDetail', { magazine_id: '0' }, { ...client, ...json, Authorization: token }),
    );
    return [reply.status, (await reply.json()).status];
  };
  // A missing record is still HTTP 200, and only the status in the body tells of the refusal. An
  // unknown member gets 401.
  expect(await ask('Bearer 1.test')).toEqual([200, 0]);
  expect(await ask('Bearer nobody')).toEqual([401, 0]);
  expect(backend.received.map(({ operation }) => operation)).toEqual(['magazineDetail']);

  // Planned trouble comes before the check of the protocol: these requests lack their field and
  // headers, yet the first two get 500. Once both times are used up, the third gets the usual 400.
  backend.trouble('magazineDetail', { status: 500, body: 'broken', times: 2 });
  expect((await backend.fetch(post('magazineDetail', {}))).status).toBe(500);
  expect((await backend.fetch(post('magazineDetail', {}))).status).toBe(500);
  expect((await backend.fetch(post('magazineDetail', {}))).status).toBe(400);
});

test('areas answer operations of the protocol, each once, and a label reads the same wherever it stands', () => {
  const answered = Object.values(areas).flatMap(Object.keys);
  // `indexOf` finds the first place of a name, so a repeat stands after it: in `a, b, a` the last
  // `a` is at 2, but found at 0, and is listed.
  expect(answered.filter((operation, index) => answered.indexOf(operation) < index)).toEqual([]);
  expect(answered.filter((operation) => !protocol.some((call) => call.operation === operation))).toEqual([]);

  const files = Object.values(labels);
  // The later file wins when merging, so a key with two different texts gives a different result
  // in the reverse order.
  expect(Object.assign({}, ...files)).toEqual(Object.assign({}, ...files.toReversed()));
});

test('every text of the app has its Hindi', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
    (path) => /\.tsx?$/.test(path) && !/\.(test|gallery)\./.test(path),
  );
  // Finds only keys written as literals in single quotes, followed by a quoted text. A key put
  // together at run time isn't checked.
  const keys = files.flatMap((path) =>
    [...readFileSync(`src/${path}`, 'utf8').matchAll(/\blabel\(\s*'([^']+)',\s*['"`]/g)].map(([, key]) => key!),
  );
  const hindi = labelsIn('hi');
  // Without this, a pattern or folder that no longer matches would leave no keys, and the next
  // check would pass on an empty list.
  expect(keys.length).toBeGreaterThan(1000);
  expect(keys.filter((key) => !hindi[key])).toEqual([]);
});

test('the text that invites others to the app tells its address, in every language', async () => {
  const { data } = await startAsking()(null, 'getLanguageLabels', {});
  for (const texts of Object.values<Record<string, string>>(data)) {
    // The dot doesn't match line breaks, so the text must be a single line that ends with the
    // address.
    expect(texts.app_str_share_content).toMatch(/^.*Varnaks Club.* http:\/\/club\.example\/$/);
  }
});

test('a refusal speaks its request’s language, and a web page the last one, with what its link carries as text', async () => {
  const backend = createBackend();
  const reply = await backend.fetch(post('magazineDetail', { magazine_id: '0' }, { ...client, ...json, lang: 'gu' }));
  expect((await reply.json()).message).toBe('આ સામયિક હવે અહીં નથી.');
  const open = async (headers: HeadersInit) => {
    const page = new Request('http://club.example//win-compete?name=%3Cimg%3E&mobile=98', { headers });
    return (await backend.fetch(page)).text();
  };
  // The cookie from the refusal carries its language over to the page. Without a cookie, the first
  // accepted language counts, so `en-GB` gives English although Hindi follows.
  expect(await open({ cookie: reply.headers.get('set-cookie')! })).toMatch(/lang="gu".*સ્પર્ધા/s);
  expect(await open({ 'accept-language': 'en-GB, hi' })).toMatch(/lang="en".*&#60;img&#62;.*98/s);
});

test('an uploaded file is served under its type, in pieces too, and runs no scripts', async () => {
  const backend = createBackend();
  const upload = async (name: string) => {
    const body = form(['profile_pic', new File(['<svg/>'], name, { type: 'application/octet-stream' })]);
    return (await startAsking(backend)(2, 'saveProfilePicture', body)).data.profile_url;
  };
  // The upload is sent without a telling type, so the type must come from its first bytes, `<svg`.
  // The name has characters that `keep` replaces with hyphens, and its address must still lead to
  // the file.
  const drawing = await backend.fetch(new Request(await upload('../me & you.SVG')));
  expect(await drawing.text()).toBe('<svg/>');
  expect(Object.fromEntries(drawing.headers)).toMatchObject({
    'content-type': 'image/svg+xml',
    'content-security-policy': 'sandbox',
  });
  // Both ends of a range are included: bytes 1 to 3 of the six in `<svg/>` are `svg`. The name
  // ends in `.png`, but the content is the same drawing.
  const piece = await backend.fetch(new Request(await upload('me.png'), { headers: { range: 'bytes=1-3' } }));
  expect([piece.status, piece.headers.get('content-range'), await piece.text()]).toEqual([206, 'bytes 1-3/6', 'svg']);
  expect((await backend.fetch(new Request('http://club.example/files/original/other.png'))).status).toBe(404);
});

test('each member can report a thing once, for one of the offered reasons', async () => {
  const ask = startAsking();
  const [reason] = (await ask(null, 'getReasonsByEntityType', { type: 'group' })).data;
  const report = { type: 'group', comment: 'Twice', entity_id: '8', reason_id: [reason.id], asset_type_id: '31' };
  // The same report is sent three times. Only the member differs in the last, which shows that a
  // repeat is judged per member and not per thing alone.
  expect((await ask(1, 'reportEntity', report)).status).toBe(1);
  expect((await ask(1, 'reportEntity', report)).message).toBe('You have already reported this.');
  expect((await ask(2, 'reportEntity', report)).status).toBe(1);
});
