/*
 * Collects the operations that the modules of this folder export, and checks them against the
 * local back end and its protocol. The first test sends each with sample arguments and compares
 * what the back end has understood. The second looks for changes that pose as reads. The third
 * records which keys each reader looks for and reports those that the reply lacks. Requests run
 * one after another, because each run replaces the global `fetch`.
 */
import { expect, test } from 'vitest';
import { signInAs, startBackend } from '@/testing/backend';
import { createBackend } from '../../backend';
import { protocol } from '../../backend/protocol';
import { API } from './API';
import { Apis } from './Apis';
import { sendEnquiryMessage } from './chat';
import * as kinds from './keys';
import { commonResponse, type Operation } from './operation';

type AnyOperation = Operation<kinds.Keys, unknown> | Operation<kinds.Keys, unknown, 'older'>;
/**
 * The modules also export readers, constants and functions; only operations are objects with a
 * `layer`.
 */
const isOperation = (value: unknown): value is AnyOperation =>
  typeof value === 'object' && value !== null && 'layer' in value;

/**
 * Loads the modules at once, so a new operation is tested as soon as its module exports it.
 */
const modules = import.meta.glob<Record<string, unknown>>(['./*.ts', '!./*.test.ts'], { eager: true });
const operations = Object.values(modules).flatMap((module) =>
  Object.entries(module).flatMap(([name, value]) => (isOperation(value) ? [{ name, operation: value }] : [])),
);

const picture = new File(['…'], 'photo.png', { type: 'image/png' });
/**
 * The keys are the kind objects themselves, found by identity. A kind made elsewhere, such as the
 * one for `parent_category_id` in the marketplace, isn't here and needs an entry in `special`.
 */
const samples = new Map<kinds.Kind<unknown>, unknown>([
  [kinds.scalar, '1'],
  [kinds.textOrEmpty, '1'],
  [kinds.number, 2],
  [kinds.nested, ['1']],
  [kinds.jsonText, ['1']],
  [kinds.joined, ['a', 'b']],
  [kinds.texts, ['1', '2']],
  [kinds.file, picture],
  [kinds.fileIfAny, picture],
  [kinds.fileOrEmpty, null],
  [kinds.files, [picture, picture]],
  [kinds.jpegs, [picture, picture]],
  [kinds.repeatedJpegs, [picture, picture]],
]);
/** Values for keys that don't take the sample of their kind. */
const special: Record<string, unknown> = {
  social_type: 'google',
  language: 'hi',
  isSubCategory: true,
  visibility: 'true',
  is_enable_request: 'false',
  is_filter_today: 'today',
  event_type: 'free',
  event_nature: 'online',
  working_hours: {},
  cover_image: picture,
  photo: picture,
  position: 2,
  document: { doc_name: 'Rules', front_image: picture },
  parent_category_id: '5',
  delete_image_ids: ['3', '8'],
  blood_groups: ['A+', 'B-'],
  date_from: '2025-03-05',
  date_to: '2025-03-06',
  questions: [],
};

function sampleArguments(keys: kinds.Keys): Record<string, unknown> {
  // The first option of a kind wins, then the special value, then the sample. With `??`, an empty
  // text as first option is kept.
  return Object.fromEntries(
    Object.entries(keys).map(([name, kind]) => [name, kind.options?.[0] ?? special[name] ?? samples.get(kind)]),
  );
}

