import { useSyncExternalStore } from 'react';
import { sendEnquiryMessage, type ThreadId, type ThreadMessages, timesWritten } from '@/api/chat';
import { isSameText } from '@/api/isSameText';
import { isOffline } from '@/api/transport';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { Refresh } from '@/core/Refresh';
import { parse } from '@/core/record';

/** A text of the member that their thread may not list yet. */
export interface Written {
  text: string;
  /** How many messages in the same words the member had written before: that tells this one from the others. */
  before: number;
  hasArrived?: boolean;
}

/** A thread, and the member's texts that had arrived before it was loaded: it holds them, even if in other words. */
export type ListedThread = ThreadMessages & { arrived: readonly Written[] };

interface Outbox {
  /** The text in the field. */
  typed: string;
  /** Texts that couldn't be sent. The field begins with them, each on lines of its own. */
  returned: readonly Written[];
  /** Texts on their way, and those that have arrived since the thread was loaded. */
  sending: readonly Written[];
}

const EMPTY: Outbox = { typed: '', returned: [], sending: [] };
/** The outboxes by thread. They outlive the thread's page, which may be left while a text is on its way. */
const outboxes = memberValue<Partial<Record<ThreadId, Outbox>>>({});

export const outboxOf = (threadId: ThreadId): Outbox => outboxes.value[threadId] ?? EMPTY;
/** Follows one value of an outbox. Typing redraws only the field. */
export const useOutbox = <Part extends keyof Outbox>(threadId: ThreadId, part: Part): Outbox[Part] =>
  useSyncExternalStore(outboxes.subscribe, () => outboxOf(threadId)[part]);

export function changeOutbox(threadId: ThreadId, changes: Partial<Outbox>): void {
  outboxes.set({ ...outboxes.value, [threadId]: { ...outboxOf(threadId), ...changes } });
  void keepUnsent(threadId);
}

type Unsent = Pick<Outbox, 'typed' | 'returned'>;
const readUnsent = async () =>
  parse(await Pref.getString(Pref.unsentMessages), (value) => value as Record<string, Unsent>) ?? {};

/** Stores what of an outbox hasn't arrived, as the field would have it after a failure. */
async function keepUnsent(threadId: ThreadId): Promise<void> {
  const { [threadId]: _, ...others } = await readUnsent();
  const { typed, returned, sending } = outboxOf(threadId);
  const onTheirWay = sending.filter(({ hasArrived }) => !hasArrived);
  const unsent = { typed: linesOf(onTheirWay, typed), returned: [...onTheirWay, ...returned] };
  const all = unsent.typed === '' ? others : { ...others, [threadId]: unsent };
  await Pref.setString(Pref.unsentMessages, JSON.stringify(all));
}

/** Puts what hadn't arrived when the app was closed back into the field of its chat. */
export async function restoreUnsent(threadId: ThreadId): Promise<void> {
  const { [threadId]: unsent } = await readUnsent();
  if (unsent && outboxOf(threadId) === EMPTY) changeOutbox(threadId, unsent);
}

/** Raised when a text has reached the back end, which may be after the member has left its thread. */
export const sentRefresh = new Refresh();

export const isMissingIn =
  (thread: ListedThread) =>
  (one: Written): boolean =>
    !thread.arrived.includes(one) && timesWritten(one.text, thread) <= one.before;

const linesOf = (texts: readonly Written[], rest: string) =>
  [...texts.map(({ text }) => text), rest].filter(Boolean).join('\n');

/** Splits the text in the field: the texts that couldn't be sent and are still unchanged, and the rest. */
function splitField({ typed, returned }: Outbox): { unchanged: Written[]; rest: string } {
  const unchanged: Written[] = [];
  let rest = typed;
  for (const one of returned) {
    if (!`${rest}\n`.startsWith(`${one.text}\n`)) break;
    unchanged.push(one);
    rest = rest.slice(one.text.length + 1);
  }
  return { unchanged, rest };
}

/** Removes the texts that the thread lists by now, from the field too: one taken for lost may turn up late. */
export function dropListed(threadId: ThreadId, thread: ListedThread): void {
  const outbox = outboxOf(threadId);
  const isMissing = isMissingIn(thread);
  const sending = outbox.sending.filter((one) => !one.hasArrived || isMissing(one));
  if (sending.length < outbox.sending.length) changeOutbox(threadId, { sending });
  const { unchanged, rest } = splitField(outbox);
  const returned = unchanged.filter(isMissing);
  if (returned.length < unchanged.length) changeOutbox(threadId, { returned, typed: linesOf(returned, rest) });
}

/** Sends the text in the field. Texts that couldn't be sent before go out as separate messages again. */
export function sendField(threadId: ThreadId, thread: ListedThread): void {
  // The message about the last try no longer holds.
  MyApp.hideMessage();
  const outbox = outboxOf(threadId);
  const { unchanged, rest } = splitField(outbox);
  const texts = unchanged.map(({ text }) => text);
  if (rest.trim() !== '') texts.push(rest);
  const sending = [...outbox.sending];
  for (const text of texts) {
    const unlisted = sending.filter((one) => isSameText(one.text, text) && isMissingIn(thread)(one));
    sending.push({ text, before: timesWritten(text, thread) + unlisted.length });
  }
  changeOutbox(threadId, { typed: '', returned: [], sending });
  // If older texts are still being sent, `sendAll` goes on with these.
  if (!isSending(outbox)) void sendAll(threadId);
}

/**
 * Returns the failure for a text that may not have arrived. Finding that out may take a minute, and the member may be
 * on another page by then, so the message names the place: the field has the text again, until the thread turns out to
 * list it.
 */
function inDoubt(): Failure {
  const text = 'No connection. Your message may not have arrived: it stands in the field of its chat again.';
  return new Failure(label('app_str_message_unsent', text));
}

export const isSending = ({ sending }: Outbox): boolean => sending.some(({ hasArrived }) => !hasArrived);

/** Sends the waiting texts one after the other, so that they arrive in their order. */
async function sendAll(threadId: ThreadId): Promise<void> {
  const next = outboxOf(threadId).sending.find(({ hasArrived }) => !hasArrived);
  if (!next) return;
  const failure = await sendEnquiryMessage({ thread_id: threadId, message: next.text }, next.before).then(
    () => null,
    (reason: unknown) => ({ reason }),
  );
  const { sending, typed } = outboxOf(threadId);
  // The member has signed out meanwhile. What hasn't arrived stays stored for when they come back.
  if (!sending.includes(next)) return;
  if (failure) {
    const returned = sending.filter(({ hasArrived }) => !hasArrived);
    const others = sending.filter(({ hasArrived }) => hasArrived);
    changeOutbox(threadId, { returned, typed: linesOf(returned, typed), sending: others });
    MyApp.showFailure(isOffline(failure.reason) ? inDoubt() : failure.reason);
    return;
  }
  changeOutbox(threadId, { sending: sending.map((one) => (one === next ? { ...one, hasArrived: true } : one)) });
  sentRefresh.raise();
  await sendAll(threadId);
}
