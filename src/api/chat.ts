import { globals } from '@/core/globals';
import { forThisMember } from '@/core/memberValue';
import { numberOf, type Read, type Reader, record, recordOrEmpty, rows, textOf, texts } from '@/core/record';
import { serverAddress } from './API';
import { arrivalCheck } from './again';
import { ask, Refused } from './ask';
import { authorization, checkSession } from './authorization';
import { isSameText } from './isSameText';
import { fixed, keys } from './keys';
import { envelope, mayEndRefused, read, replyWith, succeeded } from './operation';
import { sendChange } from './sendChange';
import { failedAnswer, readReply, transmit } from './transport';

/** A thread's id, which is a number in some threads and a text in others. It is sent back as it came. */
export type ThreadId = string | number;
const threadId: Reader<ThreadId> = (value) => (typeof value === 'number' ? value : textOf(value));
/** Milliseconds since 1970; 0 for a missing time. */
const time: Reader<number> = (value) => numberOf(value);

const thread = record({
  id: threadId,
  /** The person whom the member writes with, and what the thread is about. */
  ...texts('name', 'title', 'image_url', 'customer_business_name'),
  unread_count: (value: unknown) => numberOf(value),
  /** Empty in a new thread. */
  last_message: recordOrEmpty({ ...texts('message'), timestamp: time }),
});
export type Thread = Read<typeof thread>;

export const getThreadListing = read('getThreadListing', keys({ page: fixed(1) }), {
  reply: mayEndRefused(replyWith(rows(thread))),
});

const message = record({ ...texts('message', 'image_file_fullurl', 'posted_by'), timestamp: time });
export type ThreadMessage = Read<typeof message>;

const messages = recordOrEmpty({
  ...texts('name', 'customer_business_name', 'image_url', 'business_id'),
  /** The newest message comes first. */
  messages: rows(message),
});
export type ThreadMessages = Read<typeof messages>;

export const getThreadMessages = read('getThreadMessages', keys('thread_id'), { reply: replyWith(messages) });

/** Returns how often the member has written this text in the thread: messages have no ids to tell them apart. */
export const timesWritten = (text: string, { messages }: ThreadMessages): number =>
  messages.filter(({ posted_by, message }) => posted_by === globals.userID && isSameText(message, text)).length;

interface Enquiry {
  thread_id: ThreadId;
  message: string;
}

/**
 * Sends a message. `before` is how often the member had written the same text already. If the reply gets lost, one more
 * than that means that the message has arrived.
 */
export function sendEnquiryMessage(enquiry: Enquiry, before = 0): Promise<unknown> {
  const { thread_id, message } = enquiry;
  const isDone = async () => timesWritten(message, (await ask(getThreadMessages, { thread_id })).data) > before;
  const name = JSON.stringify({ ...enquiry, before });
  return sendChange(
    { kind: String(thread_id), about: name, values: name },
    () => arrivalCheck({ isDone }, {}),
    () => sendOnce(enquiry),
  );
}

/** Sends the message without either layer: it has the login token, but no other header about the app. */
async function sendOnce(enquiry: Enquiry): Promise<unknown> {
  const token = await authorization();
  const request = {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: token },
    body: JSON.stringify(enquiry),
  };
  const stop = new AbortController();
  const answer = await forThisMember(transmit(`${serverAddress()}/api/sendEnquiryMessage`, request, { stop }), stop);
  await checkSession(answer, token);
  if (!answer.response.ok) throw failedAnswer(answer.response);
  const reply = readReply(answer, envelope);
  if (!succeeded(reply)) throw new Refused(reply);
  return reply;
}