/** Sends one request to a back end of its own. Returns how the back end has understood it. */
async function understood(send: () => Promise<unknown>): Promise<string> {
  const backend = createBackend();
  globalThis.fetch = (input, init) => backend.fetch(new Request(input, init));
  await signInAs(1);
  // Most requests are refused, as the records that they name don't exist.
  await send().catch(() => {});
  const [received] = backend.received;
  // The returned text differs from the expected name, so the comparison in the test fails and
  // shows the reason.
  if (!received) return backend.mistakes.join() || 'refused';

  const { keys } = protocol.find(({ operation }) => operation === received.operation)!;
  // Keys such as `locations[0]` and `locations[1]` both become `locations`, which the set keeps
  // once, at its first place.
  const sent = [...new Set(Object.keys(received.values).map((name) => name.replace(/\[.*/, '')))];
  // The same keys in the order of the protocol, without files. A key that the protocol doesn't
  // know is missing here, so the two texts differ then too.
  const order = keys.filter(({ name, file }) => !file && sent.includes(name)).map(({ name }) => name);
  return sent.join() === order.join() ? received.operation : `${received.operation} in the order ${sent}`;
}

startBackend();

test('the back end understands every operation, and the app offers all that it knows', {
  timeout: 60_000,
}, async () => {
  const wanted: Record<string, string> = {};
  const found: Record<string, string> = {};
  for (const { name, operation } of operations) {
    // The prefix keeps operations of the two layers apart when they share a name.
    const id = operation.layer === 'older' ? `API.${name}` : name;
    const args = sampleArguments(operation.keys);
    wanted[id] = id;
    found[id] = await understood(() =>
      operation.layer === 'older' ? API.send(operation, args) : Apis.getApiClient().send(operation, args),
    );
  }
  // This operation is known to the back end under another name than its export.
  wanted.getAllPremiumBusinesses = 'getPremiumBusinesses';
  // A function rather than an operation, so the collection above doesn't contain it and it is
  // called by hand.
  wanted.sendEnquiryMessage = 'sendEnquiryMessage';
  found.sendEnquiryMessage = await understood(() => sendEnquiryMessage({ thread_id: '1', message: 'Hello' }));
  expect(found).toEqual(wanted);
  // The opposite direction: fails if the protocol has an operation that nothing here has reached.
  expect(new Set(Object.values(found))).toEqual(new Set(protocol.map(({ operation }) => operation)));
});

test('a change says what sending it again would mean', () => {
  const silent = operations.filter(({ operation: { again } }) => again === null);
  const changing = new Set(
    operations.filter(({ operation: { again } }) => again).map(({ operation: { path } }) => path),
  );
  // An operation without `again` must only read: so its reply has data, and no change uses its path.
  const suspects = silent.filter(({ operation }) => operation.reply === commonResponse || changing.has(operation.path));
  expect(suspects.map(({ name }) => name)).toEqual([]);
});

/** Keys that the local back end leaves out, at least in some places. */
const UNSENT = `
  message total loadMore data occupation profile_pic curr_status agent_approved manual_entry subscription social_type
  reset_password_otp reset_password_otp_date facebook_id facebook_token is_blocked sql_query updated_at deleted_at isVendor
  twitter_url linkedin_url online_store_url footer_color photo_shape photo_position bottomTextColor state district
  group_post_privacy tag question_id right_answer`;

/** Returns the keys that a reader looks for in a reply, but that no object in that place has. */
function missedBy(reader: (reply: unknown) => unknown, reply: unknown): string[] {
  // Holds bare names from the list above and also places such as `.data.id`. Places start with a
  // dot, so the two can't be confused.
  const found = new Set(UNSENT.trim().split(/\s+/));
  const wanted = new Map<string, string>();
  const watched = (value: unknown, place: string): unknown => {
    // Rows share the place of their list, so a key that one row has counts as found for all of
    // them.
    if (Array.isArray(value)) return value.map((item) => watched(item, place));
    if (typeof value !== 'object' || value === null) return value;
    return new Proxy(value, {
      get(target, name) {
        const at = `${place}.${String(name)}`;
        wanted.set(at, String(name));
        // A key with the value null counts as found; only an absent one is missed.
        if (name in target) found.add(at);
        return watched(Reflect.get(target, name), at);
      },
    });
  };
  reader(watched(reply, ''));
  return [...wanted].filter(([at, name]) => !found.has(at) && !found.has(name)).map(([at]) => at);
}

test('a reply is read by the names that it has', { timeout: 60_000 }, async () => {
  const missed: Record<string, string[]> = {};
  let replies = 0;
  for (const { name, operation } of operations) {
    // A fresh back end for each operation, so that no change affects the reply to the next.
    const backend = createBackend();
    await signInAs(1);
    let answer: Response | undefined;
    globalThis.fetch = async (input, init) => {
      answer = await backend.fetch(new Request(input, init));
      // A body can be read only once: the app gets the clone, and the test reads the original.
      return answer.clone();
    };
    const args = sampleArguments(operation.keys);
    const sending = operation.layer === 'older' ? API.send(operation, args) : Apis.getApiClient().send(operation, args);
    // A failed request gives null, whose status becomes NaN below, so it is skipped.
    const reply = await sending.then(() => answer!.json()).catch(() => null);
    // Requests for records that don't exist are refused.
    if (Number(reply?.status) !== 1) continue;
    replies += 1;
    const names = missedBy(operation.reply, reply);
    if (names.length > 0) missed[name] = names;
  }
  expect(missed).toEqual({});
  // If nearly all requests were refused, `missed` would be empty without proving anything.
  expect(replies).toBeGreaterThan(100);
});
